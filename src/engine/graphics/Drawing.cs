using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws scene objects with all below them. Each keeps what it drew as a recorded drawing, and what is not touched is only replayed.
/// </summary>
internal static class Drawing
{
    /// <summary>Beyond this size a thing is drawn with finer pictures.</summary>
    private const float Enlarged = 1.3f;

    /// <summary>How deep a held button without an edge sinks.</summary>
    private const float SinkWithoutEdge = 3;

    /// <summary>The opacity of a button that is switched off.</summary>
    private const float SwitchedOff = 0.5f;

    /// <summary>Shadows and the like stand out of a button by less than this.</summary>
    private const float RoomAround = 80;

    /// <summary>Recorded drawings have no edge.</summary>
    private static readonly SKRect Everywhere = new(-100_000, -100_000, 100_000, 100_000);

    private static readonly Stack<SKPictureRecorder> Recorders = new();

    /// <summary>Pixels to a layout unit, for pictures that are made while something is drawn.</summary>
    public static float Detail { get; private set; } = 1;

    /// <summary>Draws the object at its place in its parent's space.</summary>
    public static void Draw(SKCanvas canvas, SceneObject thing, float detail)
    {
        var scale = Math.Max(Math.Abs(thing.Rect.Scale.X), Math.Abs(thing.Rect.Scale.Y));
        if (thing.Rect.Scale.X == 0 || thing.Rect.Scale.Y == 0)
            return;
        var place = ToSkia(thing.Rect.ToParentMatrix());
        if (scale > Enlarged)
            detail *= MathF.Pow(2, MathF.Ceiling(MathF.Log2(scale / Enlarged)));
        canvas.DrawPicture(Recorded(thing, detail), in place);
    }

    public static SKMatrix ToSkia(Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    /// <summary>What the object and all below it look like in its own space.</summary>
    public static SKPicture Recorded(SceneObject thing, float detail)
    {
        if (!thing.IsTouched && thing.Drawn is { } drawn && thing.DrawnDetail == detail)
            return drawn;
        thing.IsTouched = false;
        if (!Recorders.TryPop(out var recorder))
            recorder = new SKPictureRecorder();
        DrawInside(recorder.BeginRecording(Everywhere), thing, detail);
        thing.Drawn?.Dispose();
        thing.DrawnDetail = detail;
        thing.Drawn = recorder.EndRecording();
        Recorders.Push(recorder);
        return thing.Drawn;
    }

    private static void DrawInside(SKCanvas canvas, SceneObject thing, float detail)
    {
        var alpha = 1f;
        Mask? mask = null;
        foreach (var component in thing.Components)
        {
            if (!component.Enabled)
                continue;
            if (component is CanvasGroup group)
                alpha *= Math.Clamp(group.Alpha, 0, 1);
            else if (component is Mask { } found)
                mask = found;
            else if (component is Button button)
                alpha *= Press(canvas, thing, button);
        }
        if (alpha <= 0)
            return;
        if (alpha < 1)
            Fade(canvas, thing, alpha);
        foreach (var component in thing.Components)
            if (component is Graphic { Enabled: true } graphic)
                Paint(canvas, graphic, detail);
        if (mask is not null)
            Cut(canvas, mask);
        foreach (var child in thing.Children)
            if (child.Active)
                Draw(canvas, child, detail);
    }

    /// <summary>A held button sinks as deep as its look's edge is high; one that is switched off is drawn paler.</summary>
    private static float Press(SKCanvas canvas, SceneObject thing, Button button)
    {
        if (button.IsPressed)
        {
            var look = thing.Get<Box>()?.Look ?? (thing.Get<Image>()?.Sprite as LookSprite)?.Look;
            var edge = look is null ? 0 : Looks.Find(look).Edge.Width;
            canvas.Translate(0, -(edge > 0 ? edge : SinkWithoutEdge));
        }
        return button.Interactable ? 1 : SwitchedOff;
    }

    /// <summary>What follows is drawn as one picture and then paler. Only whole pages need all the room there is.</summary>
    private static void Fade(SKCanvas canvas, SceneObject thing, float alpha)
    {
        using var fade = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255 + 0.5f)) };
        if (thing.Get<CanvasGroup>() is { Enabled: true })
        {
            canvas.SaveLayer(fade);
            return;
        }
        var own = thing.Rect.Own;
        canvas.SaveLayer(SKRect.Inflate(SKRect.Create(own.X, own.Y, own.Width, own.Height), RoomAround, RoomAround), fade);
    }

    private static void Cut(SKCanvas canvas, Mask mask)
    {
        var own = mask.Rect.Own;
        using var shape = BoxPainter.Shape(new Corners(mask.Corner), own.Width, own.Height);
        shape.Offset(own.X, own.Y);
        canvas.ClipRoundRect(shape, antialias: true);
    }

    /// <summary>A graphic that fails is left out and logged; the rest is drawn.</summary>
    private static void Paint(SKCanvas canvas, Graphic graphic, float detail)
    {
        Detail = detail;
        var before = canvas.Save();
        try
        {
            graphic.Paint(canvas);
        }
        catch (Exception error)
        {
            Log.Error($"{graphic.GetType().Name} on {graphic.Object} can't be drawn: {error}");
        }
        canvas.RestoreToCount(before);
    }
}
