namespace Qel.Brenlo;

/// <summary>What the wallet's pages do again and again.</summary>
internal static class WalletParts
{
    /// <summary>The days of a frame that never runs out.</summary>
    private const int S_Permanent = 99999;

    /// <summary>How long a frame lasts.</summary>
    public static string Days(double days) =>
        days == S_Permanent ? Say("@My_Level_Permanent") : QelCommon.JudgeTextIsS(Plain(days) + Say("@Shop_Coin_Day"), (int)days);

    /// <summary>Draws one of several choices as taken or not.</summary>
    public static void ShowChosen(this Component choice, bool isChosen) =>
        choice.ShowSprite(isChosen ? SpritePathDefine.ButtonSelectPath : SpritePathDefine.ButtonUnSelectPath);

    /// <summary>Red for money that went out or did not get through, green for the rest.</summary>
    public static Color ColorOf(bool isLoss) => ColorExpand.ColorFromRGB(isLoss ? 0xFF5D5D : 0x7EFF7E);

    /// <summary>A change of a balance: its arrow, and its amount with sign and colour.</summary>
    public static void ShowChange(Image arrow, Text number, RecordCoin record, string amount)
    {
        var isOut = record.tradeType < 0;
        arrow.ShowSprite(isOut ? "UISprites/Wallet/out" : "UISprites/Wallet/in");
        number.Value = (isOut ? "-" : "+") + amount;
        number.Color = ColorOf(isOut);
    }

    /// <summary>Shows the top bar with the coins, and with the cash where that may be seen.</summary>
    public static UIHeadInforPopup? ShowTopBar()
    {
        var hidesCash = CommonDataMgr.IsVerify() || UIEntryConfig.DisableCashBalanceSwitch();
        List<HeadContentMenuEnum> balances = hidesCash ? [HeadContentMenuEnum.Gold] : [HeadContentMenuEnum.Money, HeadContentMenuEnum.Gold];
        return UIHeadInforPopup.ShowUIHeadInforPopup(balances, static () => true);
    }

    /// <summary>Puts a text on the clipboard and says so.</summary>
    public static void Copy(string? text)
    {
        APPFunctionJumpManager.S_Instance.CopyText(text ?? "");
        Tell("@CopySuccse");
    }

    /// <summary>The sound of money that has changed hands. It plays on when its page closes.</summary>
    public static void Chime() => AudioController.S_GlobalAudioController.PlayNormalAudioSync(AudioPathDefine.CommonPlaceOrderPath, 0.5f);
}
