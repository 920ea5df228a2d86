namespace Qel.Protocol;

/// <summary>The addresses in use: four HTTP bases, each ending in "/v1", and the socket servers.</summary>
public class ConfigHostsConfigHosts
{
    public string? configHost { get; set; }
    public string? tradeHost { get; set; }
    public string? infoHost { get; set; }
    public string? partyHost { get; set; } // payments
    public SocketHost matchHost { get; set; } = new();
    public SocketHost infoServerHost { get; set; } = new();
    public SocketHost simulateCupHost { get; set; } = new();
    public SocketHost sicBoHost { get; set; } = new();
    public SocketHost treasureHost { get; set; } = new();
}
