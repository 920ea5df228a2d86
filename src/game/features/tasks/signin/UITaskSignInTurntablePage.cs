using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The wheel for signing in.</summary>
public class UITaskSignInTurntablePage : UIComingPage
{
    public static UITaskSignInTurntablePage? GetTaskSignInTurntablePage(int itemCount, string itemPath) =>
        UIPageManager.OpenChangePage<UITaskSignInTurntablePage>(NameDefine.UITaskSignInTurntablePageName, PathDefine.UITaskSignInTurntablePagePath);
}
