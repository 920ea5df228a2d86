using System.Numerics;

namespace Qel.Brenlo;

/// <summary>On the image of a picture advert: shows the picture with the advert's title, and lets go of it when it ends.</summary>
public sealed class AdvertPicture : Component
{
    private static readonly Color S_Waiting = ColorExpand.ColorFromRGB(0x464646);

    private Sprite? mSprite;

    /// <summary>Whether it grows to cover the screen; otherwise it has the picture's own size.</summary>
    [Stored] public bool CoversScreen { get; set; }

    /// <summary>The advert that it shows or waits for.</summary>
    public AdvertResponseModel? Advert { get; private set; }

    /// <summary>Pictures have no words, so that they serve every language: this writes the advert's title over one.</summary>
    public static void ShowTitle(SceneObject picture, AdvertResponseModel advert) =>
        picture.FindBelow("AdvertTitle")!.Get<Text>()!.Value = advert.title ?? "";

    /// <summary>Dark until the picture has come; from then on its button works, if the advert leads anywhere.</summary>
    public void Show(AdvertResponseModel advert)
    {
        Begin(advert);
        RealtimeImageDownloadHelper.DownloadTexturePro(advert.adUrl, (isSuccess, _, _, result) =>
        {
            if (!isSuccess || result is not Sprite sprite)
                return;
            if (this.Alive() && Advert == advert)
                Finish(sprite, advert.clickType != ClickType.None);
            else
                Drop(sprite);
        });
    }

    /// <summary>The same with a picture that is there already, and is this component's from now on.</summary>
    public void Show(AdvertResponseModel advert, Sprite? sprite)
    {
        Begin(advert);
        Finish(sprite, true);
    }

    /// <summary>Opens what the advert leads to.</summary>
    public void Follow()
    {
        if (Advert is { } advert)
            APPFunctionJumpManager.JumpTo(advert.clickType, advert.clickValue);
    }

    protected override void OnActivated() => Screen.Changed += Fit;

    protected override void OnDeactivated() => Screen.Changed -= Fit;

    protected override void OnDestroyed() => Drop(mSprite);

    private static void Drop(Sprite? sprite)
    {
        sprite?.Texture?.Destroy();
        sprite?.Destroy();
    }

    private void Begin(AdvertResponseModel advert)
    {
        Advert = advert;
        ShowTitle(Object, advert);
        Finish(null, false);
    }

    private void Finish(Sprite? sprite, bool isClickable)
    {
        var image = Object.Get<Image>()!;
        Drop(mSprite);
        mSprite = sprite;
        image.Sprite = sprite;
        image.Color = sprite is null ? S_Waiting : Color.White;
        Object.Get<Button>()?.Enabled = isClickable;
        Fit();
    }

    private void Fit()
    {
        if (mSprite is null)
            return;
        var scale = UIPageManager.GetUIViewSize() / mSprite.Size;
        Rect.AnchorMin = Rect.AnchorMax = new Vector2(0.5f);
        Rect.SizeDelta = mSprite.Size * (CoversScreen ? Math.Max(scale.X, scale.Y) : 1);
    }
}
