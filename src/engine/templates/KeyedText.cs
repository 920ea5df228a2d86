namespace Engine;

/// <summary>A text of a template that stands in the text tables under a key like "@Music".</summary>
public sealed record KeyedText(Text Text, string Key, string File, int Line);
