/*
 * Keeps the purchase bar in one of three states: buy, wait for a video to load, or watch one to
 * end the pause. ShowHideUnlockView picks the state from the end of the pause, and ShowOnly puts
 * up the one button that belongs to it and refits the height. While a pause runs, the countdown's
 * ticks go to SendTreasureUnLockTimeEnd, which returns the bar to buying at zero. A press on the
 * buy button goes through OnPayButtonClick, which picks the way to pay or the reason why not.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>
/// The bar that buys a unit, with a free order, vouchers or cash.
/// While the player must pause, it counts down and offers a video instead.
/// </summary>
public class UIOnePushchase_BetWidget : UIOnePushchasePart
{
    /// <summary>The units that one press buys.</summary>
    private const int mCurBetAmount = 1;

    /// <summary>
    /// Goes with each purchase request, also by way of the voucher window.
    /// </summary>
    private const float mTimeout = 5;

    [Element] private SceneObject m_FirstTipContent = null!;
    [Element] private Button m_CloseButton = null!;
    [Element] private Text m_CountDownTimeText = null!;
    [Element] private Button m_PlayButton = null!;
    [Element] private Text m_PlayButtonText = null!;
    [Element] private Button m_UnLockButton = null!;
    [Element] private Button m_WatchAdButton = null!;
    [Element] private Text m_UnLockText = null!;

    private readonly Countdown mFreeze = new();

    /// <summary>Whether the player holds a free order that this product takes.</summary>
    private static bool IsFree =>
        Record is { } record && record.AdvertFreeCount + record.CoinFreeCount >= 1 && State.mUserFreeData.freeCount >= mCurBetAmount;

    public static UIOnePushchase_BetWidget? GetBetView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchase_BetWidget>(page, parent);

    /// <summary>Lets the player buy, or has him wait until this time.</summary>
    public void ShowHideUnlockView(long frozenTime)
    {
        // A time that is past, and so also the 0 that other methods pass, gives less than 1 and
        // unlocks the bar. A time 30 seconds ahead starts a countdown of 30.
        var seconds = frozenTime - DateTime_Ex.UtcNowToTimestamp_Second();
        if (seconds < 1)
        {
            mFreeze.Stop();
            ShowOnly(m_PlayButton);
            return;
        }
        mFreeze.Start(seconds, SendTreasureUnLockTimeEnd);
        // Fills in the time before the button is shown, without relying on the first tick.
        SendTreasureUnLockTimeEnd(TimeSpan.FromSeconds(seconds));
        OnUnLockClick();
    }

    protected override void RegisterButtonEvent()
    {
        m_PlayButton.Clicked += OnPayButtonClick;
        m_CloseButton.Clicked += OnCloseButtonClick;
        m_UnLockButton.Clicked += OnUnLockClick;
        m_WatchAdButton.Clicked += static () => APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.TreasureUnLock, true, 0);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // The tip shows by default until the player closes it once.
        m_FirstTipContent.Active = PlayerPrefsManager.Getbool(PlayerPrefsKeyDefine.OnePushchaseShowBetTipKey, true);
        ShowBetButtonView();
    }

    protected override void RegistEventMessage()
    {
        // A new issue or a claimed free order can change whether the next purchase is free, so the
        // label is made anew.
        Listen<bool>(UIEventUsage.ResponseGetOnePushIssuse, (_, _) => ShowBetButtonView());
        Listen<bool>(UIEventUsage.ResponseBuyFree, (_, _) => ShowBetButtonView());
        Listen(UIEventUsage.ResponseOnePushRelieveFrozen, _ =>
        {
            UIPushchaseGetFreeOrderTextPopWindow.ShowGenerateTextTip(true, "@SUCCESS", default, false);
            ShowHideUnlockView(0);
        });
        Listen<AdvertType>(UIEventUsage.UINotifyLoadReweardAdSuccee, (_, _) =>
        {
            // A video that loads during the pause turns the waiting button into the watch button.
            // Without the test it would also replace the buy button of a player who need not
            // pause.
            if (m_UnLockButton.Object.Active)
                OnUnLockClick();
        });
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Stops the ticks, which would otherwise go on changing a hidden bar.
        mFreeze.Stop();
    }

    /// <summary>
    /// The order of the checks matters: a free order goes first and needs neither money nor the
    /// limits below; then come too little money, the limits, the question about vouchers, and last
    /// a plain cash purchase.
    /// </summary>
    private static void OnPayButtonClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_QuickBetPay);
        if (Record is not { } record)
            return;
        var total = record.unitPrice * mCurBetAmount;
        // Only the first voucher entry counts, and its worth is added to the cash. The sum is
        // rounded to cents before the test, as 0.1 + 0.7 - 0.8 in doubles comes out just below 0
        // and would turn away a player who has exactly enough.
        var voucher = OauthDataMgr.UserVouchers.FirstOrDefault();
        // The price sent is 0, and the full price goes in the last argument instead.
        if (IsFree)
            TreasureSocketClient.Instance.RequestTreassureBetAmount(mCurBetAmount, 0, mTimeout, false, 0, 0, 0, mCurBetAmount, total);
        else if (Math.Round(OauthDataMgr.UserMoney + (voucher?.ExchangeCash ?? 0) - total, 2) < 0)
            UIOnePushchasePage.OnHeadMoneyClickCallback();
        else if (Obstacle(record) is { } obstacle)
            UIOnePushBetFailPopwindow.ShowBetFailView(obstacle);
        else if (voucher is { Quantity: >= 1 })
            UIOnePushDiscountCouponPopwindow.ShowDiscountCouponView(voucher, mCurBetAmount, total, mTimeout);
        else
            TreasureSocketClient.Instance.RequestTreassureBetAmount(mCurBetAmount, total, mTimeout, false, 0, 0, 0, 0, 0);
    }

    /// <summary>
    /// Gives the first limit that the purchase would break, or null if none. With a limit of 5 for
    /// each player, 4 bought pass since 4 + 1 is not above 5, while 5 bought give MaxBetCountPer.
    /// </summary>
    private static OnePushchaseBetFailState? Obstacle(TreasureDetailResponse record) =>
        record.singleLimit < mCurBetAmount ? OnePushchaseBetFailState.MaxBetAmount
        : record.buyNum + mCurBetAmount > record.userLimit ? OnePushchaseBetFailState.MaxBetCountPer
        : mCurBetAmount > record.leftUnit ? OnePushchaseBetFailState.NoEnoughtTimes
        : null;

    /// <summary>
    /// Without a loaded product the price reads as 0.
    /// </summary>
    private void ShowBetButtonView() =>
        m_PlayButtonText.Value = IsFree
            ? QelCommon.JudgeTextIsS(Say("@FreeOrder", mCurBetAmount), mCurBetAmount)
            : Price((Record?.unitPrice ?? 0) * mCurBetAmount);

    private void OnCloseButtonClick()
    {
        m_FirstTipContent.Active = false;
        // Kept in the preferences, so the tip stays away on later visits too.
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.OnePushchaseShowBetTipKey, false);
        FitHeight();
    }

    /// <summary>
    /// Asks again at each call whether a video is ready, so it serves both the start of a pause and
    /// the moment when a video has loaded.
    /// </summary>
    private void OnUnLockClick() => ShowOnly(WatchAdvertDataMgr.S_Instance.CheckCurAdReady() ? m_WatchAdButton : m_UnLockButton);

    private void SendTreasureUnLockTimeEnd(TimeSpan left)
    {
        // Both texts are kept up to date, so switching between the two buttons never shows an old
        // time.
        m_CountDownTimeText.Value = m_UnLockText.Value = Say("@OnePushchaUnlockAfter", ShortTime(left));
        if (left <= TimeSpan.Zero)
            ShowHideUnlockView(0);
    }

    /// <summary>The bar has one button at a time.</summary>
    private void ShowOnly(Button shown)
    {
        foreach (var button in new[] { m_PlayButton, m_UnLockButton, m_WatchAdButton })
            button.Object.Active = button == shown;
        // The separate countdown stands only over the watch button.
        m_CountDownTimeText.Object.Active = shown == m_WatchAdButton;
        FitHeight();
    }

    /// <summary>The first tip and the countdown need room above the button.</summary>
    private void FitHeight()
    {
        // Worked out from what is visible, so it must run after the tip or the countdown has been
        // switched: 140 alone, 228 with the tip, 170 with the countdown, 258 with both.
        Height = 140 + (m_FirstTipContent.Active ? 88 : 0) + (m_CountDownTimeText.Object.Active ? 30 : 0);
        NotifyHeightChange();
    }
}
