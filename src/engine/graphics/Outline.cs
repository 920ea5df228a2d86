namespace Engine;

/// <summary>Draws an edge around the letters of the text beside it.</summary>
public sealed class Outline : Component
{
    private Color color = Color.Black;
    private float width = 2;

    [Stored] public Color Color { get => color; set { color = value; Object?.Touch(); } }

    [Stored] public float Width { get => width; set { width = value; Object?.Touch(); } }
}
