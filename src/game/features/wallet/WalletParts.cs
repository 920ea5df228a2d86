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

    /// <summary>Loads a picture, which then is so wide and as high as its shape asks. Without a stand-in it is hidden until it has come.</summary>
    public static void ShowPicture(this NetImage image, string? url, float width, bool hasStandIn = true)
    {
        image.Object.Active = hasStandIn && !string.IsNullOrEmpty(url);
        if (string.IsNullOrEmpty(url))
        {
            // The row may be used again while the picture of its last entry is still on its way.
            image.ReleaseTexture2d();
            return;
        }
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

    /// <summary>Draws one of several choices as taken or not.</summary>
    public static void ShowChosen(this Component choice, bool isChosen) => choice.ShowSprite(isChosen ? SpritePathDefine.ButtonSelectPath : SpritePathDefine.ButtonUnSelectPath);

    /// <summary>Red for money that went out or did not get through, green for the rest.</summary>
    public static Color ColorOf(bool isLoss) => ColorExpand.ColorFromRGB(isLoss ? 0xFF5D5D : 0x7EFF7E);

    /// <summary>Shows the top bar with the coins, and with the cash where that may be seen.</summary>
    public static UIHeadInforPopup? ShowTopBar() => UIHeadInforPopup.ShowUIHeadInforPopup(
        CommonDataMgr.IsVerify() || UIEntryConfig.DisableCashBalanceSwitch() ? [HeadContentMenuEnum.Gold] : [HeadContentMenuEnum.Money, HeadContentMenuEnum.Gold], static () => true);

    /// <summary>Puts a text on the clipboard and says so.</summary>
    public static void Copy(string? text)
    {
        APPFunctionJumpManager.S_Instance.CopyText(text ?? "");
        WalletTexts.Tell("@CopySuccse");
    }

    /// <summary>The sound of money that has changed hands. It plays on when its page closes.</summary>
    public static void Chime() => AudioController.S_GlobalAudioController.PlayNormalAudioSync(AudioPathDefine.CommonPlaceOrderPath, 1);
}
