namespace Qel.Protocol;

/// <summary>A login code was sent.</summary>
public class OauthSendResponseModel
{
    public int timeLeft { get; set; } // seconds until another may be asked for
    public string? code { get; set; }
}
