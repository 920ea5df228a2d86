namespace Corvane.ResourcesEx;

/// <summary>
/// Loads assets out of downloaded bundles. A bundle is opened once, after those that it needs, and closed when none is linked to it.
/// </summary>
public static partial class AssetBundleManager
{
    private const float s_FullCheckTimeInterval = 300;

    private static readonly Dictionary<string, AssetBundleRecordInfor> s_AllAssetBundleRecordInfors = [];
    private static readonly Dictionary<string, LoadAssetBundleAssetRecord> s_AllLoadedAssetBundleSubAssetRecord = new(50);
    private static readonly HashSet<string> s_BeingOpened = [];
    private static readonly RepeatedCheck s_FullCheck = new(0, s_FullCheckTimeInterval, FullCheckUnReferenceAset);
    private static float s_LastFullCheckTime;

    /// <summary>The record of the asset that a downloaded bundle lists under the path, if one does.</summary>
    public static ILoadAssetRecord? AssetBundleLoadAssetSync(string assetUri)
    {
        if (LoadAssetBundleSubAssetFromCache(assetUri) is { } known)
            return known;
        GetBundleNameByAssetPath(assetUri, out var bundleName, out var folder, out var name);
        if (name.Length == 0 || LoadAssetBundleRecordSync(bundleName, folder) is not { } bundle)
            return null;
        if (bundle.LoadAsset<EngineObject>(name) is not { } asset)
            return null;
        var record = LoadAssetBundleAssetRecord.GetLoadAssetBundleAssetRecord(assetUri, bundle, asset);
        return s_AllLoadedAssetBundleSubAssetRecord[assetUri] = record;
    }

    /// <summary>The same by a callback, which comes at once unless a bundle must be opened first.</summary>
    public static void AssetBundleLoadAssetAsync(string assetUri, Action<ILoadAssetRecord?> loadCallback)
    {
        GetBundleNameByAssetPath(assetUri, out var bundleName, out _, out _);
        if (bundleName.Length == 0 || LoadAssetBundleRecordInforFromCache(bundleName) is not null)
            loadCallback(AssetBundleLoadAssetSync(assetUri));
        else
            AsyncManager.Invoke(AsyncManager.WaitFor_Null, () => loadCallback(AssetBundleLoadAssetSync(assetUri)));
    }

    /// <summary>The record of a bundle, which is opened if it is not; none when it or one that it needs can't be.</summary>
    public static AssetBundleRecordInfor? LoadAssetBundleRecordSync(string assetBundleNameUri, string assetBundleDirectoryUri = "")
    {
        if (string.IsNullOrEmpty(assetBundleNameUri))
        {
            Debug.LogError("LoadAssetBundleRecordSync Fail,Parameter is null");
            return null;
        }
        if (LoadAssetBundleRecordInforFromCache(assetBundleNameUri) is { } known)
            return known;
        if (OpenDependencies(assetBundleNameUri) is not { } dependencies)
            return null;
        var path = assetBundleDirectoryUri.Length == 0
            ? assetBundleNameUri
            : IOUtility.CombinePathEx(assetBundleDirectoryUri, assetBundleNameUri);
        return RecordAssetBundleDepdence(assetBundleNameUri, LoadAssetBundleFromFile(path), dependencies);
    }

    /// <summary>The record of a bundle that is open.</summary>
    public static AssetBundleRecordInfor? LoadAssetBundleRecordInforFromCache(string assetBundleNameUri)
    {
        var record = s_AllAssetBundleRecordInfors.GetValueOrDefault(assetBundleNameUri);
        if (record is null or { IsAssetBundleEnable: true })
            return record;
        Close(record);
        return null;
    }

    /// <summary>The record of the path if its asset still lives.</summary>
    public static LoadAssetBundleAssetRecord? LoadAssetBundleSubAssetFromCache(string assetUri)
    {
        var record = s_AllLoadedAssetBundleSubAssetRecord.GetValueOrDefault(assetUri);
        if (record is null or { IsRecordEnable: true })
            return record;
        s_AllLoadedAssetBundleSubAssetRecord.Remove(assetUri);
        record.ReleaseLoadAssetRecord();
        return null;
    }

    public static void FullCheckUnReferenceAset() => RemoveAllUnReferenceAssetBundleRecord(false);

    /// <summary>
    /// Closes the bundles that are linked to no other; unless forced, only some minutes after the last time. What was loaded from them
    /// stays in use.
    /// </summary>
    public static void RemoveAllUnReferenceAssetBundleRecord(bool isForceCheck)
    {
        if (s_LastFullCheckTime == 0)
            s_LastFullCheckTime = Clock.RealTime;
        if (!isForceCheck && Clock.RealTime - s_LastFullCheckTime < s_FullCheckTimeInterval)
            return;
        s_LastFullCheckTime = Clock.RealTime;
        s_AllAssetBundleRecordInfors.Values
            .Where(static record => record is not { IsAssetBundleEnable: true, mTotalReferenceCount: > 0 })
            .ToList()
            .ForEach(Close);
    }

    /// <summary>One that is being opened already would need itself, and counts as one that can't be opened.</summary>
    private static List<AssetBundleRecordInfor>? OpenDependencies(string name)
    {
        var records = new List<AssetBundleRecordInfor>();
        s_BeingOpened.Add(name);
        try
        {
            foreach (var needed in GetAssetBundleAllDependencies(name) ?? [])
            {
                if (s_BeingOpened.Contains(needed) || LoadAssetBundleRecordSync(needed) is not { } record)
                {
                    Debug.LogError("加载 的依赖资源" + needed + " 失败");
                    return null;
                }
                records.Add(record);
            }
            return records;
        }
        finally
        {
            s_BeingOpened.Remove(name);
        }
    }

    private static AssetBundleRecordInfor? RecordAssetBundleDepdence(string name, AssetBundle? bundle,
        List<AssetBundleRecordInfor> dependencies)
    {
        if (bundle is null)
        {
            Debug.LogError("RecordAssetBundleDepdence Fail,AssetBundle NOT Exit " + name);
            return null;
        }
        var record = new AssetBundleRecordInfor(name, bundle);
        dependencies.ForEach(record.AddDependenceAssetBudleRecord);
        s_FullCheck.Start();
        return s_AllAssetBundleRecordInfors[name] = record;
    }

    private static void Close(AssetBundleRecordInfor record)
    {
        s_AllAssetBundleRecordInfors.Remove(record.mAssetBundleNameUri);
        record.ReleaseAssetBundleRecordInfor();
    }
}
