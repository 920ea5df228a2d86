namespace Corvane.ResourcesEx.Reference;

/// <summary>The components that hold one loaded asset. With the last of them the asset's countdown begins.</summary>
public sealed class ComponentReferenceAssetInfor
{
    private static readonly NativeObjectPool<ComponentReferenceAssetInfor> s_BeferenceAssetPoolMgr = new(50, null, static holders =>
    {
        holders.mComponeReferences.Clear();
        holders.mILoadAssetRecord = null;
        holders.mReferenceInstanceID = -1;
    });

    private readonly HashSet<Component> mComponeReferences = [];

    public int mReferenceCount => mComponeReferences.Count;

    public ILoadAssetRecord? mILoadAssetRecord { get; private set; }

    /// <summary>The asset's id, also after its record was released under its holders.</summary>
    public int mReferenceInstanceID { get; private set; } = -1;

    public string ReferenceAssetUri => mILoadAssetRecord?.mAssetFullUri ?? "";

    /// <summary>Whether the record still stands for the asset; a released one may have become another's.</summary>
    private bool IsRecordValid => mILoadAssetRecord?.GetLoadAssetInstanceID() == mReferenceInstanceID;

    public static ComponentReferenceAssetInfor GetComponentReferenceAssetInforInstance() => s_BeferenceAssetPoolMgr.GetItemFromPool();

    public void AddReference(Component component, ILoadAssetRecord loadAssetRecord)
    {
        if (mILoadAssetRecord is not null && mILoadAssetRecord != loadAssetRecord && IsRecordValid)
        {
            Debug.LogError("增加引用时候记录的值不一致{0} ::{1}", mILoadAssetRecord, loadAssetRecord);
            return;
        }
        mILoadAssetRecord = loadAssetRecord;
        mReferenceInstanceID = loadAssetRecord.GetLoadAssetInstanceID();
        if (mComponeReferences.Add(component))
            loadAssetRecord.MarkReferenceAssetRecord();
    }

    public void ReduceReference(Component component) => Remove(holder => holder == component);

    /// <summary>The components of the object itself let go, not those of its children.</summary>
    public void ReduceAllReference(SceneObject target) => Remove(holder => !holder.Alive() || holder.Object == target);

    /// <summary>Drops the holders that were destroyed.</summary>
    public void UpdateReferenceCount() => Remove(static holder => !holder.Alive());

    private void Remove(Predicate<Component> match)
    {
        if (mComponeReferences.RemoveWhere(match) > 0 && mReferenceCount == 0)
            OnTriggerNoReference();
    }

    private void OnTriggerNoReference()
    {
        ReferenceAssetManager.RemoveNoReferenceAssetRecord(this);
        if (IsRecordValid)
            mILoadAssetRecord!.MarkNoReferenceAssetRecord(false);
        s_BeferenceAssetPoolMgr.RecycleItemToPool(this);
    }
}
