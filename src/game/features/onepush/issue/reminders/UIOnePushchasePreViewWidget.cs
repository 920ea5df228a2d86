using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>
/// Before the sale: how many wait for it, and the player's own reminder.
/// Its static members say for all which issue a reminder is about.
/// </summary>
public class UIOnePushchasePreViewWidget : UIOnePushchasePart
{
    [Element] private Text m_RemianPlayerText = null!;
    [Element] private Button m_RemainBg = null!;
    [Element] private Text m_ReminderText = null!;
    [Element] private SceneObject m_RemainContent = null!;

    /// <summary>What a button that switches the reminder says.</summary>
    public static string RemindLabel => Say(GetIsOpenRemind() ? "@OnePushcha_CancelRemain" : "@OnePushcha_OpenRemain");

    public static UIOnePushchasePreViewWidget? GetRemaindView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchasePreViewWidget>(page, parent);

    /// <summary>Whether a reminder is about the issue on the screen, and not about the next.</summary>
    public static bool IsOperateCurIssuse() =>
        Record is not { } record || record.status != LotyIssueStatus.Normal && Until(record.bookEndTime) > TimeSpan.Zero;

    /// <summary>The id of the issue on the screen, or of the next.</summary>
    public static int GetOperateIssuseId(bool isShowCurBook) => isShowCurBook ? State.mCurIssuseId : Record?.currentIssueId ?? 0;

    /// <summary>Whether the player is reminded of the issue that a reminder is about now.</summary>
    public static bool GetIsOpenRemind() =>
        Record is { } record && (IsOperateCurIssuse() || record.currentIssueId == 0 ? record.booked : record.CurrentBooked) > 0;

    /// <summary>Switches the reminder.</summary>
    public static void OnRemainClick() => OnePushChaseRemainOperate(GetIsOpenRemind());

    public void ShowRemaind()
    {
        ShowPage();
        m_RemianPlayerText.Value = Say("@OnePushcha_AlradyRemainTip", Record?.bookNum ?? 0);
        m_ReminderText.Value = RemindLabel;
    }

    protected override void RegisterButtonEvent() => m_RemainBg.Clicked += OnRemainClick;

    protected override void RegistEventMessage()
    {
        Listen<bool, bool, int>(UIEventUsage.ResponseOnePushRemain, OnResponseOnePushRemain);
        Listen(UIEventUsage.UINotifyOnepushBookChange, _ => ShowRemaind());
        Listen<bool>(UIEventUsage.UINotifyRemindStateChange, (_, _) => TryUpdateRemindState());
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ShowButton(true);
    }

    private static void OnePushChaseRemainOperate(bool isAlreadyOpenRemind)
    {
        if (isAlreadyOpenRemind)
            UITipsPopupPage.ShowTipsPop("", "", "@OnePushcha_CloseRemindTip", "@OnePushcha_CancelRemain", "@OnePushcha_ContinueRemindTip",
                true, CancelRemind, static () => { });
        else if (APPFunctionJumpManager.S_Instance.CheckIsOpenNotifucation())
            UIOnePushchaseOpenRemindPopwindow.ShowRemindView();
        else
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(
                true, "", "@Task_NotifyNoPermission", "@Task_Notify_OpenPermission", "@cancel",
                APPFunctionJumpManager.S_Instance.DoOpenNotifucation, null, true);
    }

    private static void CancelRemind()
    {
        var isCur = IsOperateCurIssuse();
        TreasureSocketClient.Instance.RequestTreasureBook(1, GetOperateIssuseId(isCur), false, isCur);
    }

    private void OnResponseOnePushRemain(int messageId, bool isSuccess, bool isOpen, int issueId)
    {
        if (issueId != State.mCurIssuseId)
            return;
        if (isSuccess)
            ShowRemaind();
        else
            Tell("@SystemBusy");
    }

    private void TryUpdateRemindState()
    {
        var hasRecord = Record is not null;
        if (m_RemainContent.Active != hasRecord)
        {
            ShowButton(hasRecord);
            NotifyHeightChange();
        }
        if (hasRecord)
            m_ReminderText.Value = RemindLabel;
    }

    private void ShowButton(bool isShown)
    {
        m_RemainContent.Active = isShown;
        Height = isShown ? 145 : 77;
    }
}
