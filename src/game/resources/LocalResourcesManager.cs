using Engine;

namespace Corvane.ResourcesEx;

/// <summary>Loads what ships with the app.</summary>
public static class LocalResourcesManager
{
    /// <summary>The record of the asset at the path; none when there is nothing.</summary>
    public static ILoadAssetRecord? ResourcesLoadAssetSync(string assetUri) =>
        Assets.Load(assetUri) is { } asset ? new LoadResourcesAssetRecord(assetUri, asset) : null;

    public static void ResourcesLoadAssetAsync(string assetUri, Action<ILoadAssetRecord?> loadCallback, Action<string, float>? procressCallback = null) =>
        AsyncManager.StartAsyncOperation(Assets.LoadLater(assetUri),
            request => loadCallback(request.Asset is { } asset ? new LoadResourcesAssetRecord(assetUri, asset) : null),
            progress => procressCallback?.Invoke(assetUri, progress));

    /// <summary>Releases what nothing references any more.</summary>
    public static void RemoveAllUnReferenceResourcesRecord(bool isForceCheck) { }
}
