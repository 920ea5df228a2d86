namespace Qel.Brenlo;

/// <summary>The tasks of today.</summary>
public class UITaskDailyWidget() : UITaskDaily_NoviceBaseWidget(isNoviceWidget: false)
{
    /// <summary>The page's list, made if it has none.</summary>
    public static UITaskDailyWidget? ShowDailyTask(UIBasePage parentPage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UITaskDailyWidget>(
            NameDefine.UITaskDailyWidgetName, PathDefine.UITaskDailyWidgetPath, parentPage, parent);
}
