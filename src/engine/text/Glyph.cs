namespace Engine;

/// <summary>A shape of a face, the character of the text it stands for, and where it goes; y down.</summary>
internal readonly record struct Glyph(ushort Id, int At, float Advance, float X, float Y);
