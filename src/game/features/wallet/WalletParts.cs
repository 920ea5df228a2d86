using Corvane;
using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>What the wallet's pages do with their buttons and pictures again and again.</summary>
internal static class WalletParts
{
    /// <summary>Has a button act after the server's advert draw of its place.</summary>
    public static void ClickedAfterDraw(this Button button, AdvertHomeLocation place, Action action) =>
        button.Clicked += () => WatchAdvertModuleManager.RequestGetAdvertDraw(place, action, 0);

    /// <summary>Has a window's button send an order, but not any more while the window folds away behind the first one.</summary>
    public static void ClickedWhileOpen(this Button button, UIBasePopWindowTweenEffect window, Action action) => button.Clicked += () =>
    {
        if (window.mEffectState != UIBasePopWindowTweenEffect.PopWindowEffectState.HideEffect)
            action();
    };

    /// <summary>Loads a picture, which then is so wide and as high as its shape asks. Without a stand-in it is hidden until it has come.</summary>
    public static void ShowPicture(this NetImage image, string? url, float width, bool hasStandIn = true)
    {
        image.Object.Active = hasStandIn && !string.IsNullOrEmpty(url);
        if (string.IsNullOrEmpty(url))
            return;
        image.SetSpriteFromUrl(url, (isLoaded, sprite) =>
        {
            if (!isLoaded || sprite is not { Size.X: > 0 } || !image.Alive())
                return;
            image.Rect.SetSizeDataXY(width, width * sprite.Size.Y / sprite.Size.X);
            image.Object.Active = true;
        }, hasStandIn, SpritePathDefine.DefaultNetDownloadSpritePath);
    }

    /// <summary>Gives a button or a picture another sprite.</summary>
    public static void ShowSprite(this Component target, string path) => ResourcesManagerUtility.LoadSpriteAssetSync(path, target.Object.Get<Image>());

    /// <summary>The sound of money that has changed hands. It plays on when its page closes.</summary>
    public static void Chime() => AudioController.S_GlobalAudioController.PlayNormalAudioSync(AudioPathDefine.CommonPlaceOrderPath, 1);
}
