/// <summary>Pools of template copies by name, kept for the whole run on an object of their own.</summary>
public sealed class UIObjectPoolManager : Component
{
    private static UIObjectPoolManager? mInstance;
    private readonly Dictionary<string, UIObjectPool> poolDict = [];

    public static UIObjectPoolManager Instance
    {
        get
        {
            if (mInstance.Alive())
                return mInstance;
            return mInstance = new SceneObject("ResourceManager") { IsKept = true }.Add<UIObjectPoolManager>();
        }
    }

    /// <summary>Makes the pool of the template at a path of the app's own resources, unless it is there.</summary>
    public void InitPool(string poolName, int size, PoolInflationType type)
    {
        if (poolDict.ContainsKey(poolName))
            return;
        if (Assets.Load(poolName) is SceneObject template)
            poolDict[poolName] = new UIObjectPool(poolName, template, Object, size, type);
        else
            Debug.LogError("[ResourceManager] Invalide prefab name for pooling :" + poolName);
    }

    /// <summary>Makes the pool named like the template, unless it is there.</summary>
    public void InitPool(SceneObject? template, int size, PoolInflationType type)
    {
        if (!template.Alive())
            Debug.LogError("[ResourceManager] Invalide prefab  for pooling :" + template);
        else if (!poolDict.ContainsKey(template.Name))
            poolDict[template.Name] = new UIObjectPool(template.Name, template, Object, size, type);
    }

    public void InitPool(SceneObject? template, int size)
    {
        if (template.Alive())
            InitPool(template, size, PoolInflationType.INCREMENT);
        else
            Debug.LogError("[ResourceManager] InitPool prefab is Null:");
    }

    /// <summary>The pool's next object. With a size above 0 a missing pool is made; else there is none.</summary>
    public SceneObject? GetObjectFromPool(string poolName, bool autoActive, int autoCreate)
    {
        if (autoCreate > 0 && !poolDict.ContainsKey(poolName))
            InitPool(poolName, autoCreate, PoolInflationType.INCREMENT);
        return poolDict.GetValueOrDefault(poolName)?.NextAvailableObject(autoActive);
    }

    /// <summary>Gives an object back to the pool it came from; any other object is left alone.</summary>
    public void ReturnObjectToPool(SceneObject? target)
    {
        if (target.OrNull()?.Get<PoolObject>() is { } po && poolDict.TryGetValue(po.poolName, out var pool))
            pool.ReturnObjectToPool(po);
    }

    /// <summary>The same, and hides it in any case.</summary>
    public void ReturnTransformToPool(SceneObject? target)
    {
        if (!target.Alive())
            return;
        target.Active = false;
        target.SetParent(null);
        ReturnObjectToPool(target);
    }
}
