using Corvane.ResourcesEx;

namespace Corvane;

/// <summary>Gives pools their holders below an object of its own, which outlives a change of the scene.</summary>
public sealed class UnityMonoObjectPoolHelper : SingleMono<UnityMonoObjectPoolHelper>
{
    public const string R_UnityPoolManagerPrefix = "UnityPoolManger_";

    private PoolHolders mAllPoolMonoObjects = null!;

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>The holder of the pool of this name, made when it is missing.</summary>
    public SceneObject? GetUnityPoolManagerTransParent(string? poolName) => mAllPoolMonoObjects.Get(poolName);

    /// <summary>Destroys the holder with all that waits below it.</summary>
    public void RecycleUnityPoolManagerTransParent(string? poolName) => mAllPoolMonoObjects.Recycle(poolName);

    protected override void OnCreated()
    {
        base.OnCreated();
        mAllPoolMonoObjects = new PoolHolders(R_UnityPoolManagerPrefix, Object);
    }
}
