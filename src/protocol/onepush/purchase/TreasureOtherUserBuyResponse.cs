namespace Qel.Protocol;

/// <summary>The next page of an issue's purchases.</summary>
public class TreasureOtherUserBuyResponse
{
    public int issueId { get; set; }
    public List<TreasureBuyerInfo>? buyers { get; set; }
}
