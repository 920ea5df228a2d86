using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>The line that stands in place of an empty list.</summary>
public class UINoDataTipWidget : UIBaseWidget
{
    [Element] private Text m_notHaveMatchDescText = null!;

    /// <summary>The page's line, made and shown when it has none.</summary>
    public static UINoDataTipWidget? GetNoDataWidget(SceneObject? parent, UIBasePage basePage) =>
        UIPageManager.GetOrCreateWidgetInstance<UINoDataTipWidget>(basePage, parent);

    public void ShowNoDataContent(string tip)
    {
        ShowPage();
        m_notHaveMatchDescText.Value = tip;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (m_notHaveMatchDescText.Value.Length == 0)
            m_notHaveMatchDescText.Value = LocalizationManager.GetLocalizationByKey("@haveNoData");
    }
}
