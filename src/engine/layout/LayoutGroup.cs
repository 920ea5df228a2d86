using System.Numerics;

namespace Engine;

/// <summary>Places the active children of its object one after another; hidden ones leave no gap.</summary>
public abstract class LayoutGroup : Component, IWishSize
{
    private Edges padding;
    private Vector2 gap;
    private Align align;
    private Vector2 arrangedFor = new(float.NaN);

    internal bool IsOutdated = true;

    /// <summary>Free space along the inner edges.</summary>
    [Stored] public Edges Padding { get => padding; set => Change(ref padding, value); }

    /// <summary>Free space between neighbours, across and down.</summary>
    [Stored] public Vector2 Gap { get => gap; set => Change(ref gap, value); }

    /// <summary>Where the children stand when they don't fill the space.</summary>
    [Stored] public Align Align { get => align; set => Change(ref align, value); }

    /// <summary>The width its content wishes, padding included.</summary>
    public abstract float WishWidth { get; }

    /// <summary>The height its content wishes at this width, padding included.</summary>
    public abstract float WishHeight(float width);

    internal void ArrangeIfNeeded(Vector2 size)
    {
        if (!Enabled || (!IsOutdated && arrangedFor == size))
            return;
        IsOutdated = false;
        arrangedFor = size;
        Arrange(size);
    }

    private protected abstract void Arrange(Vector2 size);

    /// <summary>The children that take part, in order.</summary>
    private protected List<LayoutRect> Arranged()
    {
        var arranged = new List<LayoutRect>(Object.Children.Count);
        foreach (var child in Object.Children)
            if (child.Active && child.Rect.Item is not { Enabled: true, Ignore: true })
                arranged.Add(child.Rect);
        return arranged;
    }

    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (Object is not null)
            Layout.Changed(Rect);
    }
}
