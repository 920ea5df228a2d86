namespace Engine;

/// <summary>A typeface with its bold and italic cuts; characters it lacks come from the system's fonts.</summary>
public sealed class Font : EngineObject
{
    /// <summary>The width of one character in the regular style.</summary>
    public float Advance(char c, int size) => throw new NotImplementedException();

    /// <summary>The width of a text on one line, tags read.</summary>
    public float Measure(string text, int size, FontStyle style = FontStyle.Normal) => throw new NotImplementedException();
}
