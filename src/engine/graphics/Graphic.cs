using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>What is drawn in its object's rectangle and can be touched there.</summary>
public abstract class Graphic : Component
{
    private static readonly ConcurrentDictionary<Type, bool> WithMesh = new();

    private Color color = Color.White;
    private Material? material;

    /// <summary>Tints what is drawn.</summary>
    [Stored] public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>Whether touches stop here.</summary>
    [Stored] public bool HitTarget { get; set; } = true;

    /// <summary>Values for a painter that draws in place of the graphic's own; after a change of them call <see cref="Redraw"/>.</summary>
    [Stored] public Material? Material { get => material.OrNull(); set => Change(ref material, value); }

    /// <summary>Has it drawn anew in this frame.</summary>
    public void Redraw() => Object?.Touch();

    /// <summary>Draws into the canvas, whose zero is the pivot and whose y goes up as everywhere in the layout.</summary>
    protected internal virtual void Draw(SKCanvas canvas) { }

    /// <summary>Overridden, it gives the vertices that are drawn in place of <see cref="Draw"/>. At first one box in the colour.</summary>
    protected internal virtual void BuildMesh(Mesh mesh)
    {
        var own = Rect.Own;
        var shares = MeshSprite?.Shares ?? new Area(0, 0, 1, 1);
        mesh.AddBox(own, shares, color);
    }

    /// <summary>The picture on the mesh; its texture points are shares of the sprite's whole texture.</summary>
    protected internal virtual Sprite? MeshSprite => null;

    /// <summary>Whether a touch inside the rectangle counts.</summary>
    protected internal virtual bool Accepts(Vector2 screen, Camera? camera) => true;

    /// <summary>Whether it shows only beyond the mask of the object that it stands in.</summary>
    protected internal virtual bool StandsOutOfMask => false;

    /// <summary>Whether mesh effects have it drawn as a mesh.</summary>
    private protected virtual bool TakesMeshEffects => false;

    /// <summary>Draws this as a mesh if its class builds one or an effect changes it, else by <see cref="Draw"/>.</summary>
    internal virtual void Paint(SKCanvas canvas)
    {
        // On the box behind a text the effects are the text's.
        if (BuildsMesh
            || TakesMeshEffects && Object.Get<Text>() is null && Object.Components.Any(static part => part is MeshEffect { Enabled: true }))
            PaintMesh(canvas);
        else
            Draw(canvas);
    }

    /// <summary>Builds the mesh, has the effects beside it change it, and draws it.</summary>
    private void PaintMesh(SKCanvas canvas)
    {
        var mesh = new Mesh();
        BuildMesh(mesh);
        foreach (var component in Object.Components.ToArray())
            if (component is MeshEffect { Enabled: true } effect)
                effect.Change(mesh);
        MeshPainter.Draw(canvas, mesh, MeshSprite, Rect.Own, Drawing.Detail);
    }

    /// <summary>Sets a value that shows, and has it drawn anew when it differs.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    /// <summary>The engine's own graphics draw themselves; a class of the app that overrides the mesh wants that to be seen.</summary>
    private bool BuildsMesh => WithMesh.GetOrAdd(GetType(), static type =>
    {
        const BindingFlags anywhere = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;
        return type.GetMethod(nameof(BuildMesh), anywhere)!.DeclaringType!.Assembly != typeof(Graphic).Assembly;
    });
}
