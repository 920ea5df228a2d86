namespace Qel.Protocol;

/// <summary>One entry of the account's history.</summary>
public class RecordCoin
{
    public long channel { get; set; }
    public long createdAt { get; set; }
    public double deal { get; set; } // without sign; dollars for cash
    public string? dealComment { get; set; }
    public int dealType { get; set; }
    public int gameId { get; set; }
    public string? gotag { get; set; }
    public int id { get; set; }
    public int itemId { get; set; } // a BusiType
    public string? opName { get; set; }
    public int orderId { get; set; }
    public string? orderNo { get; set; }
    public int platform { get; set; }
    public string? recordNo { get; set; }
    public string? remark { get; set; }
    public double rest { get; set; } // balance after it
    public int tradeType { get; set; } // below 0 = money out
    public long uid { get; set; }
}
