using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>The picture that a component shows on some graphic: gets it, and gives it back when another one comes.</summary>
internal sealed class NetPicture(Component owner, Action<Sprite?> setSprite)
{
    /// <summary>Kept here, since the graphic may be gone before its picture is given back.</summary>
    private Sprite? mShown;

    public string LastUrl { get; private set; } = "";

    public void Release()
    {
        LastUrl = "";
        RuntimeNetImageMagr.MarkUnReferenceSprite(mShown);
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(owner, mShown);
        Show(null);
    }

    public NetImageDownloadState ShowUrl(string? url, Action<bool, Sprite?>? completeCallback, bool isSetDefaultSprite, string defaultSpriteUri)
    {
        Release();
        if (isSetDefaultSprite)
            ShowResource(defaultSpriteUri, null);
        else if (string.IsNullOrEmpty(url))
            return NetImageDownloadState.Error;
        LastUrl = url ?? "";
        RealtimeImageTempDownloadHelper.DownloadTexturePro_TempCache(url, (isSuccess, callbackUrl, _, result) =>
        {
            // Meanwhile it may be gone, or wait for another picture.
            if (!owner.Alive() || callbackUrl != LastUrl)
                return;
            if (isSuccess || !isSetDefaultSprite)
                Release();
            else
                LastUrl = "";
            if (isSuccess)
                Show(RuntimeNetImageMagr.MarkReferenceSprite(callbackUrl));
            Tell(completeCallback, isSuccess, result as Sprite);
        });
        return NetImageDownloadState.BeginDownload;
    }

    public void ShowResource(string uri, Action<bool, Sprite?>? completeCallback)
    {
        Release();
        ResourcesManagerUtility.LoadAssetSync<Sprite>(uri, owner, (_, sprite) =>
        {
            Show(sprite);
            Tell(completeCallback, sprite is not null, sprite);
        });
    }

    public void ShowSprite(Sprite? sprite, Action<bool, Sprite?>? completeCallback)
    {
        Release();
        Show(sprite);
        completeCallback?.Invoke(sprite is not null, sprite);
    }

    private void Show(Sprite? sprite)
    {
        mShown = sprite;
        setSprite(sprite);
    }

    /// <summary>An error of the caller's must not keep the other pictures of an address from theirs.</summary>
    private void Tell(Action<bool, Sprite?>? completeCallback, bool isSuccess, Sprite? sprite)
    {
        try
        {
            completeCallback?.Invoke(isSuccess, sprite);
        }
        catch (Exception exception)
        {
            ApplicationManager.LogDebugError($" {owner.GetType().Name} SetSpriteFromUrl   url          {exception}");
        }
    }
}
