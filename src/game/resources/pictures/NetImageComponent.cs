/*
 * Lets a NetPicture get and release pictures, and puts each sprite it hands over on a separate
 * graphic. OnCreated settles which graphic that is, unless one is already set. TargetType and the
 * real type of Target must agree, or SetTargetSprite changes nothing.
 */
namespace Corvane.UI;

/// <summary>Shows a picture from an address on the net on the graphic beside it.</summary>
public class NetImageComponent : Component, INetImage
{
    private readonly NetPicture mPicture;

    public NetImageComponent() => mPicture = new NetPicture(this, SetTargetSprite);

    /// <summary>Which kind of graphic <see cref="Target"/> is.</summary>
    public enum NetImageComponentTargetType
    {
        UGUIImage = 0,
        CircleImage = 1,
    }

    /// <summary>The graphic; at first the one beside it.</summary>
    [Stored] public Graphic? Target { get; set; }

    [Stored] public NetImageComponentTargetType TargetType { get; set; }

    public LayoutRect rectTransform => Rect;

    /// <inheritdoc/>
    public string LastUrl => mPicture.LastUrl;

    /// <inheritdoc/>
    public void ReleaseTexture2d() => mPicture.Release();

    /// <inheritdoc/>
    public NetImageDownloadState SetSpriteFromUrl(string? url, Action<bool, Sprite?>? completeCallback = null,
        bool isSetDefaultSprite = false, string defaultSpriteUri = "") =>
        mPicture.ShowUrl(url, completeCallback, isSetDefaultSprite, defaultSpriteUri);

    /// <inheritdoc/>
    public void SetSpriteFromSprite(Sprite? spriteInstance, Action<bool, Sprite?>? completeCallback = null) =>
        mPicture.ShowSprite(spriteInstance, completeCallback);

    /// <inheritdoc/>
    public void SetSprteFromResourcesUri(string uri, Action<bool, Sprite?>? completeCallback = null) =>
        mPicture.ShowResource(uri, completeCallback);

    /// <summary>Shows or hides the graphic.</summary>
    public void SetEnable(bool isEnable)
    {
        // A graphic that is gone, or a type outside the enum, such as 2, leaves the call without
        // effect.
        if (Target.Alive() && Enum.IsDefined(TargetType))
            Target.Enabled = isEnable;
    }

    protected override void OnCreated()
    {
        if (!Target.Alive())
        {
            // The kind that TargetType names comes first, any other graphic only when that is
            // missing. With CircleImage set and just an Image there, Target becomes the Image:
            // SetEnable works on it, but SetTargetSprite passes it by.
            Graphic? wanted = TargetType == NetImageComponentTargetType.CircleImage ? Object.Get<CircleImage>() : Object.Get<Image>();
            Target = wanted ?? Object.Get<Graphic>();
        }
        if (Target is Image image)
            image.NeedsSprite = true;
    }

    protected override void OnDestroyed() => ReleaseTexture2d();

    private void SetTargetSprite(Sprite? sprite)
    {
        // The graphic may be gone before this component. Then neither branch matches, while
        // NetPicture still gives back the sprite it remembers.
        if (TargetType == NetImageComponentTargetType.UGUIImage && Target.OrNull() is Image image)
            image.Sprite = sprite;
        else if (TargetType == NetImageComponentTargetType.CircleImage && Target.OrNull() is CircleImage circle)
            circle.sprite = sprite;
    }
}
