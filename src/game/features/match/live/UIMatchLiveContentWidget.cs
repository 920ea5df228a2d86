/*
 * Keeps the score and clock in step with the current match, which is read from MatchTradeDataMgr
 * at each use and may be null, and drives the pitch below them. OnAfterVisible prepares a showing:
 * it resets the clock, arms the start of the ball and obtains the pitch, so the methods for a
 * running or finished match must come after it. From then on UpdateCall redraws the clock, while
 * messages bring new scores and the events that RefreshMatchStatus hands to the pitch.
 * ShowMatchRunningStatus and ShowMatchFinishedStatus raise and lower the flag that keeps the
 * pitch's ball routine alive.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The head of the match page: teams, score and clock over the live pitch.</summary>
public class UIMatchLiveContentWidget : UIBaseWidget
{
    private const int S_NameLength = 20;
    private const float S_NoEventSeconds = 4.6f;

    [Element] private SceneObject m_MatchLivePage = null!;
    [Element] private Button m_PageSwitchBtn = null!;
    [Element] private LayoutRect m_PageSwitchIcon = null!;
    [Element] private Text m_HomeTeam = null!;
    [Element] private Text m_AwayTeam = null!;
    [Element] private NetImage m_HomeLogo = null!;
    [Element] private NetImage m_AwayLogo = null!;
    [Element] private Text m_Score = null!;
    [Element] private Text m_MatchTime = null!;

    private UIMatchFootballSystemPage mPitch = null!;

    /// <summary>Whether the ball has still to be set going in this showing.</summary>
    private bool IsCalcuteTime;
    /// <summary>
    /// Zero means that no tick has come yet in this showing, so the first UpdateCall draws the
    /// clock without waiting.
    /// </summary>
    private float mLastTickTime;
    private bool mIsShowSecondAnimation = true;

    private static MatchModelResponce? Match => MatchTradeDataMgr.mCurMatchModel;

    /// <summary>The side that leads has its goals in colour.</summary>
    public void UpdateMatchScore(MatchModelResponce? match)
    {
        // Without a score the text for "versus" stands in. With 2 and 1 only the 2 is wrapped in
        // the colour tag; a draw such as 1 and 1 stays plain.
        if (!MatchInforDataMgr.GetMatchScore(match, out var home, out var guest))
            m_Score.Value = Say("@vsTxt");
        else if (home > guest)
            m_Score.Value = $"<color=#1FFEFF>{home}</color> : {guest}";
        else if (home < guest)
            m_Score.Value = $"{home} : <color=#1FFEFF>{guest}</color> ";
        else
            m_Score.Value = $"{home} : {guest}";
    }

    public void ShowMatchOpenStatus()
    {
        m_Score.Value = Say("@vsTxt");
        m_MatchTime.Value = QelCommon.LocalTime(Match?.matchTime ?? 0, "HH:mm");
    }

    /// <summary>Sets the ball going, once in a showing.</summary>
    public void ShowMatchRunningStatus()
    {
        // Each AnimBallMove starts another routine, so a repeated call must stop here or several
        // would move the same ball. Only OnAfterVisible arms this again.
        if (!IsCalcuteTime)
            return;

        IsCalcuteTime = false;
        StopAllCoroutine();
        // The pattern also fails on a null match. At half-time the pitch has no period to name, so
        // no tip is scheduled.
        if (Match is { stage: not MatchStage.RegularTimeHalfTime })
            StartCoroutine(AsyncManager.DelayDoAction(S_NoEventSeconds, mPitch.ShowNoneMatchEventStatus));
        // The flag must be up before the routine starts, because its loop runs only while the flag
        // is set.
        mPitch.UpdateMatchRunningStatus(true);
        mPitch.AnimBallMove();
    }

    public void ShowMatchFinishedStatus()
    {
        ResetFinishedStatus();
        ShowMatchFinishedRanking();
    }

    protected override void RegisterButtonEvent() => m_PageSwitchBtn.Clicked += OnPageSwitchClick;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_PageSwitchBtn.Object.Active = !UIEntryConfig.DisableMatchSummarySwitch();
    }

    protected override void RegistEventMessage()
    {
        Listen<MatchLiveCaseModel>(UIEventUsage.NotifyMatchLiveCaseChange, RefreshMatchStatus);
        Listen(UIEventUsage.ResponseMatchLive_RefreshFinalScore, ShowFinalScore);
        Listen<bool>(UIEventUsage.NotifyMatchLiveDataContentShowHide, OnNotifyMatchLiveDataContentShowHide);
        Listen<int>(UIEventUsage.NotifyMatchStateChange, OnNotifyMatchStateChange);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mLastTickTime = 0;
        m_MatchTime.Value = "";
        IsCalcuteTime = true;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        m_HomeTeam.Value = QelCommon.HandleStringLength(MatchTradeDataMgr.mCurMatchHomeTeamName, S_NameLength);
        m_AwayTeam.Value = QelCommon.HandleStringLength(MatchTradeDataMgr.mCurMatchGuestTeamName, S_NameLength);
        m_HomeLogo.ShowCrest(Match?.homeTeamIcon, isHome: true);
        m_AwayLogo.ShowCrest(Match?.guestTeamIcon, isHome: false);
        mPitch = ShowWidget<UIMatchFootballSystemPage>(m_MatchLivePage);
        DisplayBackground(false);
    }

    /// <summary>Once a second; the minute's mark shows every other time.</summary>
    protected override void UpdateCall()
    {
        // With a last tick at 50.0, a call at 50.6 returns here and one at 51.0 goes on.
        if (mLastTickTime != 0 && Clock.RealTime - mLastTickTime < 1)
            return;

        // Set before the check for a match, so that without one the next try also waits a second.
        mLastTickTime = Clock.RealTime;
        if (Match is not { } match)
            return;

        m_MatchTime.Value = MatchInforDataMgr.CaculateMatchTimeView(match, mIsShowSecondAnimation);
        mIsShowSecondAnimation = !mIsShowSecondAnimation;
    }

    private static void ShowMatchFinishedRanking()
    {
        if (MatchInforDataMgr.mCurMatchType == MatchTypeEnum.SinglePlayer)
            MatchTradeModuleManager.RequestGetMatchRank(MatchTradeDataMgr.mCurMatchID, MatchRankEnum.Profitability, 30, 0, true);
    }

    private void ResetFinishedStatus()
    {
        // The ball's routine sees this at its next check, which after a pass can be two seconds
        // away. StopAllCoroutine then drops the period tip if it is still waiting.
        mPitch.UpdateMatchRunningStatus(false);
        StopAllCoroutine();
        m_MatchTime.Value = Say("@FTTxt");
    }

    private void RefreshMatchStatus(int messageId, MatchLiveCaseModel pushed)
    {
        // A push for another match is ignored, as is one whose list of cases is null or empty. Of
        // several cases only the first, the newest, reaches the pitch.
        if (pushed.matchId != MatchTradeDataMgr.mCurMatchID || pushed.cases is not [var newest, ..])
            return;

        mPitch.UpdateMatchStatusByCase(newest);
        if (newest.caseType is MatchCase.Start_PEN or MatchCase.Start_PEN_Team_1 or MatchCase.Start_PEN_Team_2)
            m_MatchTime.Value = Say("@PenTxt");
    }

    private void ShowFinalScore(int messageId)
    {
        if (Match is { state: MatchState.Finished })
            UpdateMatchScore(Match);
    }

    private void OnNotifyMatchStateChange(int messageId, int matchId)
    {
        // Score and clock are redrawn at once instead of waiting for the next tick, and the
        // blinking mark keeps its turn.
        UpdateMatchScore(Match);
        if (Match is { } match)
            m_MatchTime.Value = MatchInforDataMgr.CaculateMatchTimeView(match);
    }

    private void OnNotifyMatchLiveDataContentShowHide(int messageId, bool isOpen) => DisplayBackground(isOpen);

    private void OnPageSwitchClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ShowMatchDetail_Distribution);
        UIPageManager.ShowPopWindow<UIMatchLiveStatPopWindow>();
        // Turns the icon to its open state; it turns back when the show/hide message brings false,
        // or at the next showing.
        DisplayBackground(true);
    }

    /// <summary>The icon of the statistics turns round while they are open.</summary>
    private void DisplayBackground(bool isOpen) => m_PageSwitchIcon.ScaleTo(new Vector2(isOpen ? 1 : -1, 1), 0.15f);
}
