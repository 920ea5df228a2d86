using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The first page: it prepares the app, then lets the player sign in.</summary>
public class UILoginBasePage : UIBaseChangePage
{
    public void ShowWindowView(LoginPageContentEnum content) { }
}
