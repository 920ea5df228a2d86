namespace Tools;

/// <summary>A command of a script.</summary>
/// <param name="Line">Where it begins, from 1.</param>
internal sealed record ScriptStep(int Line, string[] Words)
{
    /// <summary>As it was written; of a script within it only the beginning.</summary>
    public override string ToString()
    {
        var text = string.Join(' ', Words).Trim();
        return text.Contains('\n') ? $"{text[..text.IndexOf('\n')].TrimEnd()} …" : text;
    }
}
