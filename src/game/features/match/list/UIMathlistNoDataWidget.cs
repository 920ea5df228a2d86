using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>Stands in place of an empty list of matches, perhaps with a way on.</summary>
public class UIMathlistNoDataWidget : UIBaseWidget
{
    [Element] private Text m_Tips1Text = null!;
    [Element] private Text m_Tips2Text = null!;
    [Element] private Button m_GoButton = null!;

    private Action? CllickGoCallback;

    public static UIMathlistNoDataWidget? GetNoDataWidget(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIMathlistNoDataWidget>(page, parent);

    /// <summary>Shows it; without a callback it has no button.</summary>
    public void ShowNoDataView(string tip1, string tip2, Action? clickGoCallback)
    {
        m_Tips1Text.Value = LocalizationManager.LocalizationStringCheck(tip1);
        m_Tips2Text.Value = LocalizationManager.LocalizationStringCheck(tip2);
        m_Tips2Text.Enabled = tip2.Length > 0;
        m_GoButton.Object.Active = clickGoCallback is not null;
        CllickGoCallback = clickGoCallback;
        ShowPage();
    }

    protected override void RegisterButtonEvent() =>
        m_GoButton.ClickedAfterDraw(AdvertHomeLocation.MatchInPlayGo, () => CllickGoCallback?.Invoke());
}
