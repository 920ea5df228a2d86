/*
 * Draws a match's events from the server's summary, which is requested on opening and handed to
 * ShowSummary when its message comes. Live news isn't drawn itself: if it touches the summary, it
 * only leads to a quiet new request, whose answer redraws counts, bar and list together.
 * UpdateCall writes the clock of a running match about once a second. Its mLastTickTime also tells
 * CloseAtFinalWhistle whether the match has been seen running since the window opened.
 */
using System.Numerics;
using static Qel.Protocol.MatchCase;

namespace Qel.Brenlo;

/// <summary>
/// What has happened so far: goals, cards, corners and substitutions as counts, along a bar of ninety minutes, and one by one.
/// </summary>
public class UIMatchSummaryPopWindow : UIBasePopWindowTweenEffect
{
    /// <summary>The kinds of events that it shows.</summary>
    public enum ShowCaseType
    {
        YellowCard = 0,
        RedCard = 1,
        Substitution = 2,
        YCRC = 3,
        Goal = 4,
        CornerKick = 5,
    }

    /// <summary>
    /// A float, so that dividing whole minutes by it keeps the fraction: 45 gives 0.5 and not 0.
    /// </summary>
    private const float S_Minutes = 90;
    private const float S_BarWidth = 480, S_BarLeft = -239, S_MarkerY = 18;

    /// <summary>The element that holds the icon of each kind.</summary>
    private static readonly Dictionary<ShowCaseType, string> caseImageMap = new()
    {
        [ShowCaseType.YellowCard] = "YCLogo",
        [ShowCaseType.RedCard] = "RCLogo",
        [ShowCaseType.Substitution] = "SubLogo",
        [ShowCaseType.YCRC] = "YCRCLogo",
        [ShowCaseType.Goal] = "GoalLogo",
        [ShowCaseType.CornerKick] = "CRLogo",
    };

    private List<MatchCaseContentInfo> mAllMatchCaseContent = [];
    private readonly List<SceneObject> mAllCreateProgressObjects = [];

    [Element] private Button m_OnClose = null!;
    [Element] private UIMatchVersus m_Versus = null!;
    [Element] private Text m_MatchTime = null!;
    [Element] private Image m_MatchProgress = null!;
    [Element] private SceneObject m_Events = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_ProgressBottom = null!;
    [Element] private SceneObject m_EmptyContent = null!;

    /// <summary>
    /// Zero means that the clock hasn't ticked since the window was opened.
    /// </summary>
    private float mLastTickTime;
    /// <summary>
    /// Whether the last ShowSummary had data; live requests use it to tell if the summary is known.
    /// </summary>
    private bool mIsSummaryThere;

    private static MatchModelResponce? mCurMatch => MatchTradeDataMgr.mCurMatchModel;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        m_Scroller.Show<UIMatchSummaryItem, MatchCaseContentInfo>(
            () => mAllMatchCaseContent, static (row, content) => row.ShowMatchCaseItem(content));
    }

    protected override void RegisterButtonEvent() => m_OnClose.Clicked += () => HidePopWindow();

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_MatchTime.Value = "--";
        // Each opening starts from zero, so the clock is written at once and the window doesn't
        // take an earlier match for one it has seen running.
        mLastTickTime = 0;
        // Clears what an earlier opening left, before the request goes out.
        ShowSummary(null);
        m_Events.FillFrom(static () => RequestSummary(isShowMask: true));
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<MatchPrimaryCaseInfo?>(UIEventUsage.ResponseMatchCasePrimary, (_, summary) => ShowSummary(summary));
        Listen<MatchLiveCaseModel>(UIEventUsage.NotifyMatchLiveCaseChange, OnNotifyMatchLiveCaseChange);
        Listen(UIEventUsage.NotifyMatchFinished, _ => CloseAtFinalWhistle());
    }

    protected override void UpdateCall()
    {
        // The && binds first: it returns if less than a second has passed since a tick, or if the
        // match isn't running. After a tick at 10.0 a call at 10.6 does nothing, one at 11.0
        // writes; zero lets the first through.
        if (mLastTickTime != 0 && Clock.RealTime - mLastTickTime < 1 || mCurMatch is not { state: MatchState.Running } match)
            return;

        mLastTickTime = Clock.RealTime;
        m_MatchTime.Value = MatchInforDataMgr.CaculateMatchTimeView(match);
    }

    /// <summary>
    /// Folds the codes of both teams into one kind; the side is worked out apart from it, in
    /// ShowSummaryCaseData. Null means that the event gets neither row nor marker.
    /// </summary>
    private static ShowCaseType? KindOf(MatchCase code) => code switch
    {
        CR1 or CR2 => ShowCaseType.CornerKick,
        GOAL1 or GOAL2 => ShowCaseType.Goal,
        RC1 or RC2 => ShowCaseType.RedCard,
        YC1 or YC2 => ShowCaseType.YellowCard,
        YRC1 or YRC2 => ShowCaseType.YCRC,
        SUB1 or SUB2 => ShowCaseType.Substitution,
        _ => null,
    };

    /// <summary>
    /// Missing names are dropped before joining, so a single player leaves no blank line and an
    /// event without detail gives "". UIMatchSummaryItem splits the text at the same line break.
    /// </summary>
    private static string PlayersOf(MatchCaseDetail? detail)
    {
        string?[] names = [detail?.playerPrimary?.playerName, detail?.playerSecondary?.playerName];
        return string.Join('\n', names.Where(static name => !string.IsNullOrEmpty(name)));
    }

    /// <summary>Whether the summary tells of it or counts it, or loses something by it, such as a goal that is taken back.</summary>
    private static bool ChangesSummary(MatchCase code) => KindOf(code) is not null
        || code is Stop_RT1 or PEN1 or PEN2 or CGOAL1 or CGOAL2 or (>= CYC_RC1 and <= CCR1) or (>= CYC_RC2 and <= CCR2);

    private static void RequestSummary(bool isShowMask) =>
        MatchTradeModuleManager.RequestGetCasePrimary(MatchTradeDataMgr.mCurMatchID, isShowMask);

    private void OnNotifyMatchLiveCaseChange(int messageId, MatchLiveCaseModel news)
    {
        // One matching event is enough, and a whole batch leads to one request. It goes out
        // without a mask, so the player isn't interrupted.
        if (news.cases.Exists(static shown => ChangesSummary(shown.caseType)))
            m_Events.GetOrAdd<RequestedContent>().Ask(static () => RequestSummary(isShowMask: false), () => mIsSummaryThere, isQuiet: true);
    }

    /// <summary>A finished match says so again with every push; that must not close a summary that was opened afterwards.</summary>
    private void CloseAtFinalWhistle()
    {
        // Opened on a match that has already ended, the clock never ticks, the value stays 0 and
        // the window stays open.
        if (mLastTickTime != 0)
            HidePopWindow();
    }

    private void ShowSummary(MatchPrimaryCaseInfo? summary)
    {
        mIsSummaryThere = summary is not null;
        // The rest relies on newest first: the bar takes its length from the first event. The sort
        // is stable, so events of the same minute keep the order in which they came.
        ShowSummaryCaseData([.. (summary?.cases ?? []).OrderByDescending(static shown => shown.caseMinutes)]);
        m_Versus.Show();
        ShowCounts("Home", summary?.home ?? new());
        ShowCounts("Away", summary?.guest ?? new());
        // Needs the rows built above. It looks at them and not at the cases, so a summary with
        // nothing but unlisted kinds counts as empty, while one still awaited doesn't.
        m_EmptyContent.Active = summary is not null && mAllMatchCaseContent.Count == 0;
        // UpdateCall passes over a match that isn't running, so its time is written here.
        if (mCurMatch is { state: not MatchState.Running } match)
            m_MatchTime.Value = MatchInforDataMgr.CaculateMatchTimeView(match);
    }

    private void ShowCounts(string side, MatchCaseStat team)
    {
        ShowCount("CK", team.corner);
        ShowCount("YC", team.yellow);
        ShowCount("RC", team.red);
        ShowCount("Sub", team.substitution);
        ShowCount("Penalty", team.penalty);
        ShowCount("Goal", team.goal);

        // The element is found by a name put together from the parts, such as "HomeCKCount", so
        // renaming one in the layout breaks the lookup.
        void ShowCount(string kind, int count) => GetComponentByName<Text>($"{side}{kind}Count").Value = $"{count}";
    }

    /// <summary>Draws the events, which come newest first.</summary>
    private void ShowSummaryCaseData(List<MatchPrimaryCase> cases)
    {
        // The old rows are kept for the comparison at the end. The field therefore gets a new
        // list, as clearing the old one would empty both.
        var before = mAllMatchCaseContent;
        mAllMatchCaseContent = [];
        // The markers are made anew on every draw, so the old ones have to go or they would pile
        // up on the bar.
        mAllCreateProgressObjects.ForEach(ResourcesManagerUtility.Destroy);
        mAllCreateProgressObjects.Clear();
        // The bar reaches to the latest event, not to the current minute: 63 fills 0.7 of it, 94
        // is capped at 1, and no events leave it empty.
        m_MatchProgress.FillAmount = Math.Min(1, (cases.GetFirstItem()?.caseMinutes ?? 0) / S_Minutes);

        // Takes just one event of that stage, the newest, so that half-time gets a single row
        // however many events it has. If there is none, no row is added.
        var halfTime = cases.Find(static shown => shown.stage == MatchStage.RegularTimeHalfTime);
        foreach (var shown in cases)
        {
            if (KindOf(shown.caseType) is { } kind)
            {
                // Each kind that KindOf returns needs an entry in caseImageMap, or this lookup
                // throws.
                var icon = GetComponentByName<Image>(caseImageMap[kind]).Sprite;
                // The side follows from the order of the MatchCase values: those below AT2 belong
                // to the home team. Reordering that enum would move events to the wrong side.
                var isHome = shown.caseType < AT2;
                var row = new MatchCaseContentInfo(icon, shown.caseMinutes, PlayersOf(shown.detail), isHome, shown.stage);
                mAllMatchCaseContent.Add(row);
                // Substitutions are listed and counted but get no marker on the bar.
                if (kind != ShowCaseType.Substitution)
                    ShowCaseAroundProgress(kind, row);
            }

            // Comes after the event's own row, so that in a list with the newest on top the
            // half-time line stands below it.
            if (shown == halfTime)
                mAllMatchCaseContent.Add(new(null, shown.caseMinutes, "", true, shown.stage));
        }

        // Compares the old rows with the new ones, so it must run before the reload. The position
        // is kept only if a number comes back; null reloads without keeping it.
        var newBefore = m_Scroller.NewBefore(before, mAllMatchCaseContent, static row => row);
        m_Scroller.Reload(keepPosition: newBefore is not null, newBefore ?? 0);
    }

    private void ShowCaseAroundProgress(ShowCaseType kind, MatchCaseContentInfo row)
    {
        var marker = new SceneObject($"{(row.IsHome ? "Home" : "Away")}Case{kind}", m_ProgressBottom).Add<Image>();
        marker.Sprite = row.CaseIcon;
        marker.UseNativeSize();
        // Minute 0 lands at -239, minute 45 at 0.5 * 480 - 239 = 1, and minute 95 is capped to the
        // right end at 241.
        var along = Math.Min(row.CaseMinute / S_Minutes, 1) * S_BarWidth + S_BarLeft;
        // Home markers sit above the bar and away markers below, so events of both teams in the
        // same minute don't cover each other.
        marker.Rect.Position = new Vector2(along, row.IsHome ? S_MarkerY : -S_MarkerY);
        // Remembered so that the next draw can destroy it.
        mAllCreateProgressObjects.Add(marker.Object);
    }
}
