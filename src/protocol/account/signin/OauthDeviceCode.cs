namespace Qel.Protocol;

/// <summary>A login from a new device that waits for its code.</summary>
public class OauthDeviceCode
{
    public string? account { get; set; }
    public int timeLeft { get; set; } // seconds until another code may be asked for
    public int length { get; set; } // of the code
    public string? code { get; set; }
}
