using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Links an account of another service.</summary>
public class UIBundleAccountPage : UIComingPage
{
    public void InitView() { }
}
