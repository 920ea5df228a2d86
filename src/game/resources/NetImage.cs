using Engine;

namespace Corvane.UI;

/// <summary>A picture that comes from an address on the net.</summary>
public class NetImage : Image
{
    /// <summary>Shows the picture at the address, and perhaps another one until it is there.</summary>
    public void SetSpriteFromUrl(string url, Action<bool, Sprite?>? completeCallback, bool isSetDefaultSprite, string defaultSpriteUri)
    {
        if (isSetDefaultSprite)
            ResourcesManagerUtility.LoadSpriteAssetSync(defaultSpriteUri, this);
        completeCallback?.Invoke(false, null);
    }

    /// <summary>Shows one of the app's own pictures.</summary>
    public void SetSprteFromResourcesUri(string uri, Action<bool, Sprite?>? completeCallback)
    {
        var sprite = ResourcesManagerUtility.LoadSpriteAssetSync(uri, this)?.mLoadAssetInstance;
        completeCallback?.Invoke(sprite is not null, sprite);
    }
}
