/*
 * Logs in with a test account once a question is answered. Each subclass hands the base its
 * service, the name of its call and its two messages, and its login method only starts LogIn. Yes
 * sends the account with its proof, Fail sends the error message, and No sends neither.
 */
using Engine;
using Qel.Protocol;

namespace Device;

/// <summary>Logs in with a test account of another service, which the game's server knows by its proof.</summary>
public abstract class AccountPlugin(string service, string call, string success, string error) : Plugin
{
    protected void LogIn()
    {
        // The same service and device id give the same account each time.
        var account = $"{service.ToLowerInvariant()}-{Host.DeviceId}";
        Phone.Ask(new Question(call, "key", Phone.Say("@Device_LogIn", service), Phone.Say("@Device_LogInYes"), decision =>
        {
            if (decision == Decision.Yes)
                Phone.Send(success, $"{account}|{TestProof.Of(account)}");
            else if (decision == Decision.Fail)
                Phone.Send(error);
        }));
    }
}

public sealed class FacebookPluginManager() : AccountPlugin("Facebook", "loginFb", "FBLoginSuccess", "FBLoginError")
{
    public void loginFb() => LogIn();

    public void logOutFb() { }
}

public sealed class GooglePluginManager() : AccountPlugin("Google", "loginGoogle", "GoogleLoginSuccess", "GoogleLoginError")
{
    public void loginGoogle() => LogIn();

    public void logOutGoogle() { }
}
