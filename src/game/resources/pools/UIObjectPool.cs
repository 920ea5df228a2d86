/// <summary>A named pool of copies of a template. The last one waiting stays, as the model of new ones.</summary>
public sealed class UIObjectPool
{
    private readonly Stack<PoolObject> availableObjStack = new();
    private readonly SceneObject? rootObj;
    private readonly PoolInflationType inflationType;
    private readonly string poolName = "";
    private int objectsInUse;

    /// <param name="rootObject">The object below which the pool makes its own.</param>
    public UIObjectPool(string poolName, SceneObject? template, SceneObject rootObject, int initialCount, PoolInflationType type)
    {
        if (!template.Alive())
            return;
        this.poolName = poolName;
        inflationType = type;
        rootObj = new SceneObject(poolName + "Pool", rootObject);
        var first = template.Clone().GetOrAdd<PoolObject>();
        first.poolName = poolName;
        AddObjectToPool(first);
        populatePool(Math.Max(initialCount, 1));
    }

    /// <summary>An object for use, which stays below the pool until the caller moves it; none when the pool can't grow.</summary>
    public SceneObject? NextAvailableObject(bool autoActive)
    {
        if (availableObjStack.Count < 2)
            populatePool(inflationType == PoolInflationType.INCREMENT ? 1 : availableObjStack.Count + Math.Max(objectsInUse, 0));
        if (!availableObjStack.TryPop(out var next))
            return null;
        objectsInUse++;
        next.isPooled = false;
        if (autoActive)
            next.Object.Active = true;
        return next.Object;
    }

    /// <summary>Takes an object of this pool back.</summary>
    public void ReturnObjectToPool(PoolObject po)
    {
        if (po.poolName != poolName)
        {
            Debug.LogError("Trying to add object to incorrect pool {0} {1}", po.poolName, poolName);
            return;
        }
        objectsInUse--;
        if (!po.isPooled)
            AddObjectToPool(po);
    }

    private void AddObjectToPool(PoolObject po)
    {
        po.Object.Active = false;
        po.Object.Name = poolName;
        availableObjStack.Push(po);
        po.isPooled = true;
        po.Object.SetParent(rootObj);
    }

    private void populatePool(int count)
    {
        for (var i = 0; i < count && availableObjStack.TryPeek(out var model); i++)
            AddObjectToPool(model.Object.Clone().Get<PoolObject>()!);
    }
}
