namespace Engine;

/// <summary>A line of a text: its characters from Start to End, and its place from the top; y down.</summary>
internal readonly record struct TextLine(int Start, int End, float Width, float Size, float Top, Face Face)
{
    public float Height => (Face.Ascent + Face.Descent) * Size;
    public float Baseline => Top + Face.Ascent * Size;

    /// <summary>The top of its capitals and figures.</summary>
    public float CapTop => Baseline - Face.CapHeight * Size;
}
