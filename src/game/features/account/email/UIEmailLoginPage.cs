using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Signs in by mail.</summary>
public class UIEmailLoginPage : UIComingPage
{
    protected override bool HasTopBar => false;

    public void ShowEmailTypeView(EmailType type) { }
}
