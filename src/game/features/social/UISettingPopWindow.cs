using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Music, sounds, language and the account.</summary>
public class UISettingPopWindow : UIComingPopWindow
{
    /// <summary>Signs the player out.</summary>
    public static void OnLogOutClick() => OauthModuleManager.RequestLogoutOauth();
}
