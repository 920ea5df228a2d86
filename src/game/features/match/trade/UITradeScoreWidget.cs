namespace Qel.Brenlo;

/// <summary>The markets on the final score.</summary>
public class UITradeScoreWidget() : UITradeMarketsWidget(
    GameRuleType.RuleType_DrawNoBet, GameRuleType.RuleType_ExactGoals, GameRuleType.RuleType_OddEven, GameRuleType.RuleType_CorrectScore);
