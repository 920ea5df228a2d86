using Corvane.ResourcesEx;
using Corvane.ResourcesEx.Reference;

namespace Corvane;

/// <summary>A loaded asset in the type that was asked for, with the record it came from.</summary>
public sealed class LoadAssetResult<T>(T? loadAssetInstance, ILoadAssetRecord baseLoadAssetRecord) where T : EngineObject
{
    /// <summary>None when what lies at the path is something else.</summary>
    public T? mLoadAssetInstance { get; } = loadAssetInstance;

    public ILoadAssetRecord mBaseLoadAssetRecord { get; } = baseLoadAssetRecord;

    public bool IsLoadAssetEnable => mLoadAssetInstance.Alive();

    public string mLoadAssetInstanceName => mLoadAssetInstance.OrNull()?.Name ?? "";

    /// <summary>
    /// Hands the asset over, which may let go of what the component held, and only then notes that the component holds it.
    /// </summary>
    public bool ReferenceWithComponent(Component? targetComponent, Action<T?>? connectAction)
    {
        connectAction?.Invoke(mLoadAssetInstance);
        ReferenceAssetManager.AddWeakReference(mLoadAssetInstance, mBaseLoadAssetRecord);
        return IsLoadAssetEnable && targetComponent.Alive()
            && ReferenceAssetManager.StrongReferenceWithComponent(mLoadAssetInstance, targetComponent);
    }
}
