namespace Qel.Brenlo;

/// <summary>The tasks of a player's first days.</summary>
public class UITaskNoviceWidget() : UITaskDaily_NoviceBaseWidget(isNoviceWidget: true)
{
    /// <summary>The page's list, made if it has none.</summary>
    public static UITaskNoviceWidget? ShowNoviceTask(UIBasePage parentPage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UITaskNoviceWidget>(
            NameDefine.UITaskNoviceWidgetName, PathDefine.UITaskNoviceWidgetPath, parentPage, parent);

    /// <summary>The first row in view, for a tutorial to point at.</summary>
    public void GetNewGuideTask(out LayoutRect? firstRow) => firstRow = TaskList.Rows.FirstOrDefault()?.Rect;
}
