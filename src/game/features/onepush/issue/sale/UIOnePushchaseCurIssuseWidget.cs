namespace Qel.Brenlo;

/// <summary>Says above the title that this issue was cancelled.</summary>
public class UIOnePushchaseCurIssuseWidget : UIBaseWidget
{
    public static UIOnePushchaseCurIssuseWidget? GetCurIssuseCancelWidget(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseCurIssuseWidget>(page, parent);

    /// <summary>Brings the place that it stands in before its siblings.</summary>
    public void SetParentFirstIndex() => transform?.Parent?.SiblingIndex = 0;
}
