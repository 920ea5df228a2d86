namespace Corvane.ResourcesEx;

/// <summary>Loads what ships with the app, each thing once as long as it lives.</summary>
public static class LocalResourcesManager
{
    private const float s_FullCheckTimeInterval = 300;

    private static readonly Dictionary<string, LoadResourcesAssetRecord> mAllLoadResourcesAssetRecords = new(200);
    private static readonly RepeatedCheck s_FullCheck = new(0, s_FullCheckTimeInterval, FullCheckUnReferenceAset);
    private static float s_LastFullCheckTime;

    /// <summary>The record of the asset at the path; none when there is nothing.</summary>
    public static ILoadAssetRecord? ResourcesLoadAssetSync(string assetUri)
    {
        if (LoadResourcesAssetFromCache(assetUri) is { } known)
            return known;
        return Assets.Load(assetUri) is { } asset ? Record(assetUri, asset) : null;
    }

    /// <summary>Calls back with the record or with none, at once if the asset is loaded already.</summary>
    public static void ResourcesLoadAssetAsync(string assetUri, Action<ILoadAssetRecord?> loadCallback,
        Action<string, float>? procressCallback = null)
    {
        if (LoadResourcesAssetFromCache(assetUri) is { } known)
            loadCallback(known);
        else
            AsyncManager.StartAsyncOperation(Assets.LoadLater(assetUri),
                request => loadCallback(request.Asset is { } asset ? Record(assetUri, asset) : null),
                progress => procressCallback?.Invoke(assetUri, progress));
    }

    /// <summary>The record of the path if its asset still lives.</summary>
    public static LoadResourcesAssetRecord? LoadResourcesAssetFromCache(string assetUri)
    {
        var record = mAllLoadResourcesAssetRecords.GetValueOrDefault(assetUri);
        if (record is null or { IsRecordEnable: true })
            return record;
        RemoveLocalResourcesAssetRecord(record);
        return null;
    }

    /// <summary>Keeps the record under the path. Another one there is reported and gives way.</summary>
    public static void RecordResourcesLoadAsset(string assetUri, LoadResourcesAssetRecord? record)
    {
        if (record is null)
            return;
        if (mAllLoadResourcesAssetRecords.TryGetValue(assetUri, out var known) && known != record)
        {
            Debug.LogError("RecordResourcesLoadAsset Fail,Already Exit Asset at path=" + assetUri + " Not Equal");
            known.ReleaseLoadAssetRecord();
        }
        mAllLoadResourcesAssetRecords[assetUri] = record;
        s_FullCheck.Start();
    }

    /// <summary>Forgets the record, which drops its asset.</summary>
    public static void RemoveLocalResourcesAssetRecord(LoadResourcesAssetRecord? record)
    {
        if (record is null)
            return;
        mAllLoadResourcesAssetRecords.Remove(record.mAssetFullUri);
        record.ReleaseLoadAssetRecord();
    }

    public static void FullCheckUnReferenceAset() => RemoveAllUnReferenceResourcesRecord(false);

    /// <summary>Forgets the records whose assets are gone; unless forced, only some minutes after the last time.</summary>
    public static void RemoveAllUnReferenceResourcesRecord(bool isForceCheck)
    {
        if (s_LastFullCheckTime == 0)
            s_LastFullCheckTime = Clock.RealTime;
        if (!isForceCheck && Clock.RealTime - s_LastFullCheckTime < s_FullCheckTimeInterval)
            return;
        s_LastFullCheckTime = Clock.RealTime;
        foreach (var record in mAllLoadResourcesAssetRecords.Values.ToArray())
            if (!record.IsRecordEnable)
                RemoveLocalResourcesAssetRecord(record);
    }

    private static LoadResourcesAssetRecord Record(string assetUri, EngineObject asset)
    {
        var record = LoadResourcesAssetRecord.GetLoadResourcesAssetRecord(assetUri, asset);
        RecordResourcesLoadAsset(assetUri, record);
        return record;
    }
}
