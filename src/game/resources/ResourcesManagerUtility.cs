using Engine;

namespace Corvane;

/// <summary>The one way by which the app gets its assets.</summary>
public static class ResourcesManagerUtility
{
    /// <summary>The text at the path, empty when there is none.</summary>
    public static string LoadTextAssetAssetSync(string assetUri)
    {
        if (Assets.Load(assetUri) is TextAsset asset)
            return asset.Text;
        Debug.LogError("加载资源" + assetUri + " 失败");
        return "";
    }
}
