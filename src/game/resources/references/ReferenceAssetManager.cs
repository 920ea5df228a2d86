using System.Runtime.CompilerServices;

namespace Corvane.ResourcesEx.Reference;

/// <summary>Knows which component holds which loaded asset, so that unused ones can go.</summary>
public static class ReferenceAssetManager
{
    private const float s_FullCheckTimeInterval = 10;

    /// <summary>From what was handed out to the id of the loaded asset it was made from; an entry goes with its object.</summary>
    private static readonly ConditionalWeakTable<EngineObject, object> s_InstanceIdMapRecord = [];

    private static readonly Dictionary<int, ComponentReferenceAssetInfor> s_AllComponentReferenceAssetInfors = new(100);
    private static readonly Dictionary<int, ILoadAssetRecord> s_AllWeakReferenceAssets = new(100);
    private static readonly RepeatedCheck s_FullCheck = new(0, s_FullCheckTimeInterval, FullCheckUnReferenceAset);

    /// <summary>Notes from which loaded asset something was made, and gives that asset's id, or -1.</summary>
    public static int RecordInstanceIdDependence(EngineObject? subAsset, EngineObject? loadAsset)
    {
        if (!subAsset.Alive() || !loadAsset.Alive())
        {
            Debug.LogError("资源失败{0}   =={1}  {2}", !subAsset.Alive(), !loadAsset.Alive(), Clock.Frame);
            return -1;
        }
        s_InstanceIdMapRecord.AddOrUpdate(subAsset, loadAsset.Id);
        return loadAsset.Id;
    }

    /// <summary>The id of the loaded asset that something was made from, or -1.</summary>
    public static int GetInstanceIDFromRecord(EngineObject? subAsset) =>
        subAsset.Alive() && s_InstanceIdMapRecord.TryGetValue(subAsset, out var id) ? (int)id : -1;

    /// <summary>Notes to which record something belongs, without holding it.</summary>
    public static void AddWeakReference(EngineObject? directReferenceObject, ILoadAssetRecord? loadAssetRecord)
    {
        if (loadAssetRecord is not { IsRecordEnable: true } || !directReferenceObject.Alive())
            return;
        var id = RecordInstanceIdDependence(directReferenceObject, loadAssetRecord.GetLoadAsset());
        // A record that was released meanwhile stands for nothing, or for another asset.
        if (!s_AllWeakReferenceAssets.TryGetValue(id, out var known) || known.GetLoadAssetInstanceID() != id)
            s_AllWeakReferenceAssets[id] = loadAssetRecord;
    }

    /// <summary>The component holds the asset from now on; false when it can't.</summary>
    public static bool StrongReferenceWithComponent(EngineObject? directReferenceObject, Component? component)
    {
        if (!directReferenceObject.Alive() || !component.Alive())
            return false;
        var id = GetInstanceIDFromRecord(directReferenceObject);
        if (s_AllWeakReferenceAssets.TryGetValue(id, out var record))
        {
            AddStrongReference(component, directReferenceObject, record, id);
            return true;
        }
        Debug.LogError("强引用资源失败{0}  {1},没有找到资源记录    {2}", directReferenceObject, component, Clock.Frame);
        return false;
    }

    public static void AddStrongReference(Component? component, EngineObject? directReferenceObject, ILoadAssetRecord? loadAssetRecord,
        int InstanceID)
    {
        if (!component.Alive() || !directReferenceObject.Alive() || loadAssetRecord is not { IsRecordEnable: true } || InstanceID == -1)
            return;
        if (!s_AllComponentReferenceAssetInfors.TryGetValue(InstanceID, out var holders))
        {
            holders = ComponentReferenceAssetInfor.GetComponentReferenceAssetInforInstance();
            s_AllComponentReferenceAssetInfors[InstanceID] = holders;
        }
        holders.AddReference(component, loadAssetRecord);
        s_FullCheck.Start();
    }

    /// <summary>The component lets go of the asset.</summary>
    public static void ReduceStrongReference(Component? component, EngineObject? asset)
    {
        if (component.Alive() && s_AllComponentReferenceAssetInfors.TryGetValue(GetInstanceIDFromRecord(asset), out var holders))
            holders.ReduceReference(component);
    }

    /// <summary>All components of the object let go of everything.</summary>
    public static void RemoveGameObjectReference(SceneObject? targetObject)
    {
        if (!targetObject.Alive())
            return;
        foreach (var holders in s_AllComponentReferenceAssetInfors.Values.ToArray())
            holders.ReduceAllReference(targetObject);
    }

    /// <summary>Forgets an asset that nobody holds.</summary>
    public static void RemoveNoReferenceAssetRecord(ComponentReferenceAssetInfor componentReference)
    {
        s_AllComponentReferenceAssetInfors.Remove(componentReference.mReferenceInstanceID);
        s_AllWeakReferenceAssets.Remove(componentReference.mReferenceInstanceID);
    }

    /// <summary>Finds the holders that were destroyed without letting go.</summary>
    public static void FullCheckUnReferenceAset()
    {
        foreach (var holders in s_AllComponentReferenceAssetInfors.Values.ToArray())
            holders.UpdateReferenceCount();
    }
}
