namespace Qel.Brenlo;

/// <summary>The markets that most players want: result, goals and handicap.</summary>
public class UITradeHotEventWidget() : UITradeMarketsWidget(
    GameRuleType.RuleType_MatchOdds, GameRuleType.RuleType_OverUnder, GameRuleType.RuleType_AsianHandicap)
{
    public UITradeBettingItem? GetFirstBetItemForGuide() =>
        mAllTradeClassifyItems.FirstOrDefault()?.Object.Below<UITradeBettingItem>(withInactive: false).FirstOrDefault();

    public void OnGuideHotMenuBetItemClick() => GetFirstBetItemForGuide()?.OnBettingItemClick();
}
