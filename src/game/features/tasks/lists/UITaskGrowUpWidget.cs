/*
 * Shows the growth tasks with what UITaskListWidget already does; this class adds only its menu,
 * its scroller, its layout values and a way to get the page's instance.
 */
namespace Qel.Brenlo;

/// <summary>The tasks that last.</summary>
public class UITaskGrowUpWidget() : UITaskListWidget(TaskMenuEnum.Growth)
{
    [Element] private RecyclingList m_GrowUpTaskList = null!;

    protected override RecyclingList TaskList => m_GrowUpTaskList;
    protected override (float, float) ListTop => (90, 0);

    /// <summary>The page's list, made if it has none.</summary>
    public static UITaskGrowUpWidget? ShowGrowUpTask(UIBasePage parentPage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UITaskGrowUpWidget>(
            NameDefine.UITaskGrowUpWidgetName, PathDefine.UITaskGrowUpWidgetPath, parentPage, parent);
}
