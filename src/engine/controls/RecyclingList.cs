using System.Numerics;

namespace Engine;

/// <summary>A list of any length on a scroll view, of which only the visible rows live.</summary>
public sealed class RecyclingList : Component
{
    /// <summary>How many rows the data has.</summary>
    public Func<int>? Count { get; set; }

    /// <summary>The height of a row by its index, or its width in a horizontal list; asked without a row.</summary>
    public Func<int, float>? SizeOf { get; set; }

    /// <summary>Makes the row of an index by <see cref="Take{T}"/> and fills it.</summary>
    public Func<int, ListRow?>? RowFor { get; set; }

    [Stored] public float Gap { get; set; }

    public int RowCount => throw new NotImplementedException();

    /// <summary>The data index of the last row in view; -1 when empty.</summary>
    public int LastVisible => throw new NotImplementedException();

    public float ContentSize => throw new NotImplementedException();

    /// <summary>The rows in use, in display order.</summary>
    public IEnumerable<ListRow> Rows => throw new NotImplementedException();

    /// <summary>Gives the list, the scroll position and the content's offset.</summary>
    public event Action<RecyclingList, Vector2, float>? Scrolled { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    /// <summary>Reads count, sizes and rows anew, from the start or at the offset kept.</summary>
    public void Reload(bool keepPosition = false) => throw new NotImplementedException();

    /// <summary>A used row of this template and class, or a new one.</summary>
    public T Take<T>(SceneObject template) where T : ListRow, new() => throw new NotImplementedException();
}
