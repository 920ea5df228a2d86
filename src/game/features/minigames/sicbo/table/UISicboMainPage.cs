/*
 * Runs the dice table through the rounds of its room: each ResponseGetSicboEntry message leads to
 * ShowBetting or ShowRolling, by the status of the round that SicboDataMgr holds. While bets are
 * open, UpdateCall counts down from mRoundClock and closes the betting at zero. ShowRolling locks
 * the balance and shows the cup widget, whose message on lifting the cup brings the new record,
 * the winning fields and the flight of coins. The next ShowBetting hides the widget and releases
 * the lock; leaving the page releases it too.
 */
using System.Collections;
using System.Numerics;
using static Corvane.Localization.LocalizationManager;

namespace Qel.Brenlo;

/// <summary>
/// The dice table. Its rounds come from the room: bets until the clock has run out, then the cup shakes and the chips are cleared.
/// </summary>
public partial class UISicboMainPage : UIBaseChangePage
{
    private const float S_Volume = 0.5f;

    /// <summary>The last seconds of a round, in which the clock rings.</summary>
    private const int S_Hurry = 3;

    private static readonly Vector2 mSicboRecordMinSize = new(232, 140);
    private static readonly Vector2 mSicboRecordMaxSize = new(232, 620);

    private readonly RoundClock mRoundClock = new();

    [Element] private Text m_timer = null!;
    [Element] private AnimationCureTool m_clock = null!;
    [Element] private Button m_onHelp = null!;
    [Element] private LayoutRect m_TransactionRecordContainer = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private Button m_onTransaction = null!;
    [Element] private LayoutRect m_transactionRecordArrow = null!;

    private UISicboResultWidget? mUISicboResultWidget;
    /// <summary>
    /// The latest turn of the clock, null before the first. UpdateCall looks at it so that a new
    /// turn and its sound wait for the running one to end.
    /// </summary>
    private Tween? mClockTweenner;
    /// <summary>
    /// Set by ShowBetting; cleared when the count reaches zero, when the dice roll, when no round
    /// is known and when the page opens.
    /// </summary>
    private bool mIsSicboCanBet;
    private bool mIsExpand;
    /// <summary>
    /// The count that m_timer shows, so that the text is written once a second and not on each
    /// frame. Null means nothing has been written for this round yet.
    /// </summary>
    private long? mSecondsShown;

    /// <summary>The throws on the board, the newest first. The one under the cup joins them when it is lifted.</summary>
    private List<string> mBetRecord = [];

    public UISicboMainPage()
    {
        mIsOpenBackMenuBackPage = true;
        mIsPageBlockAnyWherePopWindow = true;
    }

    /// <summary>
    /// The bonus counts as untold while the header holds back its refresh; without a round, or once
    /// the header refreshes again, it is 0.
    /// </summary>
    public override double UntoldCoins => UIHeadInforPopup.m_IsDlayRefreshView ? mCurSicboModel?.bonus ?? 0 : 0;

    /// <summary>
    /// Looked up anew at each use, so two reads with a wait between them may give different rounds,
    /// or null. Code that waits should keep the object it began with, as ShowWin does.
    /// </summary>
    private static ResponseEntrySicboModel? mCurSicboModel => SicboDataMgr.mSicboResponseEntrySicboModel;

    /// <summary>
    /// False also when there is no round, so its negation does not prove that bets are open.
    /// </summary>
    private static bool mIsRunning => mCurSicboModel is { status: SicboStateEnum.Running };

    protected override void GetUIComponentReference()
    {
        // The scroller gets a function and not the list, because ShowRecords replaces mBetRecord
        // by a new list; a reference taken here would go on showing the first, empty one.
        m_Scroller.Show<UISicboResultRecordItem, string>(
            () => mBetRecord, static (row, record) => row.InitialedAndShowSicboRecordView(record));
        CreateOptionItems();
    }

    protected override void RegisterButtonEvent()
    {
        m_onHelp.Clicked += OnHelpButtonClick;
        m_onTransaction.Clicked += OnTransactionClick;
        // The board itself works as a second button, so a touch on the records folds or unfolds
        // them as the arrow does.
        m_TransactionRecordContainer.Object.Get<Button>()!.Clicked += OnTransactionClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<bool>(UIEventUsage.ResponseGetSicboEntry, OnResponseGetSicboEntry);
        Listen<List<int>, List<SicboResultUsage>>(
            UIEventUsage.ResponseSicboCompleteShowResultAnimation, OnResponseSicboCompleteShowResultAnimation);
        Listen(UIEventUsage.ResponseSicboHideView, OnResponseSicboHideView);
        Listen<string>(UIEventUsage.ResponseSicboBetAmount, OnResponseSicboBetAmount);
        Listen<ResponseSicboOtherPlayerBetModel>(UIEventUsage.NotifySicboOtherPlayerBetOperate, OnNotifySicboOtherPlayerBetOperate);
        Listen(UIEventUsage.NotifySicboPlayerNumberChange, _ => ShowOnlinePlayers());
        Listen<WatchRewardType>(UIEventUsage.ResponseRequerstAfterWatch, static (_, _) => AskForBalances());
        Listen<AccountMemberInfo>(UIEventUsage.UINotifyPaySucces, static (_, _) => AskForBalances());
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        mSelectedBetIndex = 0;
        mIsExpand = false;
        mIsSicboCanBet = false;
        m_timer.Value = "";
        ShowRecordView(isShowEffect: false);
        ShowTable();
        ShowOnlinePlayers();
        AudioManager.S_Instance.PlayBackgroundAudioSync(AudioPathDefine.SicbobgPath, 0.2f);
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(static () => true);
        m_onHelp.Object.Active = !UIEntryConfig.DisableSicboRuleSwitch();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Sicbo_homePage);
        // With the guide on show, the frame updates are not registered here, so UpdateCall does
        // not begin to count from this place.
        if (!TryShowSicboGuide())
            RegisterUpdateCallback(UpdateCallbackUsage.Update, true);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UISicboMainPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mTour?.Abandon();
        mTour = null;
        // ShowRolling may have locked the balance in a round that is still going on. Without this
        // release the lock would outlast the page.
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        HomeMusic.Play();
        SicboDataMgr.ClearData();
        m_SicboBetCoinParent.Clear();
        mClockTweenner?.Complete();
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    protected override void UpdateCall()
    {
        // Other states, and no round at all, leave m_timer alone. That keeps the text which
        // ShowRolling puts there from being overwritten on the next frame.
        if (mCurSicboModel is not { status: SicboStateEnum.WaitStart })
            return;
        var left = mRoundClock.Left;
        if (left != mSecondsShown)
        {
            mSecondsShown = left;
            m_timer.Value = left > 0 ? $"{left}s" : "0 s";
        }
        // Betting closes by the local count, before the room has reported that the dice roll.
        if (left == 0)
            mIsSicboCanBet = false;
        else if (left <= S_Hurry && mClockTweenner is not { IsDone: false })
        {
            // Each turn lasts one second and a new one waits for its end, so the clock rings about
            // once for each of the last three seconds.
            mAudioController.PlayNormalAudioSync(AudioPathDefine.CommonCountDownPath, S_Volume, true);
            mClockTweenner = m_clock.Rect.TurnTo(15, 1)
                .By(m_clock.mAllAnimaitonCureInfors[0].mAnimationCurve!)
                .OnDone(() => m_clock.Rect.Angle = 0);
        }
    }

    private static void AskForBalances() => SciboSocketClient.Instance.RequestReflushAccounr();

    private static void OnHelpButtonClick() => AdvertGate.AfterDraw(AdvertHomeLocation.SicBoRule, static () =>
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Sicbo_ViewHelp);
        UIPageManager.ShowPopWindow<UISicboRulesPopWindow>();
    });

    private void OnResponseGetSicboEntry(int messageId, bool isEntryResponse)
    {
        // Without a round there is nothing to count or to throw, so betting is closed and the
        // player is told; the table stays as it was.
        if (mCurSicboModel is not { } round)
        {
            mIsSicboCanBet = false;
            Tell("@connectErrorFailed");
            return;
        }
        // Whatever was missed meanwhile, the record holds all stakes on the table.
        if (isEntryResponse || !mIsRunning)
            ShowTable();
        // Any status but Running is taken for betting here, whereas UpdateCall counts down in
        // WaitStart alone.
        if (mIsRunning)
            ShowRolling();
        else
            ShowBetting(round);
    }

    private void ShowBetting(ResponseEntrySicboModel round)
    {
        mIsSicboCanBet = true;
        // Null differs from every count, so the next UpdateCall writes the time even if the new
        // round starts at the number shown last.
        mSecondsShown = null;
        // The seconds left when the server sent the round: with a fullTime of 30 and a goingTime
        // of 12, the clock gets 18, together with the time of sending and the present time.
        mRoundClock.Start(round.fullTime - round.goingTime, round.sendTime, DateTime_Ex.UtcNowToTimestamp_Second());
        mUISicboResultWidget?.HidePage();
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SicboStartplaceorderPath, S_Volume);
        if (!UISicboModule_Guide.CheckIfNeedShowGuide())
            UISicboPromTextPopWindow.GetTextPopWindow()?.ShowSicboWinView(GetLocalizationByKey("@sicboPrompt2"));
    }

    private void ShowRolling()
    {
        mIsSicboCanBet = false;
        m_timer.Value = GetLocalizationByKey("@settingTxt");
        mClockTweenner?.Complete();
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SicboStopplaceorderPath, S_Volume);
        // Otherwise the balance would give the result away before the cup is lifted.
        if (SicboDataMgr.mCurSessionSicboResult.Length == 0)
            return;
        // Must come before the cup is shown. ShowBetting or OnBeforeInVisible undoes it.
        UIHeadInforPopup.LockReflushAccountInfor();
        ShowResultWidget();
    }

    private void ShowResultWidget()
    {
        // Made for the first throw and kept for later ones; showing it again starts the next
        // shaking.
        mUISicboResultWidget ??= UIPageManager.CreateWidgetInstance<UISicboResultWidget>(this, transform);
        mUISicboResultWidget?.ShowPage();
    }

    private void OnResponseSicboCompleteShowResultAnimation(int messageId, List<int> dice, List<SicboResultUsage> kinds)
    {
        // Only now does the new throw reach the board. Done in ShowRolling, it would tell the
        // result while the cup still shakes.
        ShowRecords();
        foreach (var field in SicboDataMgr.GetWinningFields(dice, kinds))
            mAllSicboOptionItems[field].ShowSicboResultView();
        if (mCurSicboModel is { bonus: > 0 } round)
            StartCoroutine(ShowWin(round));
    }

    /// <summary>
    /// The round comes as a parameter because the coins fly over many frames, in which the current
    /// round may change; the server must hear the issue and round that this win belongs to.
    /// </summary>
    private IEnumerator ShowWin(ResponseEntrySicboModel round)
    {
        var effect = UICoinAnimationEffect.CreateUICoinFlayEffectWidget(transform, this);
        // Below the dice.
        effect?.SetUIAnchorPosition(new(0, -200));
        var balance = UIHeadInforPopup.TryGetUIHeadInforPopup()?.GetMenuIconScreenPoint(HeadContentMenuEnum.Gold) ?? Vector2.Zero;
        effect?.CoinNumberAnimation((int)round.bonus, balance, 2);
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotWinPath, S_Volume);
        // Without an effect the loop ends at once, and the win is still reported as shown.
        while (effect is { mIsActivite: true })
            yield return null;
        effect?.DestroyAndRelease();
        SciboSocketClient.Instance.RequestWinShown(round.issue, round.round);
    }

    private void ShowRecords()
    {
        // The codes come with the oldest first and are copied in reverse: a, b, c becomes c, b, a.
        // The model's own list keeps its order. Without a round the board is empty.
        mBetRecord = [.. Enumerable.Reverse(mCurSicboModel?.lastOpenCodes ?? [])];
        m_Scroller.Reload();
    }

    private void OnTransactionClick() => AdvertGate.AfterDraw(AdvertHomeLocation.SicBoMore, () =>
    {
        // Flipped inside the callback, so the state changes when the gate lets the click through
        // and not at the click itself. Only unfolding is traced.
        mIsExpand = !mIsExpand;
        if (mIsExpand)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Sicbo_ScoreHistory);
        ShowRecordView(isShowEffect: true);
    });

    private void ShowRecordView(bool isShowEffect)
    {
        var size = mIsExpand ? mSicboRecordMaxSize : mSicboRecordMinSize;
        m_transactionRecordArrow.Angle = mIsExpand ? 0 : 180;
        // A second click within 0.2 seconds would otherwise leave two tweens pulling the board
        // towards different heights.
        Tween.KillAll(m_TransactionRecordContainer.Object);
        // The height runs between 140 and 620 while the width stays 232. Reloading on each step
        // fits the rows to the height of that moment, and the last reload to the final one.
        if (isShowEffect)
            m_TransactionRecordContainer.SizeTo(size, 0.2f).OnStep(() => m_Scroller.Reload()).OnDone(() => m_Scroller.Reload());
        else
            m_TransactionRecordContainer.SizeDelta = size;
    }
}
