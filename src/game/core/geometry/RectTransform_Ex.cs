using System.Numerics;

namespace Corvane;

/// <summary>Places layout rectangles, and compares them in the space of their canvas.</summary>
public static class RectTransform_Ex
{
    /// <summary>The component beside the rectangle, added when it is missing; none for no rectangle.</summary>
    public static T? GetAddComponent<T>(this LayoutRect? target) where T : Component, new() =>
        GameObject_Ex.GetAddComponent<T>(target.OrNull()?.Object, "GetAddComponent  Fail,Target RectTransform Is Null");

    public static LayoutRect? GetChildEX(this LayoutRect? target, int index)
    {
        if (target.Alive())
            return target.Object.Children[index].Rect;
        Debug.LogError("target is Null");
        return null;
    }

    /// <summary>The nearest canvas, its own first.</summary>
    public static Canvas? GetParentCanvas(this LayoutRect target) => target.Object.Above<Canvas>();

    /// <summary>Sets the width and gives the new size.</summary>
    public static Vector2 SetRectTransformSizeX(this LayoutRect target, float sizeX) =>
        target.SizeDelta = target.SizeDelta with { X = sizeX };

    public static void SetSizeDataX(this LayoutRect target, float value) => target.SizeDelta = target.SizeDelta with { X = value };

    public static void SetSizeDataY(this LayoutRect target, float value) => target.SizeDelta = target.SizeDelta with { Y = value };

    public static void SetSizeDataXY(this LayoutRect target, float width, float height) => target.SizeDelta = new(width, height);

    public static void SetAnchorPosX(this LayoutRect target, float value) => target.Position = target.Position with { X = value };

    public static void SetAnchorPosY(this LayoutRect target, float value) => target.Position = target.Position with { Y = value };

    /// <summary>Moves it to its anchors.</summary>
    public static void ResetRectTransProperty(this LayoutRect target) => target.Position = Vector2.Zero;

    public static void ResetRectTransProperty(this LayoutRect target, Vector2 anchorPos) => target.Position = anchorPos;

    public static void ResetRectTransProperty(this LayoutRect target, Vector2 anchorPos, Vector2 size)
    {
        target.SizeDelta = size;
        target.Position = anchorPos;
    }

    /// <summary>Sets the free space above it.</summary>
    public static void SetTop(this LayoutRect target, float top) => target.OffsetMax = target.OffsetMax with { Y = -top };

    public static void SetRight(this LayoutRect target, float right) => target.OffsetMax = target.OffsetMax with { X = -right };

    public static void SetLeft(this LayoutRect target, float left) => target.OffsetMin = target.OffsetMin with { X = left };

    public static void SetBottom(this LayoutRect target, float bottom) => target.OffsetMin = target.OffsetMin with { Y = bottom };

    public static void SetAnchorMin(this LayoutRect? target, float x, float y)
    {
        if (target.Alive())
            target.AnchorMin = new(x, y);
    }

    public static void SetAnchorMax(this LayoutRect? target, float x, float y)
    {
        if (target.Alive())
            target.AnchorMax = new(x, y);
    }

    public static void SetPivot(this LayoutRect? target, float x, float y)
    {
        if (target.Alive())
            target.Pivot = new(x, y);
    }

    /// <summary>Where it stands in the space of the canvas; an empty rectangle without a canvas.</summary>
    public static Area GetCanvasRect(this LayoutRect trans, Canvas? canvas) => GetCanvasRect(trans, Vector2.Zero, canvas);

    /// <summary>The same as if it were moved by so much in its own space.</summary>
    public static Area GetCanvasRect(this LayoutRect trans, Vector2 offset, Canvas? canvas)
    {
        if (!canvas.Alive())
            return default;
        var corners = trans.GetLocalCorners(offset);
        var min = canvas.Rect.FromWorld(trans.ToWorld(corners[0]));
        var size = canvas.Rect.FromWorld(trans.ToWorld(corners[2])) - min;
        return new Area(min.X, min.Y, size.X, size.Y);
    }

    /// <summary>Bottom left, top left, top right, bottom right of its own rectangle moved by so much.</summary>
    public static Vector2[] GetLocalCorners(this LayoutRect trans, Vector2 offset)
    {
        var own = trans.Own.AddRectOffset(offset);
        return [own.Min, new(own.X, own.Top), new(own.Right, own.Top), new(own.Right, own.Y)];
    }

    /// <summary>Its rectangle on the canvas, seen from the lower left corner of another.</summary>
    public static Area GetRelativeRect(this LayoutRect trans, LayoutRect relativeTrans, Canvas? canvas) =>
        trans.GetCanvasRect(canvas).RelativeRect(relativeTrans.GetCanvasRect(canvas));

    /// <summary>Its position on the canvas, seen from another's.</summary>
    public static Vector2 GetRelativePosition(this LayoutRect trans, LayoutRect relativeTrans, Canvas canvas) =>
        canvas.Rect.FromWorld(trans.WorldPosition) - canvas.Rect.FromWorld(relativeTrans.WorldPosition);

    /// <summary>Whether the two overlap or touch.</summary>
    public static bool IsIntersect(this LayoutRect trans1, LayoutRect trans2, Canvas? canvas) =>
        trans1.IsIntersect(Vector2.Zero, trans2, canvas);

    public static bool IsIntersect(this LayoutRect trans1, Vector2 offset, LayoutRect trans2, Canvas? canvas) =>
        Physic_MathExpand.IsIntersect_Rect2Rect(trans1.GetCanvasRect(offset, canvas), trans2.GetCanvasRect(canvas));

    /// <summary>
    /// Lays a rectangle over a target that stands elsewhere; parent is the space it stands in.
    /// It takes the target's anchors or its size or both.
    /// </summary>
    public static void SetToTargetRectTransPos(this LayoutRect? source, LayoutRect? parent, LayoutRect? focusTarget, Canvas? canvas,
        bool isRectAlign = true, bool isControllerSize = true)
    {
        if (!source.Alive() || !parent.Alive() || !focusTarget.Alive() || canvas.OrNull()?.Camera is not { } camera)
            return;
        if (isRectAlign)
            (source.AnchorMin, source.AnchorMax) = (focusTarget.AnchorMin, focusTarget.AnchorMax);
        if (isControllerSize && isRectAlign)
            source.SizeDelta = focusTarget.SizeDelta;
        else if (isControllerSize)
        {
            source.SetSize(Axis.Horizontal, focusTarget.Size.X);
            source.SetSize(Axis.Vertical, focusTarget.Size.Y);
        }
        source.Pivot = focusTarget.Pivot;
        if (camera.ToLocal(camera.ToScreen(focusTarget.WorldPosition), parent, out var place))
            source.LocalPosition = place;
    }
}
