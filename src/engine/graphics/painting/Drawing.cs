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
    private static readonly SKRect Everywhere = new(-100_000_000, -100_000_000, 100_000_000, 100_000_000);

    private static readonly Stack<SKPictureRecorder> Recorders = new();

    private static SKPoint pivot;

    /// <summary>Pixels to a layout unit, for pictures that are made while something is drawn.</summary>
    public static float Detail { get; private set; } = 1;

    /// <summary>
    /// Draws the object on a canvas of pixels, y down, in which its parent's pivot stands at a point, and notes its <see cref="Damage"/>.
    /// </summary>
    public static void Draw(SKCanvas canvas, SceneObject thing, SKPoint parent, float detail, SKMatrix? around = null)
    {
        var drawn = thing.Drawn;
        var mark = Damage.Count;
        var position = thing.Rect.LocalPosition;
        var scale = thing.Rect.Scale;
        var angle = thing.Rect.Angle;
        if (scale.X == 0 || scale.Y == 0)
        {
            Damage.Replace(mark, drawn.Covered, SKRect.Empty);
            drawn.Place = default;
            drawn.Covered = SKRect.Empty;
            return;
        }
        var at = new SKPoint(parent.X + position.X * detail, parent.Y - position.Y * detail);
        SKMatrix place;
        bool isNew;
        var isUpright = scale == Vector2.One && angle == 0;
        if (isUpright)
        {
            // In whole pixels, so that what was drawn sharp stays sharp wherever it moves.
            isNew = Record(thing, detail, new SKPoint(at.X - MathF.Floor(at.X), at.Y - MathF.Floor(at.Y)));
            place = SKMatrix.CreateTranslation(MathF.Round(at.X - drawn.Pivot.X), MathF.Round(at.Y - drawn.Pivot.Y));
        }
        else
        {
            var largest = Math.Max(Math.Abs(scale.X), Math.Abs(scale.Y));
            var finer = largest > Enlarged ? MathF.Pow(2, MathF.Ceiling(MathF.Log2(largest / Enlarged))) : 1;
            isNew = Record(thing, detail * finer, SKPoint.Empty);
            place = SKMatrix.CreateTranslation(-drawn.Pivot.X, -drawn.Pivot.Y)
                .PostConcat(SKMatrix.CreateScale(scale.X / finer, scale.Y / finer))
                .PostConcat(SKMatrix.CreateRotationDegrees(-angle))
                .PostConcat(SKMatrix.CreateTranslation(at.X, at.Y));
        }
        place = around?.PreConcat(place) ?? place;
        if (isUpright)
            canvas.DrawPicture(drawn.Picture, in place);
        else
            drawn.DrawTurned(canvas, place);

        var covered = place.MapRect(drawn.Picture!.CullRect);
        if (isNew || place != drawn.Place)
            Damage.Replace(mark, drawn.Covered, covered);
        else
            Damage.Lead(mark, place);
        drawn.Place = place;
        drawn.Covered = covered;
    }

    /// <summary>Draws an object where it stands in the world, whose zero is at a point of the canvas.</summary>
    public static void DrawInWorld(SKCanvas canvas, SceneObject thing, SKPoint zero, float detail)
    {
        var parent = Matrix3x2.Identity;
        for (var up = thing.Parent; up is not null; up = up.Parent)
            parent *= up.Rect.ToParentMatrix();
        var at = new SKPoint(zero.X + parent.M31 * detail, zero.Y - parent.M32 * detail);
        if (parent is { M11: 1, M12: 0, M21: 0, M22: 1 })
            Draw(canvas, thing, at, detail);
        else
            Draw(canvas, thing, SKPoint.Empty, detail, new SKMatrix(parent.M11, -parent.M21, at.X, -parent.M12, parent.M22, at.Y, 0, 0, 1));
    }

    /// <summary>The place of an area in whole pixels of the drawing that is being made; <see cref="EnterPixels"/> leads there.</summary>
    public static SKRectI ToPixels(Area own)
    {
        var (left, top) = ((int)MathF.Round(pivot.X + own.X * Detail), (int)MathF.Round(pivot.Y - own.Top * Detail));
        var (right, bottom) = ((int)MathF.Round(pivot.X + own.Right * Detail), (int)MathF.Round(pivot.Y - own.Y * Detail));
        return new SKRectI(left, top, Math.Max(left + 1, right), Math.Max(top + 1, bottom));
    }

    /// <summary>Has the canvas count in pixels, y down, instead of units.</summary>
    public static void EnterPixels(SKCanvas canvas)
    {
        var units = Units;
        canvas.SetMatrix(canvas.TotalMatrix == units ? SKMatrix.Identity : canvas.TotalMatrix.PreConcat(units.Invert()));
    }

    private static SKMatrix Units => SKMatrix.CreateScaleTranslation(Detail, -Detail, pivot.X, pivot.Y);

    /// <summary>Brings the object's recording up to date. True when it looks different itself, and not only something below it.</summary>
    private static bool Record(SceneObject thing, float detail, SKPoint pivot)
    {
        var drawn = thing.Drawn;
        if (!thing.IsTouched && drawn.Detail == detail)
            return false;
        var isNew = thing.IsChanged || drawn.Detail != detail || drawn.Pivot != pivot;
        thing.IsTouched = thing.IsChanged = false;
        if (!Recorders.TryPop(out var recorder))
            recorder = new SKPictureRecorder();
        // With the tree a picture knows how far it reaches, and leaves out what is not seen when it is replayed.
        DrawInside(recorder.BeginRecording(Everywhere, useRTree: true), thing, pivot, detail);
        drawn.Picture = recorder.EndRecording();
        drawn.Detail = detail;
        drawn.Pivot = pivot;
        Recorders.Push(recorder);
        return isNew;
    }

    private static void DrawInside(SKCanvas canvas, SceneObject thing, SKPoint pivot, float detail)
    {
        var alpha = 1f;
        Mask? mask = null;
        foreach (var component in thing.Components)
        {
            if (!component.Enabled)
                continue;
            if (component is CanvasGroup group)
                alpha *= Math.Clamp(group.Alpha, 0, 1);
            else if (component is Mask found)
                mask = found;
            else if (component is Button button)
            {
                alpha = button.Interactable ? alpha : alpha * SwitchedOff;
                pivot.Y += MathF.Round(Sink(thing, button) * detail);
            }
        }
        if (alpha <= 0)
            return;
        Detail = detail;
        Drawing.pivot = pivot;
        if (alpha < 1)
            Fade(canvas, thing, alpha);
        foreach (var component in thing.Components)
            if (component is Graphic { Enabled: true } graphic)
                Paint(canvas, graphic);
        if (mask is null)
        {
            foreach (var child in thing.Children)
                if (child is { Active: true, IsOnTop: false })
                    Draw(canvas, child, pivot, detail);
            return;
        }
        foreach (var part in thing.Children.Where(static child => child is { Active: true, IsOnTop: false }).GroupBy(StandsOut))
        {
            Detail = detail;
            Drawing.pivot = pivot;
            var whole = canvas.Save();
            var mark = Damage.Count;
            var place = ToPixels(thing.Rect.Own);
            Cut(canvas, place, mask.Corner, part.Key ? SKClipOperation.Difference : SKClipOperation.Intersect);
            foreach (var child in part)
                Draw(canvas, child, pivot, detail);
            canvas.RestoreToCount(whole);
            if (!part.Key)
                Damage.Cut(mark, place);
        }
    }

    private static bool StandsOut(SceneObject thing) => thing.Get<Graphic>() is { StandsOutOfMask: true };

    /// <summary>A held button sinks as deep as its look's edge is high.</summary>
    private static float Sink(SceneObject thing, Button button)
    {
        if (!button.IsPressed || !button.Sinks)
            return 0;
        var look = thing.Get<Box>()?.Look ?? (thing.Get<Image>()?.Sprite as LookSprite)?.Look;
        var edge = look is null ? 0 : Looks.Find(look).Edge.Width;
        return edge > 0 ? edge : SinkWithoutEdge;
    }

    /// <summary>What follows is drawn as one picture and then paler. Only whole pages need all the room there is.</summary>
    private static void Fade(SKCanvas canvas, SceneObject thing, float alpha)
    {
        using var fade = new SKPaint { Color = Color.White.WithAlpha(alpha) };
        if (thing.Get<CanvasGroup>() is { Enabled: true })
        {
            canvas.SaveLayer(fade);
            return;
        }
        var room = (int)(RoomAround * Detail);
        canvas.SaveLayer(SKRectI.Inflate(ToPixels(thing.Rect.Own), room, room), fade);
    }

    private static void Cut(SKCanvas canvas, SKRectI place, float corner, SKClipOperation operation)
    {
        if (corner <= 0)
        {
            canvas.ClipRect(place, operation);
            return;
        }
        using var shape = BoxPainter.Shape(new Corners(corner * Detail), place);
        canvas.ClipRoundRect(shape, operation, antialias: true);
    }

    /// <summary>A graphic that fails is left out and logged; the rest is drawn.</summary>
    private static void Paint(SKCanvas canvas, Graphic graphic)
    {
        var before = canvas.Save();
        canvas.SetMatrix(Units);
        Workshop.Customer = Workshop.IsOpen ? graphic : null;
        try
        {
            graphic.Paint(canvas);
        }
        catch (Exception error)
        {
            Log.Error($"{graphic.GetType().Name} on {graphic.Object} can't be drawn: {error}");
        }
        Workshop.Customer = null;
        canvas.RestoreToCount(before);
    }
}
