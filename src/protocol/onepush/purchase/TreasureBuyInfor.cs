namespace Qel.Protocol;

/// <summary>The units of a purchase.</summary>
public class TreasureBuyInfor
{
    public int orderId { get; set; }
    public long buyTime { get; set; } // Unix seconds
    public List<string>? buyNoes { get; set; } // the numbers of the units bought
}
