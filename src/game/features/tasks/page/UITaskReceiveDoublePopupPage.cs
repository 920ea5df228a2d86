/*
 * Shows the prizes of a task or a chest, with at most one further offer above the confirm button:
 * a video that multiplies them, or an advert. ShowDoubleReceiveTaskView opens the window,
 * ShowMultiplePrizeView stores prizes and actions, and ShowOffer, which reads those prizes, picks
 * the layout. UpdateContentSize records the layout and sets the controls that depend on it. The
 * close, confirm and advert buttons end in OnCancelClick, which runs the caller's action and sends
 * the coins flying. The video and share buttons have their own ways out.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>The reward of a task or a chest, with the offer to multiply it by a video, or else an advert.</summary>
public class UITaskReceiveDoublePopupPage : UIBasePopWindowTweenEffect
{
    private const float S_FlayDelay = -0.2f;
    private static readonly Color S_QuietColor = ColorExpand.ColorFromRGB(0xC6B0FF);

    [Element] private LayoutRect m_Content = null!;
    [Element] private LayoutRect m_ButtonLayout = null!;
    [Element] private SceneObject m_PrizeContainer = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_AdButton = null!;
    [Element] private Text m_AdContentText = null!;
    [Element] private Button m_watchAd = null!;
    [Element] private Text m_watchAdxt = null!;
    [Element] private Button m_Confirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element("confirmTxt")] private Outline mTextOutLine = null!;
    [Element] private SceneObject m_ConfirmImg = null!;
    [Element] private SceneObject m_Line = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private LayoutRect m_CoinRect = null!;
    [Element] private LayoutRect m_MoneyRect = null!;

    private List<UIShowPrizeInfor> mPrizeInfors = [];
    private ShowMenuButtonEnum mShowMenuButtonEnum;
    /// <summary>
    /// Set together with the value below by ShowBannerAd, and read when the advert's button is
    /// pressed, which shows only in the layout that ShowBannerAd chooses.
    /// </summary>
    private ClickType mAdClickType;
    private string mAdClickValue = "";
    private AdvertHomeLocation mAdvertHomeLocation;
    private Action? mCompleteCallback;
    /// <summary>
    /// When null, the video for tasks plays instead.
    /// </summary>
    private Action? mWatchAdCallback;

    /// <summary>What stands above the button that confirms.</summary>
    private enum ShowMenuButtonEnum
    {
        OnlyComfirm = 0,
        Comfirm_Double = 1,
        Comfirm_Ad = 2,
    }

    /// <summary>
    /// Shows prizes; with isDouble 1 a video can multiply them by the rate.
    /// The second action plays that video in place of the one for tasks.
    /// Prizes that were just doubled count up. Without prizes nothing shows.
    /// </summary>
    public static UITaskReceiveDoublePopupPage? ShowDoubleReceiveTaskView(
        string taskID, int isDouble, List<UIShowPrizeInfor>? prizeInfors, double rate,
        Action? completeCallback, Action? watchAdCallback, bool isBelongPage, AdvertHomeLocation advertHomeLocation, bool isDoublePrize)
    {
        // Returns before anything is touched, so a call without prizes leaves DoubleTaskID as it
        // was.
        if (prizeInfors is not { Count: > 0 })
            return null;
        // Kept outside the window because the call that plays the video for tasks, in
        // OnWatchAdClick, does not name the task.
        TreasureBoxModuleManager.DoubleTaskID = taskID;
        var window = UIPageManager.ShowPopWindow<UITaskReceiveDoublePopupPage>(
            NameDefine.UITaskReceiveDoublePopupPageName, PathDefine.UITaskReceiveDoublePopupPagePath, isBelongPage);
        window?.ShowMultiplePrizeView(prizeInfors, completeCallback, watchAdCallback, advertHomeLocation, isDoublePrize);
        // Has to follow the line above, as it looks through the stored prizes. Any isDouble other
        // than 1 means no offer.
        window?.ShowOffer(isDouble == 1, rate);
        Orders.TellBy(window);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        // Of the two places the first is for tasks and the second for chests; CloseAfterDraw picks
        // one.
        m_onCloseButton.Clicked += () => CloseAfterDraw(AdvertHomeLocation.MissionTipClose, AdvertHomeLocation.TreasureBoxRewardTipClose);
        m_Confirm.Clicked += () => CloseAfterDraw(AdvertHomeLocation.MissionTipConfirm, AdvertHomeLocation.TreasureBoxRewardTipConfirm);
        m_watchAd.Clicked += OnWatchAdClick;
        m_AdButton.Clicked += OnAdButtonClick;
        m_ShareBtn.Clicked += OnShareClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, OnResponseGetAdvertConfigure);
        ListenToLateOrders(OnCancelClick, RequestPaths.MissionReceive_DoubleUrl);
    }

    private void OnResponseGetAdvertConfigure(
        int messageId, AdvertLocation location, ResponseModelOfListOfAdvertResponseModel? reply, HttpErrorResponse? error)
    {
        // An advert may arrive after the window has opened. It takes the free place only while
        // confirm stands alone, so it replaces neither an offered video nor an advert that already
        // shows.
        if (location == AdvertLocation.UITaskMainPage && mShowMenuButtonEnum == ShowMenuButtonEnum.OnlyComfirm)
            ShowBannerAd();
    }

    private void ShowMultiplePrizeView(
        List<UIShowPrizeInfor> prizeInfors, Action? completeCallback, Action? watchAdCallback,
        AdvertHomeLocation advertHomeLocation, bool isDoublePrize)
    {
        // A copy, because OnCancelClick reads the prizes again at the end and the caller may have
        // changed his list by then.
        mPrizeInfors = [.. prizeInfors];
        mCompleteCallback = completeCallback;
        mWatchAdCallback = watchAdCallback;
        mAdvertHomeLocation = advertHomeLocation;
        UIMultiplePrizeItem.ShowAll(m_PrizeContainer, mPrizeInfors, isDoublePrize);
        mAudioController.PlayNormalAudioSync(TaskSounds.Reward, TaskSounds.Volume, true);
    }

    private void ShowOffer(bool isDouble, double rate)
    {
        // Of several prizes the video multiplies the coins alone.
        var isCoins = mPrizeInfors.Exists(static prize => prize.mType == BusiType.Coin);
        var doubled = Say(isCoins ? "@TaskDoubleCoins" : "@TaskDoubleWatchAD");
        // The invariant culture writes a rate of 1.5 with a point in every language; a rate of 2
        // gives the text followed by "x 2".
        m_watchAdxt.Value = string.Format(CultureInfo.InvariantCulture, "{0} x {1}", doubled, rate);
        // A video that is not ready is not offered, and confirm then stands alone.
        var isOffered = isDouble && WatchAdvertDataMgr.S_Instance.CheckCurAdReady();
        UpdateContentSize(isOffered ? ShowMenuButtonEnum.Comfirm_Double : ShowMenuButtonEnum.OnlyComfirm);
        // Runs after the layout is set, since ShowBannerAd may replace it with its own. If no
        // advert is at hand one is requested, and OnResponseGetAdvertConfigure tries again when
        // the answer comes.
        if (!isDouble && !ShowBannerAd())
            WatchAdvertModuleManager.RequestGetAdvert_Video(AdvertLocation.UITaskMainPage, false);
    }

    /// <summary>Shows the advert of the task page; false when there is none.</summary>
    private bool ShowBannerAd()
    {
        // Leaves the layout alone when there is no advert, so the caller's choice stands.
        if (AdvertDataMgr.S_Instance.GetLocaltion_PositionAd_NotAnyWhere(AdvertLocation.UITaskMainPage) is not { } advert)
            return false;
        m_AdContentText.Value = advert.title ?? "";
        mAdClickType = advert.clickType;
        mAdClickValue = advert.clickValue ?? "";
        UpdateContentSize(ShowMenuButtonEnum.Comfirm_Ad);
        return true;
    }

    /// <summary>Below another button, the one that confirms is only a quiet line of text.</summary>
    private void UpdateContentSize(ShowMenuButtonEnum buttons)
    {
        // Remembered for OnResponseGetAdvertConfigure, which has to know whether the place above
        // confirm is free.
        mShowMenuButtonEnum = buttons;
        var isAlone = buttons == ShowMenuButtonEnum.OnlyComfirm;
        m_watchAd.Object.Active = buttons == ShowMenuButtonEnum.Comfirm_Double;
        m_AdButton.Object.Active = buttons == ShowMenuButtonEnum.Comfirm_Ad;
        m_ConfirmImg.Active = isAlone;
        mTextOutLine.Enabled = isAlone;
        m_Line.Active = !isAlone;
        m_confirmTxt.Color = isAlone ? ColorDefine.SWhiteColor : S_QuietColor;
        m_confirmTxt.FontSize = isAlone ? 28 : 24;
        // A second button takes 70 more: 110 becomes 180 here and 450 becomes 520 below. Both have
        // to grow alike, so that the part above the buttons keeps its 340.
        m_ButtonLayout.SetSizeDataY(isAlone ? 110 : 180);
        m_Content.SetSizeDataY(isAlone ? 450 : 520);
    }

    /// <summary>The server may want a video to play first: each button is one place for tasks and another for chests.</summary>
    private void CloseAfterDraw(AdvertHomeLocation ofTask, AdvertHomeLocation ofChest)
    {
        // Only windows opened for one of these two places go through the gate; others close at
        // once. A window opened with MissionTipClose draws for MissionTipConfirm when confirm is
        // pressed, and one opened with TreasureBoxRewardTipClose draws for
        // TreasureBoxRewardTipConfirm.
        if (mAdvertHomeLocation is AdvertHomeLocation.MissionTipClose or AdvertHomeLocation.TreasureBoxRewardTipClose)
            AdvertGate.AfterDraw(mAdvertHomeLocation == AdvertHomeLocation.MissionTipClose ? ofTask : ofChest, OnCancelClick);
        else
            OnCancelClick();
    }

    private void OnCancelClick()
    {
        // A second press must not run the action again.
        if (!IsOpen)
            return;
        CountAsRead();
        // Runs while the window is still open, before the coins fly.
        mCompleteCallback?.Invoke();
        // Both positions are taken before the window hides, as the flights start from where the
        // prizes stood in it.
        var coins = Camera.Main!.ToScreen(m_CoinRect.WorldPosition);
        var money = Camera.Main.ToScreen(m_MoneyRect.WorldPosition);
        HidePopWindow();
        // One flight for each prize of coins or dollars, whatever its amount; other kinds have
        // none. Coins, dollars and experience together give two flights.
        foreach (var prize in mPrizeInfors)
            if (prize.mType == BusiType.Coin)
                UIHeadInforPopup.ShowCoinFlayEffect(1, coins, S_FlayDelay);
            else if (prize.mType == BusiType.Dollar)
                UIHeadInforPopup.ShowMoneyFlayEffect(1, money, S_FlayDelay);
    }

    private void OnWatchAdClick()
    {
        CountAsRead();
        // Without an action of the caller the window stays open while the video is asked for. With
        // one it hides first, and IsOpen keeps a second press from starting it twice. The action
        // for completion is run in neither case.
        if (mWatchAdCallback is null)
            APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.TaskDouble, true, WatchAdvertDataMgr.MissionDouble);
        else if (IsOpen)
        {
            HidePopWindow();
            mWatchAdCallback();
        }
    }

    private void OnAdButtonClick()
    {
        // First, as the jump may take the window away with its page.
        OnCancelClick();
        // The type and value are those that ShowBannerAd stored from the advert on show.
        APPFunctionJumpManager.JumpTo(mAdClickType, mAdClickValue);
    }

    private void OnShareClick()
    {
        AccountModuleManager.ShareInvitation();
        // Hides directly and not through OnCancelClick, so neither the action for completion nor
        // the flights run.
        HidePopWindow();
    }
}
