/*
 * Offers one method without parameters for each shared window, so that a button or a script can
 * open it alone. Most pass keys beginning with "@" or texts looked up by Say, and hand over Done
 * where a window takes a callback, so that a press shows itself as a tip. Result and Prizes gather
 * the arguments that several of the methods have in common. Some windows show the signed-in user's
 * avatar, and the widgets are attached to this component's object and the current page.
 */
using Corvane.Localization;
using Corvane.UI;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;

namespace Game.Samples;

/// <summary>
/// Opens each shared window the way a feature would, with the game's own texts. Pictures come from the server, so somebody has to be
/// signed in: <code>./pilot 'settled; open samples/Prompts UIHomePage; tap FivePrizes; wait 1; shot /tmp/a.png'</code>
/// </summary>
public sealed class PromptSample : Component
{
    /// <summary>
    /// A page must be open when this is read: the exclamation mark only quiets the compiler and
    /// checks nothing.
    /// </summary>
    private static UIBasePage Page => UIPageManager.CurUIBaseChangePage!;

    public void OneButton() => UIPageHelpUtility.PushErrorRetryView(null, false, true, "", "@connectErrorFailed", "@ReTry");

    public void TwoButtons() =>
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", "@Task_NotifyNoPermission", "@Task_Notify_OpenPermission", "@Later",
            Done, null, true);

    /// <summary>
    /// Twelve paragraphs are meant to be more than a window holds at once, which shows how it deals
    /// with long text.
    /// </summary>
    public void LongText() =>
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "@User_conter_Guest_Login", Paragraphs(12), "@MyEarning_Noble_Tips",
            "@CancelWithdraw", Done, null, true);

    public void Heading() =>
        UITipsPopupPage.ShowTipsPop("", Say("@User_conter_Guest_Login"), "@Task_VisitorLoginTip", "@JumpLogin", "@Later", true, Done, Done);

    public void Success() => Result(PromptType.PROMPT_HAVE_TITLE, true, "@Server_WithdrawalSent", PromptButtonStateEnum.OnlySureButton);

    public void Shortfall() =>
        Result(PromptType.PROMPT_HAVE_TITLE, false, "@OnePushcha_BetFail_MoneyNot_Get2", PromptButtonStateEnum.DoubleButton);

    public void PassingText() => Result(PromptType.PROMPT_OnlyText, true, "@CopySuccse", PromptButtonStateEnum.OnlySureButton);

    /// <summary>
    /// The number is joined to the localised text, so the argument is "7" followed directly by what
    /// Say returns.
    /// </summary>
    public void Picture() =>
        UIImageTipsPopupPage.ShowTipsPop("@BuyThis", OauthDataMgr.UserAvatar, "@Sure", "", false, 7 + Say("@Shop_Coin_Day"), Done, null,
            null, 0);

    public void PictureWithVideo() =>
        UIImageTipsPopupPage.ShowTipsPop("", OauthDataMgr.UserAvatar, "@Apply", "@OnePushcha_BetFail_MoneyNot_Invite", true,
            30 + Say("@Shop_Coin_Day"), Done, null, null, 0);

    public void OnePrize() => Prizes(1);

    public void FivePrizes() => Prizes(5);

    public void Help() => UIHelpPopWindow.ShowHelpPopWindow(Paragraphs(12), Say("@Server_Withdrawal"));

    public void TopWinners() => UITopWinnersPopup.ShowTopWinnersPop();

    public void Toast() => UIPageHelpUtility.PushErrorMessage("@connectErrorFailed");

    public void Tip() => UIPageHelpUtility.ShowTipMessage("@CopySuccse");

    public void Loading() => UILoadingMaskPage.ShowMask(1);

    /// <summary>
    /// The widget is fetched or created under this object, and when there is none the call is
    /// skipped. The heading goes through Say first, unlike the keys that other methods pass as they
    /// are.
    /// </summary>
    public void Progress() =>
        UIPageManager.GetOrCreateWidgetInstance<UIProgressChangeWidget>(NameDefine.UIProgressChangeWidgetName,
            PathDefine.UIProgressChangeWidgetPath, Page, Object)
        ?.ShowProgress(Say("@CheckingUpdatesText"), 0.456f, "");

    public void NoData() => UINoDataTipWidget.GetNoDataWidget(Object, Page);

    /// <summary>
    /// The vector is counted back from the screen's size: on a screen of 1920 by 1080 it is (1620,
    /// 1026), so it keeps its distance from that corner at any size.
    /// </summary>
    public void Coins() =>
        UICoinAnimationEffect.CreateUICoinFlayEffectWidget(Object, Page)?.CoinNumberAnimation(1234567,
            Screen.Size - new System.Numerics.Vector2(300, 54), 2);

    private static string Say(string key) => LocalizationManager.GetLocalizationByKey(key);

    /// <summary>
    /// Fills the two places of one localised text with 3 and 2 and repeats it, with an empty line
    /// between the copies; a count of 12 gives twelve equal paragraphs.
    /// </summary>
    private static string Paragraphs(int count) =>
        string.Join("\n\n", Enumerable.Repeat(string.Format(Say("@Server_WithdrawRules"), 3, 2), count));

    private static void Done() => UIPageHelpUtility.ShowTipMessage("@SUCCESS");

    /// <summary>
    /// Looks up every text before passing it on, so callers give the message as a key. The last
    /// argument is the opposite of isSuccess, so among the callers here only Shortfall passes true.
    /// </summary>
    private static void Result(PromptType type, bool isSuccess, string message, PromptButtonStateEnum buttons) =>
        UIPageManager.ShowPopWindow<UIImageGeneratePopupPage>()?.SetMessage(
            type, isSuccess, Say("@collectSuccess"), Say("@Withdraw_History_Failed"), Say(message), Say("@confirm"), Say("@cancel"), 2,
                buttons, Done, null, !isSuccess);

    /// <summary>
    /// Takes the two kinds in turn by the remainder of the index: a count of 5 gives coins, frame,
    /// coins, frame, coins, and a count of 1 only the coins.
    /// </summary>
    private static void Prizes(int count)
    {
        UIShowPrizeInfor[] kinds =
        [
            new("", BusiType.Coin, "1,000,000", "", BusiItemProType.None),
            new(OauthDataMgr.UserAvatar, BusiType.Coin, "7", Say("@freeTxt"), BusiItemProType.AvatarFrame),
        ];
        UIUnLockTipsPopupPage.ShowTipsPop([.. Enumerable.Range(0, count).Select(index => kinds[index % kinds.Length])],
            Say("@titleTxt"), string.Format(Say("@UnlockTime"), "02:30"), Say("@GoUnlock"), Done);
    }
}
