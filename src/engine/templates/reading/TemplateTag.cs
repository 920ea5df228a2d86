namespace Engine;

/// <summary>One element of a template, after fragments, repeats and conditions are worked out.</summary>
internal sealed class TemplateTag(string word, SourceLine at)
{
    public string Word => word;

    public SourceLine At => at;

    /// <summary>What is written on it, with {names} filled in.</summary>
    public Dictionary<string, Written> Attributes { get; } = [];

    /// <summary>What is written in it, without the line breaks of the file.</summary>
    public string Text { get; set; } = "";

    public List<TemplateTag> Children { get; } = [];

    /// <summary>Classes begin with a capital letter; elements and fragments don't.</summary>
    public bool IsClass => char.IsUpper(Word[0]);
}

/// <summary>A line of a file.</summary>
internal readonly record struct SourceLine(string File, int Line);

/// <summary>A value and where it stands, which is another file when a fragment takes it as an argument.</summary>
internal readonly record struct Written(string Value, SourceLine At);
