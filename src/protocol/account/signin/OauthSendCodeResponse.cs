namespace Qel.Protocol;

/// <summary>The code that binds a phone: the user texts it to a number.</summary>
public class OauthSendCodeResponse
{
    public int timeLeft { get; set; } // seconds until another may be asked for
    public string? code { get; set; }
    public string? toPhone { get; set; }
}
