/*
 * Shows the state of the two chests and turns clicks into a video or a paid request. The state
 * lives in TreasureBoxDataMgr, not in the window: a reply with new state raises
 * ResponseLuckDrawInfo, and InitView then draws it. When a chest has been opened,
 * OnResponseOpenTreasureBox writes the new times and key count into that shared state, redraws,
 * and starts PlayEffectAnimation in the other half of the class. Each chest has a countdown that
 * asks for fresh state when it reaches zero, which leads back to InitView.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>
/// The two chests. Each opens for a video when its time has come; otherwise the general one for coins, the special one for keys.
/// </summary>
public partial class UIHomeChestPopup : UIBasePopWindowTweenEffect
{
    /// <summary>The time of a free opening that never comes.</summary>
    private const long S_Never = int.MaxValue;

    private static readonly Color S_Ink = ColorExpand.ColorFromRGB(0x5A2900);

    [Element] private Button m_CloseButton = null!;
    [Element] private SceneObject m_Chests = null!;
    [Element] private Text m_TipsText = null!;
    [Element] private Button m_OpenGeneralBtn = null!;
    [Element] private SceneObject m_GeneralTimeBg = null!;
    [Element] private Text m_TimeText = null!;
    [Element] private SceneObject m_CountDownPanel = null!;
    [Element] private SceneObject m_CoinPanel = null!;
    [Element] private Text m_CoinNumber = null!;
    [Element] private Button m_OpenSpecialBtn = null!;
    [Element] private Text m_SpecialTimeText = null!;
    [Element] private SceneObject m_VideoIcon = null!;
    [Element] private SceneObject m_KeyIcon = null!;
    [Element] private Text m_KeyNumberText = null!;

    private ChestCountdown mGeneralCountdown = null!;
    private ChestCountdown mSpecialCountdown = null!;

    /// <summary>Whether a video was ready when the state was last shown.</summary>
    private bool mWatchReady;

    /// <summary>
    /// Null until the first state has arrived, so each user of it has to allow for that.
    /// </summary>
    private static OrdinaryBox? General => TreasureBoxDataMgr.TreasureBoxResponseInfo?.ordinaryBox;

    private static SpecialBox? Special => TreasureBoxDataMgr.TreasureBoxResponseInfo?.specialBox;

    /// <summary>Whether the special chest opens for a video now. While none is ready, enough keys open it instead.</summary>
    private bool IsSpecialFree =>
        Special is { } box && HasCome(box.nextLuckDrawTime) && (mWatchReady || box.hasKeyCount < box.needKeyCount);

    public static UIHomeChestPopup? ShowHomeChestView() => UIPageManager.ShowPopWindow<UIHomeChestPopup>();

    /// <summary>
    /// ChestCountdown keeps the label it is given, so the element fields must be filled before this
    /// runs.
    /// </summary>
    protected override void GetUIComponentReference()
    {
        mGeneralCountdown = new(m_TimeText);
        mSpecialCountdown = new(m_SpecialTimeText);
    }

    protected override void RegisterButtonEvent()
    {
        m_CloseButton.Clicked += OnCloseClick;
        m_OpenGeneralBtn.ClickedWhileOpen(this, OnOpenGeneralClick);
        m_OpenSpecialBtn.ClickedWhileOpen(this, OnOpenSpecialClick);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<TreasureBoxResponse>(UIEventUsage.ResponseLuckDrawInfo, (_, _) => InitView());
        // A newly loaded video can change which way a chest opens, so readiness is read again and
        // the chests are redrawn.
        Listen<AdvertType>(UIEventUsage.UINotifyLoadReweardAdSuccee, (_, _) => InitView());
        Listen<LuckDrawResponse, int, int>(UIEventUsage.ResponseOpenTreasureBox, OnResponseOpenTreasureBox);
        Listen<LuckDrawResponse, bool>(UIEventUsage.ResponseTreasureBoxRewardDouble, OnResponseTreasureBoxRewardDouble);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_Chests.FillFrom(static () => TreasureBoxModuleManager.RequestGetLuckDrawInfo(true), static () => General is not null);
        // Draws what is already known, without waiting for the reply; a chest whose state is still
        // missing is skipped.
        InitView();
    }

    protected override void OnBeforeInVisible()
    {
        // If hiding cuts the animation short, the balances still have to be settled and mOpening
        // cleared, or the chest buttons would go on ignoring clicks.
        base.OnBeforeInVisible();
        EndOpening();
    }

    protected override void OnBeforeDestroyed()
    {
        // A countdown left running would go on writing to the labels of this window and send a
        // request at zero.
        StopCountdowns();
        base.OnBeforeDestroyed();
    }

    /// <summary>
    /// The second itself counts as come, and so does a time of 0.
    /// </summary>
    private static bool HasCome(long time) => DateTime_Ex.UtcNowToTimestamp_Second() >= time;

    private static void PlayVideo(WatchType purpose, long adShiedBit) =>
        APPFunctionJumpManager.S_Instance.PlayVideoAd(purpose, true, adShiedBit);

    private void InitView()
    {
        mWatchReady = WatchAdvertDataMgr.S_Instance.CheckCurAdReady();
        ShowBoxes();
    }

    private void ShowBoxes()
    {
        if (General is { } general)
        {
            // The two panels exclude each other. With no video ready, the coin price shows even if
            // a free opening is due.
            m_CountDownPanel.Active = general.canLuckDrawWithTime && mWatchReady && general.nextLuckDrawTime != S_Never;
            m_CoinPanel.Active = !m_CountDownPanel.Active;
            m_TipsText.Value = general.boxDescribe ?? "";
            m_CoinNumber.Value = $"{general.needCoin}";
            // Start ends the previous countdown first, so redrawing often does not pile them up.
            // It gives false once the time has come, which hides the background.
            m_GeneralTimeBg.Active = mGeneralCountdown.Start(general.nextLuckDrawTime);
        }
        if (Special is { } special)
        {
            mSpecialCountdown.Start(special.nextLuckDrawTime);
            var isFree = IsSpecialFree;
            m_VideoIcon.Active = isFree;
            m_KeyIcon.Active = !isFree;
            // With 3 of 5 keys and the time come, the chest counts as free even before a video is
            // ready. With 5 of 5 and no video it is not free but still open, and shows 5/5.
            var isOpen = isFree || special.hasKeyCount >= special.needKeyCount;
            m_OpenSpecialBtn.Interactable = isOpen;
            m_KeyNumberText.Value = isFree ? Say("@FreeDraw") : $"{special.hasKeyCount}/{special.needKeyCount}";
            m_KeyNumberText.Color = isOpen ? S_Ink : Color.White;
            m_OpenSpecialBtn.ShowSprite(isOpen ? SpritePathDefine.ButtonJinseSpritePath : SpritePathDefine.ButtonHuiseSpritePath);
        }
    }

    private void OnOpenGeneralClick()
    {
        if (mIsPlayEffect || General is not { } box)
            return;
        // The time is compared at the click, because the panel's condition does not include it. If
        // any part fails, the click falls through to the coins, where the limit is tested before
        // the balance.
        if (box.canLuckDrawWithTime && HasCome(box.nextLuckDrawTime) && mWatchReady)
            PlayVideo(WatchType.TreasureGeneralBox, WatchAdvertDataMgr.TreasureBox);
        else if (box.coinMaxed)
            Tell("@OpenReasureBoxCount");
        else if (OauthDataMgr.CheckUserCoinEnough(box.needCoin))
            TreasureBoxModuleManager.RequestLuckDraw((int)BoxType.General, (int)BoxOpenType.BoxCoin);
    }

    private void OnOpenSpecialClick()
    {
        if (mIsPlayEffect || Special is not { } box)
            return;
        // Without enough keys a video that is not ready is waited for.
        if (IsSpecialFree)
            PlayVideo(WatchType.TreasureSpecialBox, WatchAdvertDataMgr.TreasureBox);
        else if (box.hasKeyCount >= box.needKeyCount)
            TreasureBoxModuleManager.RequestLuckDraw((int)BoxType.Special, (int)BoxOpenType.BoxKey);
    }

    private void OnResponseOpenTreasureBox(int messageId, LuckDrawResponse prize, int boxType, int boxOpenType)
    {
        // Only what the kind of opening changes is written back. Opening the special chest with
        // keys has no case, as its key count is set for all kinds below.
        switch ((BoxType)boxType, (BoxOpenType)boxOpenType)
        {
            case (BoxType.General, BoxOpenType.BoxCoin):
                General?.coinMaxed = prize.coinMaxed;
                break;
            case (BoxType.General, BoxOpenType.BoxTime) when General is { } general:
                general.nextLuckDrawTime = prize.nextLuckDrawTime;
                // A next time of 0 or less leaves the video opening available. A later time turns
                // it off until fresh state replaces this one.
                general.canLuckDrawWithTime = prize.nextLuckDrawTime <= 0;
                break;
            case (BoxType.Special, BoxOpenType.BoxTime):
                Special?.nextLuckDrawTime = prize.nextLuckDrawTime;
                break;
        }
        Special?.hasKeyCount = prize.hasKeyCount;
        // Taken before the animation, so that the prize keeps its place until its window is up or
        // the opening is broken off.
        mOrder = Orders.BeginTelling();
        // Redraws with the readiness last read, unlike InitView, which would ask for it again.
        ShowBoxes();
        StartCoroutine(PlayEffectAnimation(prize, (BoxType)boxType));
    }

    /// <summary>
    /// Hiding is passed on as a callback, so AfterDraw decides when it happens; the countdowns are
    /// stopped by a callback of the hiding in turn.
    /// </summary>
    private void OnCloseClick() => AfterDraw(AdvertHomeLocation.TreasureBoxClose, () => HidePopWindow(StopCountdowns));

    private void StopCountdowns()
    {
        mGeneralCountdown.Stop();
        mSpecialCountdown.Stop();
    }
}
