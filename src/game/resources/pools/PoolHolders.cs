namespace Corvane.ResourcesEx;

/// <summary>Empty scene objects by name, below which the idle objects of pools wait.</summary>
internal sealed class PoolHolders(string prefix = "", SceneObject? parent = null)
{
    private readonly Dictionary<string, SceneObject> mHolders = [];

    /// <summary>The holder of the pool of this name, made when it is missing.</summary>
    public SceneObject? Get(string? poolName)
    {
        if (string.IsNullOrEmpty(poolName))
        {
            Debug.LogError("GetUnityPoolManagerTransParent Fail,Parameter poolName is null");
            return null;
        }
        var name = prefix + poolName;
        if (mHolders.GetValueOrDefault(name).OrNull() is { } known)
            return known;
        return mHolders[name] = new SceneObject(name, parent);
    }

    /// <summary>Destroys the holder with all that waits below it.</summary>
    public void Recycle(string? poolName)
    {
        if (string.IsNullOrEmpty(poolName))
            Debug.LogError("RecycleUnityPoolManagerTransParents Fail,Parameter poolName is null");
        else if (mHolders.Remove(prefix + poolName, out var holder) && holder.Alive())
            holder.Destroy();
        else
            Debug.LogError("RecycleUnityPoolManagerTransParent Fail,the poolName={0} connect Transform Not Record Or Aleady Destroyed",
                prefix + poolName);
    }
}
