using Corvane.ResourcesEx;
using Corvane.ResourcesEx.Reference;

namespace Corvane;

/// <summary>
/// The one way by which the app gets its assets. They are named by their path without extension, and are held by the component that
/// shows them. What can't be had is logged and comes out as nothing.
/// </summary>
public static partial class ResourcesManagerUtility
{
    public static ILoadAssetRecord? LoadAssetRecordSync(string assetUri,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
    {
        switch (loadAssetChannel)
        {
            case LoadAssetChannelUsage.Default or LoadAssetChannelUsage.AssetBundlePriority:
                return AssetBundleManager.AssetBundleLoadAssetSync(assetUri) ?? LocalResourcesManager.ResourcesLoadAssetSync(assetUri);
            case LoadAssetChannelUsage.LocalResourcesPriority:
                return LocalResourcesManager.ResourcesLoadAssetSync(assetUri) ?? AssetBundleManager.AssetBundleLoadAssetSync(assetUri);
            case LoadAssetChannelUsage.LocalResourcesOnly:
                return LocalResourcesManager.ResourcesLoadAssetSync(assetUri);
            case LoadAssetChannelUsage.AssetBundleOnly:
                return AssetBundleManager.AssetBundleLoadAssetSync(assetUri);
            default:
                Debug.LogError("LoadAssetRecordSync 没有处理的加载流程{0}", loadAssetChannel);
                return null;
        }
    }

    /// <summary>Calls back with the record, or with none, in this frame or a later one.</summary>
    public static void LoadAssetRecordAsync(string assetUri, Action<ILoadAssetRecord?>? loadCallback,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
    {
        void Done(ILoadAssetRecord? record) => loadCallback?.Invoke(record);
        void FromBundle(Action<ILoadAssetRecord?> then) => AssetBundleManager.AssetBundleLoadAssetAsync(assetUri, then);
        void FromResources(Action<ILoadAssetRecord?> then) => LocalResourcesManager.ResourcesLoadAssetAsync(assetUri, then);

        void Try(Action<Action<ILoadAssetRecord?>> first, Action<Action<ILoadAssetRecord?>> second) => first(record =>
        {
            if (record is null)
                second(Done);
            else
                Done(record);
        });

        switch (loadAssetChannel)
        {
            case LoadAssetChannelUsage.Default or LoadAssetChannelUsage.AssetBundlePriority: Try(FromBundle, FromResources); break;
            case LoadAssetChannelUsage.LocalResourcesPriority: Try(FromResources, FromBundle); break;
            case LoadAssetChannelUsage.LocalResourcesOnly: FromResources(Done); break;
            case LoadAssetChannelUsage.AssetBundleOnly: FromBundle(Done); break;
            default: Debug.LogError(" LoadAssetRecordAsync 没有处理的加载流程{0}", loadAssetChannel); break;
        }
    }

    /// <summary>Loads an asset for a component. The action puts it there; it gets false when there is nothing at the path.</summary>
    public static LoadAssetResult<T>? LoadAssetSync<T>(string assetUri, Component? targetComponent,
        Action<bool, T?>? ConnectAssetReferenceComponentAtc, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
        where T : EngineObject
    {
        if (GetLoadAssetFromLoadAssetRecord<T>(LoadAssetRecordSync(assetUri, loadAssetChannel)) is { } result)
        {
            result.ReferenceWithComponent(targetComponent, asset => ConnectAssetReferenceComponentAtc?.Invoke(true, asset));
            return result;
        }
        Debug.LogError("加载资源" + assetUri + " 失败");
        ConnectAssetReferenceComponentAtc?.Invoke(false, null);
        return null;
    }

    public static void LoadAssetAsync<T>(string assetUri, Component? targetComponent, Action<bool, T?>? ConnectAssetReferenceComponentAtc,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) where T : EngineObject =>
        LoadAssetRecordAsync(assetUri, record =>
        {
            if (record is null)
                ConnectAssetReferenceComponentAtc?.Invoke(false, null);
            else
                new LoadAssetResult<T>(InstanceOf<T>(record), record).ReferenceWithComponent(targetComponent,
                    asset => ConnectAssetReferenceComponentAtc?.Invoke(true, asset));
        }, loadAssetChannel);

    /// <summary>What the record holds, in this type; none only without a record.</summary>
    public static LoadAssetResult<T>? GetLoadAssetFromLoadAssetRecord<T>(ILoadAssetRecord? record) where T : EngineObject
    {
        if (record is null)
            return null;
        var instance = InstanceOf<T>(record);
        if (instance is null && typeof(T) == typeof(Sprite))
            Debug.LogError("資源加載失敗" + record.mAssetFullUri);
        return new LoadAssetResult<T>(instance, record);
    }

    /// <summary>The sprite that a sprite's template holds.</summary>
    public static Sprite? GetSpriteAssetFromLoadAsset(EngineObject? loadAsset) =>
        (loadAsset as SceneObject).OrNull()?.Get<SpriteHolder>()?.Sprite.OrNull();

    /// <summary>Shows the picture at the path on the image.</summary>
    public static LoadAssetResult<Sprite>? LoadSpriteAssetSync(string assetUri, Image? image,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetSync<Sprite>(assetUri, image, (isSuccess, sprite) =>
        {
            if (!isSuccess || !image.Alive())
                return;
            ReleaseComponentReferenceAsset(image, image.Sprite);
            image.Sprite = sprite;
        }, loadAssetChannel);

    /// <summary>Gives the clip at the path to the source of sound.</summary>
    public static LoadAssetResult<AudioClip>? LoadAuidoClicpAssetSync(string assetUri, AudioSource? audioSource,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetSync<AudioClip>(assetUri, audioSource, (isSuccess, clip) =>
        {
            if (!isSuccess || !audioSource.Alive())
                return;
            ReleaseComponentReferenceAsset(audioSource, audioSource.Clip);
            audioSource.Clip = clip;
        }, loadAssetChannel);

    /// <summary>The text at the path, empty when there is none.</summary>
    public static string LoadTextAssetAssetSync(string assetUri, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetSync<TextAsset>(assetUri, null, null, loadAssetChannel)?.mLoadAssetInstance?.Text ?? "";

    public static Material? LoadMaterialAssetSync(string assetUri,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetSync<Material>(assetUri, null, null, loadAssetChannel)?.mLoadAssetInstance;

    public static Font? LoadFontAssetSync(string assetUri, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetSync<Font>(assetUri, null, null, loadAssetChannel)?.mLoadAssetInstance;

    /// <summary>The component stops holding the asset.</summary>
    public static void ReleaseComponentReferenceAsset(Component? component, EngineObject? asset) =>
        ReferenceAssetManager.ReduceStrongReference(component, asset);

    /// <summary>The object's own components stop holding any asset; those of its children go on.</summary>
    public static void ReduceGameObjectReference(SceneObject? target) => ReferenceAssetManager.RemoveGameObjectReference(target);

    /// <summary>The bytes of a file in the player's folder; none when there is no such file.</summary>
    public static byte[]? GetAppPersistentByteDataSync(string? relativeUrl) =>
        PersistentFile(relativeUrl) is { } file ? File.ReadAllBytes(file) : null;

    /// <summary>The text of a file in the player's folder, empty when there is none to be read.</summary>
    public static string GetAppPersistentDataContentSync(string? relativeUrl)
    {
        try
        {
            return PersistentFile(relativeUrl) is { } file ? File.ReadAllText(file) : "";
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Debug.LogError(exception.Message);
            return "";
        }
    }

    private static T? InstanceOf<T>(ILoadAssetRecord record) where T : EngineObject =>
        (typeof(T) == typeof(Sprite) ? GetSpriteAssetFromLoadAsset(record.GetLoadAsset()) : record.GetLoadAsset()) as T;

    private static string? PersistentFile(string? relativeUrl)
    {
        if (string.IsNullOrEmpty(relativeUrl))
            return null;
        var path = IOUtility.CombinePathEx(Host.DataFolder, relativeUrl);
        return File.Exists(path) ? path : null;
    }
}
