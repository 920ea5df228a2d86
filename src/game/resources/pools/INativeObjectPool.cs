namespace Corvane;

/// <summary>A pool of plain objects.</summary>
public interface INativeObjectPool<T> where T : class, new()
{
    /// <summary>Prepares an object that is given out.</summary>
    Action<T>? BeforeGetAction { get; }

    /// <summary>Empties an object that comes back.</summary>
    Action<T>? BeforeRecycleAction { get; }

    /// <summary>The objects that wait, the last one returned on top.</summary>
    Stack<T?> PoolContainer { get; }

    void ReleasePool();

    T GetItemFromPool();

    void RecycleItemToPool(T? item);
}
