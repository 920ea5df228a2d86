namespace Corvane;

/// <summary>A pool of copies of one template.</summary>
public interface IUnityGameObjectPool
{
    /// <summary>Prepares a copy that is given out.</summary>
    Action<SceneObject>? BeforeGetAction { get; }

    /// <summary>Empties a copy that comes back.</summary>
    Action<SceneObject>? BeforeRecycleAction { get; }

    /// <summary>The ids of the copies that wait.</summary>
    HashSet<int> PollItemRecord { get; }

    /// <summary>The copies that wait, the last one returned on top.</summary>
    Stack<SceneObject> PoolContainer { get; }

    SceneObject? PrefabTarget { get; }

    /// <summary>Below this the copies wait.</summary>
    SceneObject? PoolItemRecycleParent { get; }

    void InitialedPool(int capacity, SceneObject? prefabTarget, Action<SceneObject>? beforeGetAction,
        Action<SceneObject>? beforeRecycleAction);

    void ReleasPool();

    SceneObject? GetItemFromPool(SceneObject? parent);

    void RecycleItemToPool(SceneObject? item);
}
