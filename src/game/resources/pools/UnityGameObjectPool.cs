using Corvane.ResourcesEx;

namespace Corvane;

/// <summary>Copies of one template. Those not in use wait, hidden, below a holder.</summary>
public sealed class UnityGameObjectPool : IUnityGameObjectPool
{
    private readonly bool mIsDontDestroyed;
    private SceneObject? mPoolItemRecycleParent;

    /// <summary>A pool without a name, and so without a holder.</summary>
    public UnityGameObjectPool() { }

    public UnityGameObjectPool(string poolName, bool isDontDestroyed)
    {
        PoolNameUri = poolName + Guid.NewGuid();
        mIsDontDestroyed = isDontDestroyed;
        if (isDontDestroyed)
            _ = PoolItemRecycleParent;
    }

    /// <summary>The copies wait below an object of the caller.</summary>
    public UnityGameObjectPool(string poolName, SceneObject itemParent, bool isDontDestroyed)
    {
        PoolNameUri = poolName + Guid.NewGuid();
        mIsDontDestroyed = isDontDestroyed;
        mPoolItemRecycleParent = itemParent;
        itemParent.IsKept |= isDontDestroyed;
    }

    /// <inheritdoc/>
    public Action<SceneObject>? BeforeGetAction { get; private set; }

    /// <inheritdoc/>
    public Action<SceneObject>? BeforeRecycleAction { get; private set; }

    /// <inheritdoc/>
    public HashSet<int> PollItemRecord { get; } = [];

    /// <inheritdoc/>
    public Stack<SceneObject> PoolContainer { get; private set; } = new();

    /// <summary>The template.</summary>
    public SceneObject? PrefabTarget { get; private set; }

    /// <summary>The holder's name; no two pools share one.</summary>
    public string PoolNameUri { get; } = "";

    /// <inheritdoc/>
    public SceneObject? PoolItemRecycleParent
    {
        get
        {
            if (mPoolItemRecycleParent.Alive())
                return mPoolItemRecycleParent;
            mPoolItemRecycleParent = PoolObjectManager.GetUnityPoolManagerTransParent(PoolNameUri);
            if (mPoolItemRecycleParent is not null)
                mPoolItemRecycleParent.IsKept |= mIsDontDestroyed;
            return mPoolItemRecycleParent;
        }
    }

    /// <summary>Sets the pool up; before that it can't be used.</summary>
    public void InitialedPool(int capacity, SceneObject? prefabTarget, Action<SceneObject>? beforeGetAction,
        Action<SceneObject>? beforeRecycleAction)
    {
        if (!prefabTarget.Alive())
            Debug.LogError("InitialedPool Fail, parameter prefabTarget is null of PoolType={0}", typeof(SceneObject));
        PoolContainer = new Stack<SceneObject>(capacity);
        PrefabTarget = prefabTarget;
        BeforeGetAction = beforeGetAction;
        BeforeRecycleAction = beforeRecycleAction;
    }

    /// <summary>The copy returned last, or a new one, shown below the parent.</summary>
    public SceneObject? GetItemFromPool(SceneObject? parent)
    {
        var item = Next();
        if (item is null)
            item = ResourcesManagerUtility.Instantiate(PrefabTarget, parent, false);
        else
            item.SetParent(parent, keepPlace: true);
        if (item is null)
            return null;
        item.Active = true;
        BeforeGetAction?.Invoke(item);
        return item;
    }

    /// <summary>Takes a copy back and hides it; a second time is reported and changes nothing.</summary>
    public void RecycleItemToPool(SceneObject? item)
    {
        if (!item.Alive())
        {
            Debug.LogError("RecycleItemToPool Fail,Parameter item is null");
            return;
        }
        if (!PollItemRecord.Add(item.Id))
        {
            Debug.LogError("检测到重复缓存对象{0} 请确保只回收一次", item);
            return;
        }
        BeforeRecycleAction?.Invoke(item);
        item.SetParent(PoolItemRecycleParent, keepPlace: true);
        item.Active = false;
        PoolContainer.Push(item);
    }

    /// <summary>Destroys the waiting copies and ends the pool; those in use stay with their users.</summary>
    public void ReleasPool()
    {
        while (Next() is { } item)
        {
            BeforeRecycleAction?.Invoke(item);
            item.Destroy();
        }
        PollItemRecord.Clear();
        PrefabTarget = null;
        BeforeGetAction = null;
        BeforeRecycleAction = null;
        PoolObjectManager.RecycleUnityPoolManagerTransParent(PoolNameUri);
    }

    /// <summary>Takes out the first waiting copy that was not destroyed meanwhile.</summary>
    private SceneObject? Next()
    {
        while (PoolContainer.TryPop(out var item))
        {
            PollItemRecord.Remove(item.Id);
            if (item.Alive())
                return item;
        }
        return null;
    }
}
