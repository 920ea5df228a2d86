namespace Qel.Protocol;

/// <summary>How an issue was drawn: the public number behind it, and the purchases.</summary>
public class TreasureOpenDetailResponse
{
    public string? openSeedTitle { get; set; } // name of the public number
    public long openSeedTime { get; set; } // Unix seconds
    public string? openSeedFrom { get; set; } // where it is published
    public string? openSeedValue { get; set; }
    public List<TreasureOpenDetailOrder> orders { get; set; } = [];
}
