using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Signs in by phone.</summary>
public class UIPhoneLoginBasePage : UIBaseChangePage
{
    public void ShowWindowView(PhoneLoginContentEnum content) { }
}
