namespace Qel.Protocol;

/// <summary>The answer to a purchase.</summary>
public class TreasureBuyResponse
{
    public int issueId { get; set; }
    public int issue { get; set; }
    public int leftUnit { get; set; }
    public double money { get; set; } // the user's cash balance afterwards, dollars
    public TreasureBuyInfor? buyNoes { get; set; } // without unit numbers the purchase has failed
    public List<VoucherModuleResponse>? vouchers { get; set; } // the vouchers left
    public long frozenTime { get; set; } // the user can't buy before it, Unix seconds
}
