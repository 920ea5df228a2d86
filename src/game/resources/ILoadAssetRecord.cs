namespace Corvane.ResourcesEx;

/// <summary>One loaded asset, and how long it stays when nothing shows it any more.</summary>
public interface ILoadAssetRecord
{
    /// <summary>The path under which it was loaded; empty after release.</summary>
    string mAssetFullUri { get; }

    /// <summary>Whether the asset is still there.</summary>
    bool IsRecordEnable { get; }

    /// <summary>Seconds that it stays after the last reference has gone.</summary>
    float mMaxAliveAfterNoReference { get; }

    LoadAssetSourceUsage mLoadAssetSourceUsage { get; }

    ReferenceAssetStateUsage mReferenceAssetStateUsage { get; }

    EngineObject? GetLoadAsset();

    /// <summary>The asset's id, -1 when there is none.</summary>
    int GetLoadAssetInstanceID();

    /// <summary>Drops the asset.</summary>
    void ReleaseLoadAssetRecord();

    /// <summary>The last reference has gone: the countdown begins.</summary>
    void MarkNoReferenceAssetRecord(bool isForceMark);

    /// <summary>It is in use again: the countdown ends.</summary>
    void MarkReferenceAssetRecord();
}

/// <summary>Where a loaded asset came from.</summary>
public enum LoadAssetSourceUsage
{
    None = 0,
    ResourcesAsset = 1,
    AssetBundleAsset = 2,
}

public enum ReferenceAssetStateUsage
{
    None = 0,
    BeingReferenceed = 1,
    NoReference = 2,
    Releasing = 3,
}
