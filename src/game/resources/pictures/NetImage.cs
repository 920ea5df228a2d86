/*
 * Passes each request to a NetPicture, which releases the previous picture, gets the new one and
 * hands its sprite back through the setter given in the constructor; a null sprite clears the
 * image.
 */
namespace Corvane.UI;

/// <summary>An image whose picture comes from an address on the net. Without a picture it draws nothing.</summary>
public class NetImage : Image, INetImage
{
    private readonly NetPicture mPicture;

    public NetImage()
    {
        NeedsSprite = true;
        mPicture = new NetPicture(this, sprite => Sprite = sprite);
    }

    /// <inheritdoc/>
    public string LastUrl => mPicture.LastUrl;

    /// <inheritdoc/>
    public void ReleaseTexture2d() => mPicture.Release();

    /// <inheritdoc/>
    public NetImageDownloadState SetSpriteFromUrl(string? url, Action<bool, Sprite?>? completeCallback = null,
        bool isSetDefaultSprite = false, string defaultSpriteUri = "")
    {
        var state = mPicture.ShowUrl(url, completeCallback, isSetDefaultSprite, defaultSpriteUri);
        // ShowUrl returns Error without calling back, when the address is empty and no default
        // sprite is wished, so the callback is answered here.
        if (state == NetImageDownloadState.Error)
            completeCallback?.Invoke(false, null);
        return state;
    }

    /// <inheritdoc/>
    public void SetSpriteFromSprite(Sprite? spriteInstance, Action<bool, Sprite?>? completeCallback = null) =>
        mPicture.ShowSprite(spriteInstance, completeCallback);

    /// <inheritdoc/>
    public void SetSprteFromResourcesUri(string uri, Action<bool, Sprite?>? completeCallback = null) =>
        mPicture.ShowResource(uri, completeCallback);

    /// <summary>
    /// Makes a download that is still on its way count as outdated, and ends this image's hold on
    /// the texture it shows.
    /// </summary>
    protected override void OnDestroyed() => ReleaseTexture2d();
}
