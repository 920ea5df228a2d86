namespace Qel.Protocol;

/// <summary>The code that another device waits for; empty when none does.</summary>
public class DeviceOauthModel
{
    public string? code { get; set; }
}
