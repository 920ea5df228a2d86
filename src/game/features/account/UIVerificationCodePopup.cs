using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Shows the code that a new device asks for.</summary>
public class UIVerificationCodePopup : UIComingPopWindow
{
    public void SetNumber(string code) { }
}
