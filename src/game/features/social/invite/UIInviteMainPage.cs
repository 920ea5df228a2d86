using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Invites friends.</summary>
public class UIInviteMainPage() : UIComingPage("@Shortcut_Invite", "friends")
{
    public static UIInviteMainPage? ShowInviteView() => UIPageManager.OpenChangePage<UIInviteMainPage>(NameDefine.UIInviteMainPageName, PathDefine.UIInviteMainPagePath);
}
