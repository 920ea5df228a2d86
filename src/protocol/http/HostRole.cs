namespace Qel.Protocol.Http;

/// <summary>The four HTTP servers.</summary>
public enum HostRole
{
    Configuration,
    Trading,
    Information,
    Payment,
}
