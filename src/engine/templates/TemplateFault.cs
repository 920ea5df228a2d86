namespace Engine;

/// <summary>A mistake in a template, at the place where it is written.</summary>
public sealed record TemplateFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}
