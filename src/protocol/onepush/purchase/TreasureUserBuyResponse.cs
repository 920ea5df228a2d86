namespace Qel.Protocol;

/// <summary>Push: other users have bought.</summary>
public class TreasureUserBuyResponse
{
    public int issueId { get; set; }
    public int leftUnit { get; set; }
    public List<TreasureBuyerInfo>? buyers { get; set; }
}
