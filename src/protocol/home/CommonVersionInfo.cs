namespace Qel.Protocol;

/// <summary>What the app must know before it goes on: features, upgrades, terms.</summary>
public class CommonVersionInfo
{
    public long goBit { get; set; } // feature mask
    public long goBitEx { get; set; } // second feature mask
    public int serverTime { get; set; }
    public string? version { get; set; } // the newest; an older app is offered the upgrade
    public string? forceVersion { get; set; } // an app older than this must upgrade
    public long interval { get; set; } // seconds between two offers
    public string? url { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }
    public string? imageUrl { get; set; }
    public string? protocolVersion { get; set; } // of the terms and the privacy text
    public CommonDataCheck? dataCheck { get; set; }
}
