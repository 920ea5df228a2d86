namespace Qel.Brenlo;

/// <summary>The rules of the American football league.</summary>
public class UINFLRulesPopWindow : UIPlayoffRulesPopWindow
{
    /// <summary>Opens it over the current page.</summary>
    public static void ShowNflRuleView(RuleResponseModel? model) =>
        UIPageManager.ShowPopWindow<UINFLRulesPopWindow>()?.InitView(model);
}
