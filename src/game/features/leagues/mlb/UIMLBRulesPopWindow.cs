namespace Qel.Brenlo;

/// <summary>The rules of the baseball league.</summary>
public class UIMLBRulesPopWindow : UIPlayoffRulesPopWindow
{
    /// <summary>Opens it over the current page.</summary>
    public static void ShowMlbRuleView(RuleResponseModel? model) =>
        UIPageManager.ShowPopWindow<UIMLBRulesPopWindow>()?.InitView(model);
}
