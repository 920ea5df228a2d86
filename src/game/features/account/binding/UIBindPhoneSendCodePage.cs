using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Has the player send a code from the phone that is to be linked.</summary>
public class UIBindPhoneSendCodePage : UIComingPage
{
    public void InitView(OauthSendCodeResponse model, string countryCode, string phone) { }
}
