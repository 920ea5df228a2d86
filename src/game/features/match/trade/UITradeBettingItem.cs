/*
 * Draws one option of a market, keeps it up to date and lets a tap choose it. The pick itself
 * lives in MatchTradeDataMgr; IsSelected is a cell's own copy, which decides its colours. A tap
 * records the pick first and then sends a message, on which each active cell compares itself with
 * the record, so that the old pick loses its mark. A refresh goes through
 * ShowTradeBettingItemView, which skips unchanged cells and, for the pick, passes the new odds on
 * to the bet panel.
 */
using Corvane.Localization;
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>One option of a market with its odds. A tap makes it the pick, a second one drops it.</summary>
public class UITradeBettingItem : Component
{
    /// <summary>The labels of "any other score" are long.</summary>
    private const int S_OtherScoreFontSize = 18;

    private static readonly Color S_PlainLabel = ColorExpand.HtmToColor("#DEC8FF");
    private static readonly Color S_Picked = ColorExpand.HtmToColor("#5A2900");
    private static readonly Color S_Unavailable = ColorExpand.HtmToColor("#9C8CC4");

    [Element] private Text m_LeftText = null!;
    [Element] private Text m_RightText = null!;
    [Element] private UIOddsTrend m_Trend = null!;

    private Image mBackground = null!;
    private int mLabelFontSize;
    /// <summary>
    /// The odds of the last fill, kept also when nothing was drawn, so that each refresh is
    /// compared with the one just before it.
    /// </summary>
    private double mPreviousShowOdds;

    public int MatchId { get; private set; }

    public GameRuleType mGameRuleType { get; private set; }

    public MatchMarketModel? mGameMarket { get; private set; }

    public MarketSelection? mGameSelection { get; private set; }

    public bool IsSelected { get; private set; }

    /// <summary>1 when the last refresh raised the odds, -1 when it lowered them.</summary>
    public int mIsOddChange { get; private set; }

    public long MarketID => mGameMarket?.marketId ?? -1;

    /// <summary>
    /// A cell without a selection counts as closed too, so it can't be tapped into a bet before it
    /// is filled.
    /// </summary>
    public bool IsSuspend => mGameSelection is not { state: MarcketSelectionState.SelectionState_Default };

    public string TradeBettingItemLeftStr => m_LeftText.Value;

    public string TradeBettingItemRightStr => m_RightText.Value;

    /// <summary>
    /// CheckIfSelectTargetItem isn't given the market, so that is compared here. A cell without a
    /// market has the id -1, which doesn't equal the null of a missing pick.
    /// </summary>
    private bool IsPick => MarketID == MatchTradeDataMgr.mCurMatchMarketModel?.marketId
        && MatchTradeDataMgr.CheckIfSelectTargetItem(mGameRuleType, mGameSelection);

    /// <summary>Gives the parent one cell for each of these options; <paramref name="cells"/> keeps those that were made so far.</summary>
    public static void ShowAll(
        SceneObject parent, List<UITradeBettingItem> cells,
        int matchId, MatchMarketModel market, List<MarketSelection> selections, bool isReflush)
    {
        UIDynamicListHelper.GetMatchUIItems(
            parent, selections.Count, PathDefine.UITradeBettingItemPath, item => cells.Add(item.GetOrAdd<UITradeBettingItem>()));
        // Zip stops at the shorter list, so cells left over from a longer market are not filled.
        foreach (var (cell, selection) in cells.Zip(selections))
            cell.ShowTradeBettingItemView(matchId, market.playType, market, selection, isReflush);
    }

    /// <summary>Fills the cell. A refresh of the same option draws only when its odds have moved, or it has opened or closed.</summary>
    public void ShowTradeBettingItemView(
        int matchId, GameRuleType ruleType, MatchMarketModel market, MarketSelection selection, bool isReflush)
    {
        // Cells are used again for other options, as when a goal shifts the lines: equal odds don't make it the same bet.
        var isSame = isReflush && matchId == MatchId && market.marketId == MarketID && selection.selectionId == mGameSelection?.selectionId;
        // This and the next line compare with the values of the last fill, so they must stay above
        // the assignments that overwrite them.
        var isAsOpen = selection.state == mGameSelection?.state;
        // Odds that go from 1.85 to 1.92 give 1, back again -1. A cell that now holds another
        // option gives 0, since its old odds belong to a different bet.
        mIsOddChange = isSame ? selection.backOdds.CompareTo(mPreviousShowOdds) : 0;
        MatchId = matchId;
        mGameRuleType = ruleType;
        mGameMarket = market;
        mGameSelection = selection;
        mPreviousShowOdds = selection.backOdds;
        if (isSame && isAsOpen && mIsOddChange == 0)
            return;

        var label = FootballLabels.Selection(ruleType, selection.selectionId, LocalizationManager.GetLocalizationByKey);
        var isOtherScore = ruleType == GameRuleType.RuleType_CorrectScore && FootballLabels.ScoreOf(selection.selectionId) is null;
        // An option without a known label keeps the text that the cell had.
        m_LeftText.Value = label ?? m_LeftText.Value;
        m_LeftText.FontSize = isOtherScore ? S_OtherScoreFontSize : mLabelFontSize;
        m_RightText.Value = Plain(selection.backOdds);
        m_Trend.Show(mIsOddChange);
        // A first fill clears the mark; a refresh takes it from the recorded pick, which also
        // restores it after the cell was hidden.
        Mark(isReflush && IsPick);
        if (IsSelected)
            TellNewOdds(market, selection);
    }

    public void OnBettingItemClick()
    {
        // From here on IsSelected is the new state: a second tap has turned it false, and the
        // record below then gets null for both market and selection.
        Mark(!IsSuspend && !IsSelected);
        if (IsSuspend)
            return;

        MatchTradeDataMgr.RecordSelectBettingInfor(IsSelected ? mGameMarket : null, IsSelected ? mGameSelection : null);
        // This comes after the record, because the handlers read the pick through IsPick. The cell
        // gets its own message too and comes to the same result.
        EventTrigger.TriggerMessage<UITradeBettingItem?>((int)UIEventUsage.NotifySelectBettingContentChange, this);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        mBackground = Object.Get<Image>()!;
        // Kept because a long label overwrites the size, and a cell used again must get it back.
        mLabelFontSize = m_LeftText.FontSize;
        Object.Get<Button>()!.Clicked += OnBettingItemClick;
    }

    protected override void OnActivated()
    {
        // The handlers last only while the cell is active, and each must be removed again in
        // OnDeactivated with the same types.
        EventTrigger.RegisterMessageHandler<UITradeBettingItem?>(
            (int)UIEventUsage.NotifySelectBettingContentChange, OnNotifySelectBettingContentChange);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseCloseTradeOperateWidget, OnResponseCloseTradeOperateWidget);
        EventTrigger.RegisterMessageHandler<MatchBetResponse?>(
            (int)UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, OnResponseTradeBetting);
    }

    protected override void OnDeactivated()
    {
        EventTrigger.UnRegisterMessageHandler<UITradeBettingItem?>(
            (int)UIEventUsage.NotifySelectBettingContentChange, OnNotifySelectBettingContentChange);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.ResponseCloseTradeOperateWidget, OnResponseCloseTradeOperateWidget);
        EventTrigger.UnRegisterMessageHandler<MatchBetResponse?>(
            (int)UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, OnResponseTradeBetting);

        // Its next refresh draws it anew, and finds out then whether it is still the pick.
        IsSelected = false;
        // With no selection the same-option test of the next fill fails, so it can't return early.
        // The change is then 0, and no arrow shows for odds that moved while the cell was hidden.
        mGameSelection = null;
    }

    /// <summary>
    /// A null cell in the message unmarks this one, since its missing market id equals no id.
    /// </summary>
    private void OnNotifySelectBettingContentChange(int messageId, UITradeBettingItem? tapped) =>
        Mark(tapped?.MarketID == MarketID && IsPick);

    private void OnResponseCloseTradeOperateWidget(int messageId) => Mark(false);

    private void OnResponseTradeBetting(int messageId, MatchBetResponse? response) => Mark(IsSelected && response is not null);

    /// <summary>The bet panel goes with the pick, and shows its texts.</summary>
    private void TellNewOdds(MatchMarketModel market, MarketSelection selection)
    {
        // The record still holds the odds from before this refresh; the panel replaces them when
        // it gets the message. The odds can also be equal here, as when the option has only
        // reopened, so false doesn't prove a fall.
        var hasRisen = selection.backOdds > MatchTradeDataMgr.mCurMarketSelection!.backOdds;
        var marketName = UITradeClssifyItem.GetTradeClissifyTtitleView(mGameRuleType);
        // The panel reads these by position: option, odds, market.
        string[] texts = [TradeBettingItemLeftStr, TradeBettingItemRightStr, marketName];
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseTradeBettinOddsChange, selection, market, hasRisen, texts);
    }

    private void Mark(bool isSelected)
    {
        IsSelected = isSelected;
        UpdateTradeBettingState();
    }

    private void UpdateTradeBettingState()
    {
        // Closed comes before picked, so a pick whose option closes looks unavailable though
        // IsSelected stays true.
        if (IsSuspend)
            Paint(SpritePathDefine.Saizhong_bukeyongPath, S_Unavailable, S_Unavailable);
        else if (IsSelected)
            Paint(SpritePathDefine.Saizhong_xuanzhongPath, S_Picked, S_Picked);
        else
            Paint(SpritePathDefine.Saizhong_xuanxiang_buttonPath, S_PlainLabel, Color.White);
    }

    private void Paint(string background, Color label, Color odds)
    {
        mBackground.ShowSprite(background);
        m_LeftText.Color = label;
        m_RightText.Color = odds;
    }
}
