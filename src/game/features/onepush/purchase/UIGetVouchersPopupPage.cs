/*
 * Asks a question with two answers, whose texts and actions come from the caller, and can add an
 * offer to it. ShowTipsPop opens the window, fills it and, for the draws, requests the voucher
 * packs. The answer comes back as an event to OnResponseGetVoucherPromotion, which shows either
 * the entry for the pack or the one for free orders. The same event also serves a press on the
 * pack's entry, and its flag tells the two cases apart.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Tells how to come by cash and vouchers. Among the draws it also offers the pack of vouchers, or else free orders.</summary>
public class UIGetVouchersPopupPage : UIBasePopWindow
{
    [Element] private Text m_titleTxt = null!;
    [Element] private Text m_promptTxt1 = null!;
    [Element] private Text m_cancelTxt = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Button m_GoBtn = null!;
    [Element] private SceneObject m_BG3 = null!;
    [Element] private Button m_BG4 = null!;

    private Action? mConfirmAction;
    private Action? mCancelAction;

    /// <summary>Offers to invite friends and to do tasks.</summary>
    public static void TellWaysToCash(bool isOnePush) => ShowTipsPop(
        "@WinPopTips", "@OnePushcha_BetFail_MoneyNot_Get2",
        "@OnePushcha_BetFail_MoneyNot_Invite", "@OnePushcha_BetFail_MoneyNot_Task", isOnePush,
        static () => APPFunctionJumpManager.JumpTo(ClickType.Invite),
        static () => APPFunctionJumpManager.JumpTo(ClickType.MissionList), null);

    /// <summary>Its close button only closes, so the last action is never run.</summary>
    public static UIGetVouchersPopupPage? ShowTipsPop(string title, string message, string confirmTxt, string cancelTxt, bool isOnePush,
        Action? confirmAction, Action? cancelAction, Action? closeAction)
    {
        var window = UIPageManager.ShowPopWindow<UIGetVouchersPopupPage>();
        window?.SetMessage(title, message, confirmTxt, cancelTxt, confirmAction, cancelAction);
        // Only this request can bring up an offer, so a window opened from elsewhere starts with
        // the plain question.
        if (isOnePush)
            RequestVoucherPacks(isClick: false);
        return window;
    }

    /// <summary>Asks for the packs of vouchers on offer; after a click the first one is shown.</summary>
    public static void RequestVoucherPacks(bool isClick) =>
        RechargeModuleManager.RequestGetRecharge("1", RechargeType.VoucherPromotion, false, isClick);

    protected override void RegisterButtonEvent()
    {
        m_onCloseButton.Clicked += () => Close(null);
        // The lambdas read the action when pressed, so a reused window runs what the latest
        // SetMessage stored.
        m_onConfirm.Clicked += () => Close(mConfirmAction);
        m_onCancel.Clicked += () => Close(mCancelAction);
        // The window stays open here and closes once the packs have arrived.
        m_GoBtn.Clicked += static () => RequestVoucherPacks(isClick: true);
        m_BG4.Clicked += static () => UIOnePushchaseFreeOrderPopwindow.ShowOnePushchaseFreeOrder(State.mUserFreeData, Record);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<RechargeInfo>, bool>(UIEventUsage.ResponseGetVoucherPromotion, OnResponseGetVoucherPromotion);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Both offers are taken down on leaving; otherwise a reused window would show the last one
        // before a new answer comes, or for good where no request is made.
        m_BG3.Active = m_BG4.Object.Active = false;
    }

    private void SetMessage(string title, string message, string confirmTxt, string cancelTxt, Action? confirmAction, Action? cancelAction)
    {
        m_titleTxt.Value = UIPageHelpUtility.TitleOf(title);
        m_promptTxt1.Value = UIPageHelpUtility.TextOf(message);
        m_confirmTxt.Value = UIPageHelpUtility.TextOf(confirmTxt);
        m_cancelTxt.Value = UIPageHelpUtility.TextOf(cancelTxt);
        mConfirmAction = confirmAction;
        mCancelAction = cancelAction;
    }

    private void Close(Action? then)
    {
        // The window is hidden before the action runs, so whatever the action opens comes after
        // it. A null action just closes.
        UIPageManager.HidePopwindow(this);
        then?.Invoke();
    }

    private void OnResponseGetVoucherPromotion(int messageId, List<RechargeInfo> packs, bool isClick)
    {
        if (isClick)
        {
            // With an empty list the window closes all the same and nothing follows.
            Close(packs is [var pack, ..] ? () => UIOnePushchasePromotionPopwindow.ShowPromotionView(pack) : null);
            return;
        }
        // Packs go first; free orders are offered only without packs, on the draws' own page, and
        // with at least one left. With 3 for videos of which 2 are taken, and 1 for coins that is
        // taken, 3 - 2 + 1 - 1 = 1 still shows the entry.
        var free = State.mUserFreeData;
        m_BG3.Active = packs.Count > 0;
        m_BG4.Object.Active = packs.Count == 0 && UIPageManager.IsCurPageMatch(NameDefine.UIOnePushchasePageName)
            && free.advertFreeCount - free.advertGetCount + free.coinFreeCount - free.coinGetCount >= 1;
    }
}
