/*
 * Shows a popup whose texts, advert icon and confirm action all come from the caller.
 * ShowSubscribePop opens the window and passes everything to SetMessage, which keeps the action
 * and the close flag until OnConfirmClick reads them. The window hides on its close button, on the
 * answer to a subscription, or on a confirm press if the flag says so.
 */
namespace Qel.Brenlo;

/// <summary>Offers tomorrow's gift, or says that it is reserved.</summary>
public class UISubscribePopupPage : UIBasePopWindowTweenEffect
{
    [Element] private Text m_titleTxt = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private Text m_Tips = null!;
    [Element] private Text m_Number = null!;
    [Element] private SceneObject m_AdIcon = null!;

    /// <summary>
    /// When false, a press on confirm runs the action and leaves the window open; the answer to the
    /// subscription then hides it.
    /// </summary>
    private bool isConfimClose;
    private Action? confirmAction;

    /// <summary>Shows it; texts that begin with "@" are keys. With isShowAd its button says that a video will play.</summary>
    public static void ShowSubscribePop(
        string title, string tips, string? number, string confimBtnTxt, bool isShowAd, bool isConfimClose, Action? confirmAction) =>
        UIPageManager.ShowPopWindow<UISubscribePopupPage>()
            ?.SetMessage(title, tips, number, confimBtnTxt, isShowAd, isConfimClose, confirmAction);

    protected override void RegisterButtonEvent()
    {
        m_onCloseButton.ClickedAfterDraw(AdvertHomeLocation.MissionReserveRewarkTipClose, () => HidePopWindow());
        m_onConfirm.Clicked += OnConfirmClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // Neither argument is looked at, so the window hides whatever the answer says.
        Listen<UserSubscribeResponse>(UIEventUsage.ResponseUserSubscribe, (_, _) => HidePopWindow());
        ListenToAllLateOrders(() => HidePopWindow(), RequestPaths.GetUserSubscribeUrl);
    }

    private void SetMessage(
        string title, string tips, string? number, string confimBtnTxt, bool isShowAd, bool isConfimClose, Action? confirmAction)
    {
        this.isConfimClose = isConfimClose;
        this.confirmAction = confirmAction;
        m_titleTxt.Value = UIPageHelpUtility.TextOf(title);
        m_Tips.Value = UIPageHelpUtility.TextOf(tips);
        m_confirmTxt.Value = UIPageHelpUtility.TextOf(confimBtnTxt);
        m_Number.Value = number ?? "";
        m_AdIcon.Active = isShowAd;
    }

    private void OnConfirmClick()
    {
        // The window is told to hide before the action runs, so whatever the action opens comes
        // after that.
        if (isConfimClose)
            HidePopWindow();
        confirmAction?.Invoke();
    }
}
