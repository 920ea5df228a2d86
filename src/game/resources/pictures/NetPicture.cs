using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>The picture that a component shows on some graphic: gets it, and gives it back when another one comes.</summary>
internal sealed class NetPicture(Component owner, Action<Sprite?> setSprite)
{
    /// <summary>Seconds until a picture that has not come is asked for again; they double with each time.</summary>
    private const float FirstPause = 4, LongestPause = 60;

    /// <summary>Goes up whenever something else is to be shown. What was asked for before then is not wanted any more.</summary>
    private int mTurn;

    /// <summary>Kept here, since the graphic may be gone before its picture is given back.</summary>
    private Sprite? mShown;

    public string LastUrl { get; private set; } = "";

    public void Release()
    {
        mTurn++;
        LastUrl = "";
        RuntimeNetImageMagr.MarkUnReferenceSprite(mShown);
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(owner, mShown);
        Show(null);
    }

    public NetImageDownloadState ShowUrl(string? url, Action<bool, Sprite?>? completeCallback, bool isSetDefaultSprite,
        string defaultSpriteUri)
    {
        Release();
        if (isSetDefaultSprite)
            ShowResource(defaultSpriteUri, null);
        else if (string.IsNullOrEmpty(url))
            return NetImageDownloadState.Error;
        LastUrl = url ?? "";
        Fetch(url, FirstPause, isSuccess =>
        {
            LastUrl = "";
            Sprite? sprite = null;
            if (isSuccess)
            {
                Release();
                sprite = RuntimeNetImageMagr.MarkReferenceSprite(url!);
                Show(sprite);
            }
            Tell(completeCallback, isSuccess, sprite);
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

    /// <summary>The action hears whether the picture has come. If not, it hears once more as soon as it has.</summary>
    private void Fetch(string? url, float pause, Action<bool> ended)
    {
        var turn = mTurn;
        RealtimeImageTempDownloadHelper.DownloadTexturePro_TempCache(url, (isSuccess, _, _, _) =>
        {
            // Meanwhile it may be gone, or wait for another picture.
            if (!owner.Alive() || turn != mTurn)
                return;
            if (isSuccess || pause == FirstPause)
                ended(isSuccess);
            if (!isSuccess && turn == mTurn && !string.IsNullOrEmpty(url))
                FetchLater(url, pause, ended);
        });
    }

    /// <summary>A picture that is out of sight has time until it can be seen.</summary>
    private void FetchLater(string url, float pause, Action<bool> ended)
    {
        var turn = mTurn;
        AsyncManager.DelayDoActionAuto(pause, () =>
        {
            if (!owner.Alive() || turn != mTurn)
                return;
            if (owner.Object.ActiveInScene)
                Fetch(url, Math.Min(pause * 2, LongestPause), ended);
            else
                FetchLater(url, pause, ended);
        });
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
            ApplicationManager.LogCaught(exception, $" {owner.GetType().Name} SetSpriteFromUrl   url          {exception}");
        }
    }
}
