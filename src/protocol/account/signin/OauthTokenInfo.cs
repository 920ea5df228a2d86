namespace Qel.Protocol;

/// <summary>An access token. HTTP sends type and value, sockets the value alone.</summary>
public class OauthTokenInfo
{
    public string? tokenValue { get; set; }
    public int expires { get; set; }
    public string? tokenType { get; set; }
}
