using System.Numerics;
using Corvane.ResourcesEx;
using Corvane.ResourcesEx.Reference;

namespace Corvane;

/// <summary>Makes things from templates, and takes things away.</summary>
public static partial class ResourcesManagerUtility
{
    /// <summary>
    /// A copy of the template at the path, below the parent. isAutoUnActive changes nothing: the copy is as active as its template.
    /// </summary>
    public static SceneObject? InstantiateAssetSync(string assetUri, SceneObject? parent, bool worldPositionStays = false,
        bool isAutoUnActive = false, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        InstantiateGameObjectFromAssetRecord(LoadAssetRecordSync(assetUri, loadAssetChannel),
            template => Instantiate(template, parent, worldPositionStays));

    /// <summary>The same at a place of the world.</summary>
    public static SceneObject? InstantiateAssetSync(string assetUri, SceneObject? parent, Vector2 localPositon, float rotation,
        bool isAutoUnActive = false, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        InstantiateGameObjectFromAssetRecord(LoadAssetRecordSync(assetUri, loadAssetChannel),
            template => Instantiate(template, localPositon, rotation, parent));

    /// <summary>Calls back with the copy, or with none, in this frame or a later one.</summary>
    public static void InstantiateAssetAsync(string assetUri, Action<SceneObject?>? completeCallback, SceneObject? parent,
        bool worldPositionStays = false, bool isAutoUnActive = false,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetRecordAsync(assetUri, record => completeCallback?.Invoke(InstantiateGameObjectFromAssetRecord(record,
            template => Instantiate(template, parent, worldPositionStays))), loadAssetChannel);

    public static void InstantiateAssetAsync(string assetUri, Action<SceneObject?>? completeCallback, SceneObject? parent,
        Vector2 localPositon, float rotation, bool isAutoUnActive = false,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        LoadAssetRecordAsync(assetUri, record => completeCallback?.Invoke(InstantiateGameObjectFromAssetRecord(record,
            template => Instantiate(template, localPositon, rotation, parent))), loadAssetChannel);

    /// <summary>Copies the record's template by the action. The template stays loaded as long as any copy lives.</summary>
    public static SceneObject? InstantiateGameObjectFromAssetRecord(ILoadAssetRecord? record,
        Func<SceneObject, SceneObject?>? InitialedAction)
    {
        if (record is null)
            return null;
        if (record.GetLoadAsset() is not SceneObject template)
        {
            Debug.LogError("加载预制体资源失败 " + record.mAssetFullUri + " ");
            return null;
        }
        if (InitialedAction?.Invoke(template) is not { } clone)
        {
            Debug.LogError("实例化对象失败 " + record.mAssetFullUri + " ");
            return null;
        }
        ReferenceAssetManager.AddWeakReference(clone, record);
        ReferenceAssetManager.StrongReferenceWithComponent(clone, clone.Rect);
        return clone;
    }

    /// <summary>A copy that is no child of anything.</summary>
    public static T? Instantiate<T>(T? source) where T : EngineObject => Instantiate(source, Vector2.Zero, 0);

    /// <summary>
    /// A copy below the parent. isAutoUnActive switches the source itself off first, so that this copy and all later ones begin hidden.
    /// </summary>
    public static T? Instantiate<T>(T? source, SceneObject? parent, bool worldPositionStays = true,
        bool isAutoUnActive = false) where T : EngineObject =>
        Copy(source, thing => thing.Clone(parent, worldPositionStays), isAutoUnActive);

    /// <summary>A copy at a place of the world.</summary>
    public static T? Instantiate<T>(T? source, Vector2 position, float rotation, SceneObject? parent = null,
        bool isAutoUnActive = false) where T : EngineObject =>
        Copy(source, thing =>
        {
            var clone = thing.Clone(parent);
            (clone.Rect.WorldPosition, clone.Rect.Angle) = (position, rotation);
            return clone;
        }, isAutoUnActive);

    /// <summary>A new object with nothing on it.</summary>
    public static SceneObject Instantiate(string name) => new(name);

    /// <summary>Destroys it at the end of the frame.</summary>
    public static void Destroy(EngineObject? target) => target.OrNull()?.Destroy();

    public static void DestroyImmediate(EngineObject? target) => target.OrNull()?.DestroyNow();

    /// <summary>Keeps it when the scene changes.</summary>
    public static void MarkNotDestroyOnLoad(SceneObject? target)
    {
        if (target.Alive())
            target.IsKept = true;
        else
            Debug.LogError("MarkNotDestroyOnLoad Fail, Parameter is Null");
    }

    public static void UnLoadAsset(EngineObject? asset)
    {
        if (asset.Alive())
            Assets.Unload(asset);
        else
            Debug.LogError("UnLoadAsset Fail!! 参数是null ");
    }

    public static void UnLoadAssetBundle(AssetBundle? assetBundle, bool isUnloadAllLoadedObjects)
    {
        if (!assetBundle.Alive())
        {
            Debug.LogError("UnLoadAsset Fail!! 参数是null ");
            return;
        }
        try
        {
            assetBundle.Unload(isUnloadAllLoadedObjects);
        }
        catch (Exception exception)
        {
            Debug.Log("释放AssetBundle 资源{0} 异常{1}", assetBundle.Name, exception);
            ApplicationManager.Caught?.Invoke(exception);
        }
    }

    /// <summary>Lets go of all that nothing uses: pages hidden for long, then assets.</summary>
    public static void UnloadAllUnusedAssets()
    {
        try
        {
            UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.RealTime);
            LocalResourcesManager.RemoveAllUnReferenceResourcesRecord(true);
            AssetBundleManager.RemoveAllUnReferenceAssetBundleRecord(true);
            Assets.UnloadUnused();
            Debug.LogInfor("主动清理所有没有引用的资源{0}", Clock.UtcNow);
        }
        catch (Exception exception)
        {
            Debug.LogError("主动清理所有没有引用的资源{0}  异常{1}", Clock.UtcNow, exception);
        }
    }

    private static T? Copy<T>(T? source, Func<SceneObject, SceneObject> clone, bool isAutoUnActive) where T : EngineObject
    {
        if (!source.Alive())
        {
            Debug.LogError("Instantiate Fail,参数预制体为null");
            return null;
        }
        if (source is Component component)
            return clone(component.Object).Get<T>();
        if (source is not SceneObject thing)
            return null;
        if (isAutoUnActive)
            thing.Active = false;
        return clone(thing) as T;
    }
}
