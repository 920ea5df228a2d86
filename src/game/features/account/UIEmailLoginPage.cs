using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Signs in by mail.</summary>
public class UIEmailLoginPage : UIComingPage
{
    public void ShowEmailTypeView(EmailType type) { }
}
