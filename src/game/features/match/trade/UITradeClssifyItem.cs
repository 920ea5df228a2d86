/*
 * Shows one market of a match as a grid of options, as three columns for correct scores, or as a
 * notice when it is suspended. InitialedAndShowTradeContentView sets the match and the rule type
 * once, and ReflushTradeClassifyItem later redraws with them, so it must come second. Both end in
 * ShowMarket, which fetches the market anew and picks the layout. The cells are kept in
 * mAllTradeBettingItems and reused from one refresh to the next.
 */
using System.Numerics;
using Qel.Protocol.Rules;
using static Corvane.Localization.LocalizationManager;
using static Qel.Protocol.GameRuleType;

namespace Qel.Brenlo;

/// <summary>One market of the open match: its title and a cell for each option, or a notice while it takes no bets.</summary>
public class UITradeClssifyItem : Component
{
    private const float S_DescriptionMargin = 25;

    /// <summary>
    /// Cell sizes of the grid: the narrow one lets three options share a line, the wide one two.
    /// </summary>
    private static readonly Vector2 S_ThreeInLine = new(232, 65.5f);
    private static readonly Vector2 S_TwoInLine = new(352.7f, 65.5f);

    /// <summary>The cells of the grid; for correct scores those of the three columns.</summary>
    private readonly List<UITradeBettingItem>[] mAllTradeBettingItems = [[], [], []];

    [Element("BgImage/TradeTitleText")] private Text m_TradeTitleText = null!;
    [Element("BgImage/DescriptionContent")] private LayoutRect m_DescriptionContent = null!;
    [Element("BgImage/DescriptionContent/TradeDescriptionText")] private Text m_TradeDescriptionText = null!;
    [Element] private Grid m_TradeBettingParent = null!;
    [Element] private SceneObject m_ScoreBettingContent = null!;
    [Element] private SceneObject m_BettingParentLeft = null!;
    [Element] private SceneObject m_BettingParentMiddle = null!;
    [Element] private SceneObject m_BettingParentRight = null!;
    [Element] private SceneObject m_SuspendContent = null!;
    [Element] private Text m_SuspendTip = null!;

    public int MathchId { get; private set; }

    public GameRuleType mGameRuleType { get; private set; }

    public MatchMarketModel? mGameMarket { get; private set; }

    /// <summary>
    /// A missing market, one that isn't open and one without options all count as suspended. The
    /// layouts rely on this: they read the market and its selections without a null check, and
    /// ShowGrid even reads the first selection.
    /// </summary>
    public bool mIsSuspend => mGameMarket is not { state: MarketStateEnum.MarketState_Open, selections.Count: > 0 };

    /// <summary>What a market is called.</summary>
    public static string GetTradeClissifyTtitleView(GameRuleType ruleType) =>
        LocalizationStringCheck(FootballLabels.Market(ruleType).Title);

    public void InitialedAndShowTradeContentView(int matchId, GameRuleType ruleType)
    {
        MathchId = matchId;
        mGameRuleType = ruleType;
        m_TradeTitleText.Value = GetTradeClissifyTtitleView(ruleType);
        m_TradeDescriptionText.Value = LocalizationStringCheck(FootballLabels.Market(ruleType).Description);
        // Measured after the text is set, or the frame would fit the description of an earlier
        // market.
        m_DescriptionContent.SetSizeDataX(m_TradeDescriptionText.PreferredWidth + S_DescriptionMargin);
        ShowMarket(isReflush: false);
    }

    /// <summary>Shows the market as it stands now.</summary>
    public void ReflushTradeClassifyItem() => ShowMarket(isReflush: true);

    protected override void OnCreated() => ElementAttribute.Bind(this);

    private void ShowMarket(bool isReflush)
    {
        // Fetched by rule type at each showing, so that state, odds and options are those of now;
        // mIsSuspend below depends on it.
        mGameMarket = MatchTradeDataMgr.GetGameMarketByRuleType(mGameRuleType);
        m_SuspendContent.Active = mIsSuspend;
        m_ScoreBettingContent.Active = !mIsSuspend && mGameRuleType == RuleType_CorrectScore;
        // These three lines leave exactly one part visible: the notice, the columns or the grid.
        m_TradeBettingParent.Object.Active = !mIsSuspend && mGameRuleType != RuleType_CorrectScore;
        if (mIsSuspend)
        {
            m_SuspendTip.Value = MatchTradeDataMgr.SuspendText(mGameMarket);
            return;
        }

        if (mGameRuleType == RuleType_CorrectScore)
            ShowScoreColumns(mGameMarket!, isReflush);
        else
            ShowGrid(mGameMarket!, isReflush);
    }

    private void ShowGrid(MatchMarketModel market, bool isReflush)
    {
        var selections = market.selections!;
        // Some types are turned round to run from the highest selection id to the lowest. For
        // exact goals a first option with a negative id moves to the end: ids -1, 0, 1, 2 are
        // shown as 0, 1, 2, -1. The others named here keep the order in which they came.
        List<MarketSelection>? ordered = mGameRuleType switch
        {
            RuleType_MatchOdds or RuleType_OddEven or RuleType_DrawNoBet =>
                [.. selections.OrderByDescending(static selection => selection.selectionId)],
            RuleType_ExactGoals when selections[0].selectionId < 0 => [.. selections.Skip(1), selections[0]],
            RuleType_ExactGoals or RuleType_AsianHandicap or RuleType_OverUnder => selections,
            _ => null,
        };
        m_TradeBettingParent.CellSize = mGameRuleType is RuleType_MatchOdds or RuleType_NextTeamToScore ? S_ThreeInLine : S_TwoInLine;
        if (ordered is not null)
            UITradeBettingItem.ShowAll(m_TradeBettingParent.Object, mAllTradeBettingItems[0], MathchId, market, ordered, isReflush);
    }

    /// <summary>Home wins on the left, draws in the middle, away wins on the right.</summary>
    private void ShowScoreColumns(MatchMarketModel market, bool isReflush)
    {
        // The ids of the three "any other score" options follow one another from here in the order
        // of the columns, so the distance from this one is the column's index.
        const int firstOther = (int)FootballRuleCorrectScoreSelection.CorrectScore_Score_Other_HomeWin;
        // A score finds its column by comparison: 2:1 gives 1 + (-1) = 0, left; 1:1 gives 1,
        // middle; 0:2 gives 2, right.
        List<MarketSelection>[] columns = [[], [], []];
        var others = new MarketSelection?[columns.Length];
        // Sorting by id first gives each column its order, as scores are only appended.
        foreach (var selection in market.selections!.OrderBy(static selection => selection.selectionId))
        {
            var other = selection.selectionId - firstOther;
            if (other >= 0 && other < others.Length)
                others[other] = selection;
            else if (FootballLabels.ScoreOf(selection.selectionId) is var (home, away))
                columns[1 + away.CompareTo(home)].Add(selection);
            else if (selection.selectionId != (int)FootballRuleCorrectScoreSelection.CorrectScore_Score_Other)
                return;
        }

        foreach (var (index, parent) in new[] { m_BettingParentLeft, m_BettingParentMiddle, m_BettingParentRight }.Index())
        {
            // With four scores the extra option goes in at place 3, before the last one. In an
            // empty column Count - 1 would be -1, on which Insert throws, so Math.Max makes it 0.
            if (others[index] is { } other)
                columns[index].Insert(Math.Max(0, columns[index].Count - 1), other);
            UITradeBettingItem.ShowAll(parent, mAllTradeBettingItems[index], MathchId, market, columns[index], isReflush);
        }
    }
}
