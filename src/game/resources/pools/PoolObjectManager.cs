namespace Corvane.ResourcesEx;

/// <summary>
/// Knows all pools: those of plain objects by their type, and for each pool of scene objects the holder below which its idle ones wait.
/// </summary>
public static class PoolObjectManager
{
    private static readonly Dictionary<Type, object> mAllNativeObjectPoolManagers = [];
    private static readonly PoolHolders mAllPoolMonoObjects = new();

    /// <summary>Takes note of the pool of a type. There is to be one; a second is reported, and the first stays.</summary>
    public static void TrackPoolManager<T>(INativeObjectPool<T> pool) where T : class, new() => TrackPoolManager(typeof(T), pool);

    public static void TrackPoolManager<T>(Type type, INativeObjectPool<T> pool) where T : class, new()
    {
        if (!mAllNativeObjectPoolManagers.TryAdd(type, pool))
            Debug.LogError("TrackPoolManager Fail,Already Exit Pool of Type {0}", type);
    }

    /// <summary>Forgets the pool of the type, whichever it is.</summary>
    public static void UnTrackPoolManager<T>(INativeObjectPool<T> pool) where T : class, new() => UnTrackPoolManager(typeof(T), pool);

    public static void UnTrackPoolManager<T>(Type type, INativeObjectPool<T> pool) where T : class, new()
    {
        if (!mAllNativeObjectPoolManagers.Remove(type))
            Debug.LogError("UnTrackPoolManager Fail,Not Exit Pool of Type {0}", type);
    }

    /// <summary>The holder of the pool of this name, made when it is missing.</summary>
    public static SceneObject? GetUnityPoolManagerTransParent(string? poolName) => mAllPoolMonoObjects.Get(poolName);

    /// <summary>Destroys the holder with all that waits below it.</summary>
    public static void RecycleUnityPoolManagerTransParent(string? poolName) => mAllPoolMonoObjects.Recycle(poolName);
}
