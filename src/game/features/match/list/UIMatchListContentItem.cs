/*
 * Draws one match as a row of a scrolling list and keeps its clock going.
 * InitialedMatchListContentView binds the row and stores the match first, because the title, the
 * bet mark, the test for open markets and the clock read it from mMatchModel. ReflushMatchListItem
 * binds the row again when the store holds another object for the same match. In between, OnFrame
 * redraws just the clock, about once a second. A tap hands the row itself to the callback that
 * came with the match.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>One match of the list: teams, score and clock, and the options of its first market as quick bets.</summary>
public class UIMatchListContentItem : EnhancedScrollerCellView
{
    private const float S_NameWidth = 200;

    private static readonly Vector2 S_QuickBetSize = new(210, 60);
    private static readonly Color S_Leading = ColorExpand.HtmToColor("#1FFE00FF");
    private static readonly Color S_NotStarted = ColorExpand.HtmToColor("#dec8ff");

    /// <summary>
    /// Lives as long as the row and is handed to ShowAll at each redraw of the bets. The 3 is a
    /// first capacity, not a limit.
    /// </summary>
    private readonly List<UITradeBettingItem> AlllUITradeBettingItems = new(3);

    [Element("TitleContent/leagueIcon")] private NetImage m_netImgLeagueIcon = null!;
    [Element("TitleContent/leagueName")] private Text m_txtLeagueName = null!;
    [Element("TitleContent/matchOpenDay")] private Text m_txtMatchOpenDay = null!;
    [Element("MatchContent")] private Button m_btnMatchContent = null!;
    [Element("MatchContent/homeScore")] private Text m_txtHomeScore = null!;
    [Element("MatchContent/VS")] private GradientPro m_txtVS = null!;
    [Element("MatchContent/awayScore")] private Text m_txtAwayScore = null!;
    [Element("MatchContent/homeLogo")] private NetImage m_netImgHomeLogo = null!;
    [Element("MatchContent/homeLogo/homeName")] private Text m_txtHomeName = null!;
    [Element("MatchContent/awayLogo")] private NetImage m_netImgAwayLogo = null!;
    [Element("MatchContent/awayLogo/awayName")] private Text m_txtAwayName = null!;
    [Element("MatchContent/startTime")] private Text m_txtStartTime = null!;
    [Element("MatchContent/SuspendContent")] private SceneObject m_goSuspendContent = null!;
    [Element("MatchContent/SuspendContent/SuspendTip")] private GradientPro m_txtSuspendTip = null!;
    [Element("MatchContent/BetContent")] private SceneObject m_goBetContent = null!;
    [Element("MatchContent/FinishedContent")] private SceneObject m_goFinishedContent = null!;
    [Element("MatchContent/MatchContent/ball")] private SceneObject m_goBall = null!;
    [Element("MatchContent/MatchContent/matchTime")] private GradientPro m_gradientMatchTime = null!;
    [Element("MatchContent/playerCount/playerCountText")] private Text m_txtPlayerCountText = null!;
    [Element("MatchContent/objJackpot")] private SceneObject m_goObjJackpot = null!;
    [Element("MatchContent/jackpotValue")] private Text m_txtJackpotValue = null!;
    [Element("MatchContent/addRewardContent")] private SceneObject m_goAddRewardContent = null!;
    [Element("MatchContent/addRewardContent/addRewardText")] private Text m_txtAddRewardText = null!;
    [Element("MatchContent/MyJoine")] private Image m_imgMyJoine = null!;

    private Action<UIMatchListContentItem>? mItemClickCallback;
    /// <summary>
    /// Counts the ticks of OnFrame; what matters is whether it is even. At 4 the clock shows its
    /// mark, at 5 it does not.
    /// </summary>
    private int mRunningMatchTickState;
    /// <summary>
    /// Zero means that the row has not ticked yet.
    /// </summary>
    private float mlastRecordTime;

    /// <summary>None when the list no longer holds it.</summary>
    public MatchModelResponce? mMatchModel { get; private set; }

    /// <summary>Whether none of its markets takes bets.</summary>
    public bool mIsSuspend => mMatchModel?.plays.Exists(static market => market.state == MarketStateEnum.MarketState_Open) is not true;

    public void InitialedMatchListContentView(MatchModelResponce? match, Action<UIMatchListContentItem>? callback)
    {
        mMatchModel = match;
        mItemClickCallback = callback;
        // Without a match the title's texts are emptied, while icon, names, score and panels keep
        // what they showed last.
        ShowMatchTitileContent();
        if (match is not null)
        {
            m_txtHomeName.Value = UIHelper.ControlTextLength(m_txtHomeName, match.homeTeamName ?? "", S_NameWidth, "...");
            m_txtAwayName.Value = UIHelper.ControlTextLength(m_txtAwayName, match.guestTeamName ?? "", S_NameWidth, "...");
            m_netImgHomeLogo.ShowCrest(match.homeTeamIcon, isHome: true);
            m_netImgAwayLogo.ShowCrest(match.guestTeamIcon, isHome: false);
            m_goAddRewardContent.Active = match.extraBonusPercent >= 1;
            m_txtAddRewardText.Value = Say("@vipRewardBonusText", match.extraBonusPercent / 10);
            m_txtStartTime.Value = QelCommon.LocalTime(match.matchTime, "HH:mm");
            m_goObjJackpot.Active = match.jackpotPercent > 0;
            // This text does not lie under objJackpot in the scene, so hiding that object leaves
            // it visible. It is emptied by its own test, on the pool and not on the percentage.
            m_txtJackpotValue.Value = match.jackpot >= 1 ? $"{match.jackpot}" : "";
            m_txtPlayerCountText.Value = Coins(match.joinUserNum);
            RefreshBetFlag();
            ShowMatchScore(match);
            ShowMathSuspend(match);
        }

        UpdateMatchTime();
    }

    /// <summary>Shows its match as the stored list has it now. A push replaces only the matches that have changed.</summary>
    public void ReflushMatchListItem()
    {
        if (mMatchModel is not { } shown)
            return;

        // Null when the match has left the store. The row is then bound to nothing, and further
        // calls return at the first test until the list gives it a match again.
        var stored = MatchInforDataMgr.GetMatchModelResponceByID(shown.matchId);
        if (!ReferenceEquals(stored, shown))
            InitialedMatchListContentView(stored, mItemClickCallback);
    }

    /// <summary>Marks a match that the player has bet on.</summary>
    public void RefreshBetFlag() => m_imgMyJoine.Enabled = mMatchModel is { } match && MatchInforDataMgr.CheckIfMyTradeMatch(match.matchId);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Subscribed once for the life of the row. The callback is read from its field at the tap,
        // so binding the row to another match adds no second handler.
        m_btnMatchContent.Clicked += OnListContentItemClick;
    }

    protected override void OnFrame()
    {
        // The first frame ticks at once. Later ticks are more than a second apart, as each one
        // measures from the frame in which the last one ran.
        if (mlastRecordTime != 0 && Clock.RealTime - mlastRecordTime <= 1)
            return;

        mlastRecordTime = Clock.RealTime;
        // The count changes here alone. A new binding also draws the clock, but with the same
        // count, so it does not disturb the blinking.
        mRunningMatchTickState++;
        UpdateMatchTime();
    }

    private void OnListContentItemClick() => mItemClickCallback?.Invoke(this);

    private void ShowMatchTitileContent()
    {
        m_txtLeagueName.Value = mMatchModel?.competitionName ?? "";
        m_txtMatchOpenDay.Value = mMatchModel is null ? "" : QelCommon.LocalTime(mMatchModel.matchTime, "MM/dd");
        if (mMatchModel is not null)
            m_netImgLeagueIcon.SetSpriteFromUrl(mMatchModel.leagueIcon, null, true, SpritePathDefine.DefaultCountryIconSpritePath);
    }

    private void ShowMatchScore(MatchModelResponce match)
    {
        var hasScore = MatchInforDataMgr.GetMatchScore(match, out var home, out var away);
        m_txtVS.Enabled = hasScore;
        (m_txtVS.mTargetText!.Value, m_txtVS.mTargetText.FontSize) = hasScore ? (":", 45) : (Say("@vsTxt"), 52);
        m_txtHomeScore.Value = hasScore ? $"{home}" : "";
        // The strict comparison leaves both sides white in a draw; at 2 : 1 just the home score is
        // coloured. Without a score the colours do not matter, since both texts are empty.
        m_txtHomeScore.Color = home > away ? S_Leading : Color.White;
        m_txtAwayScore.Value = hasScore ? $"{away}" : "";
        m_txtAwayScore.Color = away > home ? S_Leading : Color.White;
    }

    /// <summary>
    /// Exactly one of the three panels shows: finished before all else, then suspended when no
    /// market is open, otherwise the bets. A match without markets counts as suspended.
    /// </summary>
    private void ShowMathSuspend(MatchModelResponce match)
    {
        var isOver = match.state == MatchState.Finished;
        m_goFinishedContent.Active = isOver;
        m_goSuspendContent.Active = !isOver && mIsSuspend;
        m_goBetContent.Active = !isOver && !mIsSuspend;
        // A running match has its tip in the gradient over white; any other has the gradient off
        // and a plain colour.
        m_txtSuspendTip.Enabled = match.state == MatchState.Running;
        m_txtSuspendTip.mTargetText!.Color = m_txtSuspendTip.Enabled ? Color.White : S_NotStarted;
        m_txtSuspendTip.mTargetText.Value = MatchTradeDataMgr.SuspendText(match.plays.GetFirstItem());
        // The bets show just when some market is open, so the list of markets is neither null nor
        // empty and plays[0] exists.
        if (m_goBetContent.Active)
            ShowMatchBetView(match.matchId, match.plays[0]);
    }

    private void ShowMatchBetView(int matchId, MatchMarketModel market)
    {
        var selections = market.selections ?? [];
        // Highest id first: 11, 12, 13 become 13, 12, 11. The sort works in place on the market's
        // own list, so other readers of that list see the new order too.
        selections.Sort(static (one, other) => other.selectionId.CompareTo(one.selectionId));
        m_goBetContent.Get<Grid>()!.CellSize = S_QuickBetSize;
        UITradeBettingItem.ShowAll(m_goBetContent, AlllUITradeBettingItems, matchId, market, selections, isReflush: true);
    }

    /// <summary>The minute's mark blinks with the seconds, however often the row is drawn between them.</summary>
    private void UpdateMatchTime()
    {
        var clock = m_gradientMatchTime.mTargetText!;
        var isRunning = mMatchModel is { state: MatchState.Running };
        // A centred text would shift whenever the blinking mark changes its width. This line also
        // runs for a row without a match, whose ball and text then stay as they are.
        clock.Align = isRunning ? TextAlign.Left : TextAlign.Center;
        if (mMatchModel is not { } match)
            return;

        m_goBall.Active = isRunning;
        m_gradientMatchTime.Enabled = !isRunning;
        // States other than running and finished, called-off ones among them, leave the clock
        // empty.
        clock.Value = match.state switch
        {
            MatchState.Running => MatchInforDataMgr.CaculateMatchTimeView(match, isShowMark: mRunningMatchTickState % 2 == 0),
            MatchState.Finished => Say("@FTTxt"),
            _ => "",
        };
    }
}
