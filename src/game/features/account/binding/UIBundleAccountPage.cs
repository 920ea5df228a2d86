using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Links an account of another service.</summary>
public class UIBundleAccountPage() : UIComingPage("@BindAccountTip2", "devices")
{
    public void InitView() { }
}
