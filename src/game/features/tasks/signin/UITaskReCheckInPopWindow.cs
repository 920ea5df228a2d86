/*
 * Shows what it takes to repair a broken run of sign-ins and starts the repair, either by paying
 * coins or by playing a video. The static opener copies the offer from
 * MissionDataMgr.LoginSignInfo into the window, so a later change to that data does not alter an
 * open window. The buttons only start a request or a video. The outcome arrives as the
 * ResponseMissionCheckIn event, and success closes the window.
 */
namespace Qel.Brenlo;

/// <summary>Offers to make up for missed days, for coins or a video, so that the run goes on.</summary>
public class UITaskReCheckInPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onCloseButton = null!;
    [Element] private Text m_ReCheckInContentTitleText = null!;
    [Element] private Text m_ReCheckInContentText = null!;
    [Element] private Button m_Confirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private Button m_watchAd = null!;

    /// <summary>
    /// Only the value 1 allows the video button; ShowWatchAdView reads it again whenever a rewarded
    /// video has loaded.
    /// </summary>
    private int IsShowWatch;
    private double CostCoin;

    /// <summary>Opens it with the server's offer.</summary>
    public static UITaskReCheckInPopWindow? GetUITaskReCheckInPopWindow()
    {
        // Without sign-in data there is no offer to show, so nothing opens and the caller gets
        // null.
        if (MissionDataMgr.LoginSignInfo is not { } offer)
            return null;
        var window = UIPageManager.ShowPopWindow<UITaskReCheckInPopWindow>();
        window?.ShowReCheckInView(offer.isWatchRepair, offer.repairDays, offer.repairComboDays, offer.repairCostCoin);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        mIsOpenBackCloseBit = false;
        m_onCloseButton.ClickedAfterDraw(AdvertHomeLocation.SignConsecutiveCheckRewarkTipClose, () => HidePopWindow());
        m_Confirm.Clicked += OnConfirmClick;
        m_watchAd.Clicked += OnWatchAdClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<AdvertType>(UIEventUsage.ResponseLoadRewardAdSuccss, (_, _) => ShowWatchAdView());
        // The window goes away before the video plays, so it is no longer there to report how the
        // repair ended.
        Listen<AdvertType>(UIEventUsage.UINotifyBeforePlayRewardAd, (_, _) => HidePopWindow());
        Listen<SignResponseInfo?, HttpErrorResponse?>(UIEventUsage.ResponseMissionCheckIn, OnResponseMissionCheckIn);
        Listen(UIEventUsage.Notify_OneDayPass, _ => UIPageManager.HidePopwindow(this)); // One more day is missed, and costs more.
        ListenToAllLateOrders(() => HidePopWindow(), RequestPaths.UserReSignUrl);
    }

    private void ShowReCheckInView(int isShowWatch, int reCheckInDay, int comboDay, double costCoin)
    {
        // Both fields are set before ShowWatchAdView runs below, because that method decides from
        // IsShowWatch.
        IsShowWatch = isShowWatch;
        CostCoin = costCoin;
        m_ReCheckInContentTitleText.Value = Say("@TaskReCheckInContent", reCheckInDay);
        m_ReCheckInContentText.Value = Say("@TaskReCheckIn2Content", comboDay);
        m_confirmTxt.Value = Plain(costCoin);
        ShowWatchAdView();
    }

    /// <summary>
    /// The button needs both the offer's permission and a video that is ready now. An offer with 1
    /// but no loaded video hides it until the load event calls this again.
    /// </summary>
    private void ShowWatchAdView() => m_watchAd.Object.Active = IsShowWatch == 1 && WatchAdvertDataMgr.S_Instance.CheckCurAdReady();

    private static void OnWatchAdClick() =>
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.TaskReCheckIn, true, WatchAdvertDataMgr.SignRepair);

    private void OnConfirmClick()
    {
        // The price is the one copied when the window opened. If the check fails, no request is
        // sent and the window stays open.
        if (OauthDataMgr.CheckUserCoinEnough(CostCoin))
            MissionMuduleManager.RequestReSign(0);
    }

    /// <summary>A failure is told by the page below, which also hears of it when a video has closed this window.</summary>
    private void OnResponseMissionCheckIn(int messageId, SignResponseInfo? signed, HttpErrorResponse? error)
    {
        if (error is null)
            HidePopWindow();
    }
}
