using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The tasks and what they pay.</summary>
public class UITaskMainPage() : UIComingPage("@Shortcut_Tasks", "tasks")
{
    /// <summary>Opens a list; None lets the page choose.</summary>
    public static UITaskMainPage? ShowTaskView(TaskMenuEnum selectedMenu) => UIPageManager.OpenChangePage<UITaskMainPage>(NameDefine.UITaskMainPageName, PathDefine.UITaskMaminPagePath);
}
