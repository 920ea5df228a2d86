namespace Qel.Protocol;

/// <summary>A purchase of the user in an issue.</summary>
public class TreasureBuyNoes
{
    public long buyTime { get; set; } // Unix seconds
    public List<string>? buyNoes { get; set; } // the numbers of the units bought
}
