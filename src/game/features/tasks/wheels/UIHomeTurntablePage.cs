using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The wheel for the time spent in the app.</summary>
public class UIHomeTurntablePage() : UIComingPage("@HomeMenu_DayOnline", "wheel")
{
    public static UIHomeTurntablePage? ShowHomeTurntablePage(string? itemsPic, int itemCount) =>
        UIPageManager.OpenChangePage<UIHomeTurntablePage>(NameDefine.UIHomeTurntablePageName, PathDefine.UIHomeTurntablePagePath);
}
