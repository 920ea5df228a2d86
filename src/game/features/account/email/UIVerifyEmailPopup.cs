using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Links a mail address.</summary>
public class UIVerifyEmailPopup : UIComingPopWindow
{
    public void SetPanelShow(bool isShow, EmailBindEntry entry) { }
}
