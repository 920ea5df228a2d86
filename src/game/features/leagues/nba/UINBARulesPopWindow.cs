namespace Qel.Brenlo;

/// <summary>The rules of the basketball league.</summary>
public class UINBARulesPopWindow : UIPlayoffRulesPopWindow
{
    /// <summary>Opens it over the current page.</summary>
    public static void ShowNBARuleView(RuleResponseModel? model) =>
        UIPageManager.ShowPopWindow<UINBARulesPopWindow>()?.InitView(model);
}
