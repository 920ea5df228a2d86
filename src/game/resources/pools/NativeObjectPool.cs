using Corvane.ResourcesEx;

namespace Corvane;

/// <summary>Keeps used objects and gives them out again. It is known to <see cref="PoolObjectManager"/> as the pool of its type.</summary>
public sealed class NativeObjectPool<T> : INativeObjectPool<T> where T : class, new()
{
    public NativeObjectPool(int capacity, Action<T>? beforeGetAction, Action<T>? beforeRecycleAction)
    {
        PoolContainer = new Stack<T?>(capacity);
        BeforeGetAction = beforeGetAction;
        BeforeRecycleAction = beforeRecycleAction;
        PoolObjectManager.TrackPoolManager(this);
    }

    /// <inheritdoc/>
    public Action<T>? BeforeGetAction { get; private set; }

    /// <inheritdoc/>
    public Action<T>? BeforeRecycleAction { get; private set; }

    /// <inheritdoc/>
    public Stack<T?> PoolContainer { get; }

    /// <summary>The one returned last, or a new one.</summary>
    public T GetItemFromPool()
    {
        T? item = null;
        while (item is null && PoolContainer.TryPop(out var used))
            item = used;
        item ??= new T();
        BeforeGetAction?.Invoke(item);
        return item;
    }

    /// <summary>Takes an object back, which its user must forget: returned twice, it would be given out twice.</summary>
    public void RecycleItemToPool(T? item)
    {
        if (item is null)
        {
            Debug.LogError("RecycleItemToPool Fail, Target parameter item is null");
            return;
        }
        BeforeRecycleAction?.Invoke(item);
        PoolContainer.Push(item);
    }

    /// <summary>Ends the pool; it can't be used any more.</summary>
    public void ReleasePool()
    {
        while (PoolContainer.TryPop(out var item))
            BeforeRecycleAction?.Invoke(item!);
        BeforeGetAction = null;
        BeforeRecycleAction = null;
        PoolObjectManager.UnTrackPoolManager(this);
    }
}
