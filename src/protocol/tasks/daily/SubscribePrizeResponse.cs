namespace Qel.Protocol;

/// <summary>A prize of the subscription.</summary>
public class SubscribePrizeResponse
{
    public int itemId { get; set; } // as in BusiType
    public double itemNum { get; set; } // cents for cash
    public string? itemPic { get; set; }
}
