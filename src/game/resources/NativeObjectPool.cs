namespace Corvane;

/// <summary>Keeps used objects and gives them out again.</summary>
public sealed class NativeObjectPool<T>(int capacity, Action<T>? beforeGetAction, Action<T>? beforeRecycleAction) where T : class, new()
{
    private readonly Stack<T> mPoolContainer = new(capacity);

    /// <summary>The one returned last, or a new one.</summary>
    public T GetItemFromPool()
    {
        var item = mPoolContainer.TryPop(out var used) ? used : new T();
        beforeGetAction?.Invoke(item);
        return item;
    }

    public void RecycleItemToPool(T? item)
    {
        if (item is null)
        {
            Debug.LogError("RecycleItemToPool Fail, Target parameter item is null");
            return;
        }
        beforeRecycleAction?.Invoke(item);
        mPoolContainer.Push(item);
    }
}
