using System.Numerics;

namespace Engine;

/// <summary>
/// Where an object stands and how large it is: anchored in its parent, in layout units, y up. All values are right whenever they are read.
/// </summary>
public sealed class LayoutRect : Component
{
    /// <summary>Layout units in one unit of the world.</summary>
    public const float UnitsPerWorld = 100;

    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    private Vector2 position, sizeDelta, scale = Vector2.One;
    private Vector2 size;
    private float angle;
    private int seen;

    internal LayoutGroup? Group { get; private set; }
    internal FitContent? Fit { get; private set; }
    internal LayoutItem? Item { get; private set; }

    /// <summary>The size that was set by hand, which a group asks for; not a number where none was.</summary>
    internal Vector2 OwnSize { get; private set; } = new(float.NaN);

    /// <summary>Lower-left anchor, in shares of the parent. Setting anchors keeps position and size delta.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Resize(ref anchorMin, value); }

    /// <summary>Upper-right anchor, in shares of the parent.</summary>
    public Vector2 AnchorMax { get => anchorMax; set => Resize(ref anchorMax, value); }

    /// <summary>The point of its own that stands at its position, around which it turns and grows.</summary>
    public Vector2 Pivot { get => pivot; set => Resize(ref pivot, value); }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 Position
    {
        get
        {
            Settle();
            return position;
        }
        set
        {
            if (position == value)
                return;
            position = Checked(value);
            Object.TouchPlace();
        }
    }

    /// <summary>How much larger it is than the space between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get
        {
            Settle();
            return sizeDelta;
        }
        set
        {
            if (sizeDelta == value && OwnSize == value)
                return;
            sizeDelta = OwnSize = Checked(value);
            Object.Touch();
            Layout.Changed(this);
        }
    }

    /// <summary>From the lower-left anchor to the lower-left corner.</summary>
    public Vector2 OffsetMin
    {
        get => Position - SizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            Position += change * (Vector2.One - pivot);
        }
    }

    /// <summary>From the upper-right anchor to the upper-right corner.</summary>
    public Vector2 OffsetMax
    {
        get => Position + SizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            Position += change * pivot;
        }
    }

    /// <summary>From the parent's pivot to this pivot.</summary>
    public Vector2 LocalPosition
    {
        get => AnchorPoint + Position;
        set => Position = value - AnchorPoint;
    }

    /// <summary>The pivot in the world, whose zero is the middle of the canvas.</summary>
    public Vector2 WorldPosition
    {
        get => ToWorld(Vector2.Zero);
        set => LocalPosition = Object.Parent is { } parent ? parent.Rect.FromWorld(value) : value * UnitsPerWorld;
    }

    /// <summary>Stretches everything below around the pivot; -1 mirrors.</summary>
    public Vector2 Scale
    {
        get => scale;
        set
        {
            if (scale == value)
                return;
            scale = Checked(value);
            Object.TouchPlace();
        }
    }

    /// <summary>Degrees anticlockwise, read as 0 to 360.</summary>
    public float Angle
    {
        get => angle;
        set
        {
            var turned = Checked(value) % 360;
            if (turned < 0)
                turned += 360;
            if (turned == angle)
                return;
            angle = turned;
            Object.TouchPlace();
        }
    }

    /// <summary>Width and height.</summary>
    public Vector2 Size
    {
        get
        {
            Settle();
            return size;
        }
    }

    /// <summary>Its own rectangle, in which the pivot is (0, 0).</summary>
    public Area Own
    {
        get
        {
            var whole = Size;
            return new Area(-pivot.X * whole.X, -pivot.Y * whole.Y, whole.X, whole.Y);
        }
    }

    /// <summary>Gives it this size along one axis, whatever its anchors are; along the other a group still asks its content.</summary>
    public void SetSize(Axis axis, float wanted)
    {
        var free = SizeDelta;
        var between = (anchorMax - anchorMin) * ParentSize;
        if (axis == Axis.Horizontal)
            free.X = wanted - between.X;
        else
            free.Y = wanted - between.Y;
        var before = OwnSize;
        SizeDelta = free;
        OwnSize = axis == Axis.Horizontal ? before with { X = free.X } : before with { Y = free.Y };
    }

    /// <summary>Bottom left, top left, top right, bottom right, in the world.</summary>
    public void GetWorldCorners(Span<Vector2> four)
    {
        var own = Own;
        var matrix = ToWorldMatrix();
        four[0] = Vector2.Transform(new Vector2(own.X, own.Y), matrix);
        four[1] = Vector2.Transform(new Vector2(own.X, own.Top), matrix);
        four[2] = Vector2.Transform(new Vector2(own.Right, own.Top), matrix);
        four[3] = Vector2.Transform(new Vector2(own.Right, own.Y), matrix);
    }

    /// <summary>A point of its own space in the world.</summary>
    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, ToWorldMatrix());

    /// <summary>A point of the world in its own space; its pivot when it is scaled to nothing.</summary>
    public Vector2 FromWorld(Vector2 world) =>
        Matrix3x2.Invert(ToWorldMatrix(), out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>A point of the parent's space in its own; false when it is scaled to nothing.</summary>
    internal bool FromParent(Vector2 point, out Vector2 own)
    {
        own = point - LocalPosition;
        if (angle != 0)
            own = Vector2.Transform(own, Matrix3x2.CreateRotation(-angle * MathF.PI / 180));
        own /= scale;
        return scale.X != 0 && scale.Y != 0;
    }

    /// <summary>From its own space to the parent's.</summary>
    public Matrix3x2 ToParentMatrix()
    {
        var place = Matrix3x2.CreateTranslation(LocalPosition);
        if (angle != 0)
            place = Matrix3x2.CreateRotation(angle * MathF.PI / 180) * place;
        return scale == Vector2.One ? place : Matrix3x2.CreateScale(scale) * place;
    }

    /// <summary>From its own space to the world.</summary>
    public Matrix3x2 ToWorldMatrix()
    {
        var matrix = ToParentMatrix();
        for (var at = Object.Parent; at is not null; at = at.Parent)
            matrix *= at.Rect.ToParentMatrix();
        return matrix * Matrix3x2.CreateScale(1 / UnitsPerWorld);
    }

    /// <summary>Keeps at hand the components that layout asks for all the time.</summary>
    internal void Notice(Component component, bool there)
    {
        switch (component)
        {
            case LayoutGroup group: Group = there ? group : null; break;
            case FitContent fit: Fit = there ? fit : null; break;
            case LayoutItem item: Item = there ? item : null; break;
        }
    }

    /// <summary>Forgets the size set by hand in a direction, so that groups ask the content there.</summary>
    internal void LeaveOpen(bool width, bool height)
    {
        OwnSize = new Vector2(width ? float.NaN : OwnSize.X, height ? float.NaN : OwnSize.Y);
        Layout.Changed(this);
    }

    internal void CopyFrom(LayoutRect source)
    {
        source.Settle();
        anchorMin = source.anchorMin;
        anchorMax = source.anchorMax;
        pivot = source.pivot;
        position = source.position;
        sizeDelta = source.sizeDelta;
        scale = source.scale;
        angle = source.angle;
        OwnSize = source.OwnSize;
    }

    /// <summary>Puts it at a place in its parent, measured from the parent's upper-left corner; groups do this.</summary>
    internal void Place(float left, float top, float width, float height)
    {
        var placed = new Vector2(width, height);
        var moved = new Vector2(left + width * pivot.X, -top - height * (1 - pivot.Y));
        var corner = new Vector2(0, 1);
        if (anchorMin == corner && anchorMax == corner && position == moved && sizeDelta == placed)
            return;
        anchorMin = corner;
        anchorMax = corner;
        position = moved;
        sizeDelta = placed;
        seen = 0;
        Object.TouchPlace();
    }

    /// <summary>Brings this up to date: first what it stands in, then its own size, then what it arranges.</summary>
    internal void Settle()
    {
        if (seen == Layout.Stamp)
            return;
        Object.Parent?.Rect.Settle();
        if (seen == Layout.Stamp)
            return;
        seen = Layout.Stamp;
        Measure();
        if (Fit is { Enabled: true } fit)
        {
            if (fit.Width)
                sizeDelta.X = Wishes.FitWidth(this) - (size.X - sizeDelta.X);
            Measure();
            if (fit.Height)
                sizeDelta.Y = Wishes.FitHeight(this, size.X) - (size.Y - sizeDelta.Y);
            Measure();
        }
        Group?.ArrangeIfNeeded(size);
    }

    private Vector2 ParentSize => Object.Parent?.Rect.Size ?? Vector2.Zero;

    /// <summary>Where the anchors put the pivot, from the parent's pivot.</summary>
    private Vector2 AnchorPoint
    {
        get
        {
            if (Object.Parent is not { } parent)
                return Vector2.Zero;
            Settle();
            var own = parent.Rect.Own;
            return own.Min + own.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        }
    }

    private void Measure()
    {
        var between = anchorMax == anchorMin ? Vector2.Zero : (anchorMax - anchorMin) * ParentSize;
        var measured = sizeDelta + between;
        if (measured == size)
            return;
        size = measured;
        Object.Touch();
    }

    private static Vector2 Checked(Vector2 value) => new(Checked(value.X), Checked(value.Y));

    /// <summary>What is no number would spread to all that is drawn with it, far from where it came from.</summary>
    private static float Checked(float value) =>
        float.IsFinite(value) ? value : throw new ArgumentException($"A place or size can't be {value}.", nameof(value));

    private void Resize(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = Checked(value);
        Object.Touch();
        Layout.Changed(this);
    }
}
