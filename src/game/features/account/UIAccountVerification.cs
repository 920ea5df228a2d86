using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Asks on a new device for the code that the old one shows.</summary>
public class UIAccountVerification : UIComingPopWindow
{
    public void SetDeviceInfo(string account, string accessKey, int userType, int timeLeft) { }
}
