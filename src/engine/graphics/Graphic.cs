using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>What is drawn in its object's rectangle and can be touched there.</summary>
public abstract class Graphic : Component
{
    private Color color = Color.White;
    private Material? material;

    /// <summary>Tints what is drawn.</summary>
    [Stored] public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>Whether touches stop here.</summary>
    [Stored] public bool HitTarget { get; set; } = true;

    /// <summary>Values for a painter that draws in place of the graphic's own.</summary>
    [Stored] public Material? Material { get => material; set => Change(ref material, value); }

    /// <summary>Has it drawn anew in this frame.</summary>
    public void Redraw() => Object?.Touch();

    /// <summary>Draws into the canvas, whose zero is the pivot and whose y goes up as everywhere in the layout.</summary>
    protected internal virtual void Draw(SKCanvas canvas) { }

    /// <summary>Overridden, it gives the vertices that are drawn in place of <see cref="Draw"/>.</summary>
    protected internal virtual void BuildMesh(Mesh mesh) { }

    /// <summary>Whether a touch inside the rectangle counts.</summary>
    protected internal virtual bool Accepts(Vector2 screen, Camera? camera) => true;

    /// <summary>Sets a value that shows, and has it drawn anew when it differs.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }
}
