using System.Numerics;

namespace Engine;

/// <summary>Places its children in cells of one size, row by row.</summary>
public sealed class Grid : LayoutGroup
{
    private Vector2 cellSize;
    private int columns;

    /// <summary>A width of 0 divides the grid's width by its columns.</summary>
    [Stored] public Vector2 CellSize { get => cellSize; set => Change(ref cellSize, value); }

    /// <summary>Cells side by side; 0 is as many as fit.</summary>
    [Stored] public int Columns { get => columns; set => Change(ref columns, value); }

    public override float WishWidth
    {
        get
        {
            var across = columns > 0 ? columns : Arranged().Count;
            return Padding.Across + across * cellSize.X + Math.Max(0, across - 1) * Gap.X;
        }
    }

    public override float WishHeight(float width)
    {
        var rows = (Arranged().Count + Across(width) - 1) / Across(width);
        return Padding.Down + rows * cellSize.Y + Math.Max(0, rows - 1) * Gap.Y;
    }

    private protected override void Arrange(Vector2 size)
    {
        var children = Arranged();
        var across = Across(size.X);
        var inner = size.X - Padding.Across;
        var width = cellSize.X > 0 ? cellSize.X : (inner - (across - 1) * Gap.X) / across;
        var shares = Align.Shares();
        var free = Math.Max(0, size.Y - WishHeight(size.X)) * shares.Y;
        for (var i = 0; i < children.Count; i++)
        {
            // The last row may be shorter and is aligned by itself.
            var inRow = Math.Min(across, children.Count - i / across * across);
            var left = Padding.Left + (inner - inRow * width - (inRow - 1) * Gap.X) * shares.X;
            var top = Padding.Top + free + i / across * (cellSize.Y + Gap.Y);
            children[i].Place(left + i % across * (width + Gap.X), top, width, cellSize.Y);
        }
    }

    private int Across(float width)
    {
        if (columns > 0)
            return columns;
        return cellSize.X <= 0 ? 1 : Math.Max(1, (int)((width - Padding.Across + Gap.X + 0.01f) / (cellSize.X + Gap.X)));
    }
}
