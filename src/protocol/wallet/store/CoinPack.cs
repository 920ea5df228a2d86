namespace Qel.Protocol;

/// <summary>What both lists of coin packs say of a pack.</summary>
public abstract class CoinPack
{
    public int id { get; set; }
    public double money { get; set; } // nominal price in dollars
    public double moneyPay { get; set; } // dollars to pay
    public string? discount { get; set; }
    public string? title { get; set; }
    public string? itemName { get; set; }
    public int itemNum { get; set; }
    public string? itemPic { get; set; }
    public string? giftTip { get; set; }
    public string? giftItemName { get; set; }
    public string? giftItemPic { get; set; }
    public int giftLimit { get; set; } // purchases with gift left
    public string? iapId { get; set; } // product in the platform's store
    public string? badge { get; set; } // picture
    public int avatarFrame { get; set; }
    public int avatarFrameDay { get; set; }
    public string? promotionImgUrl { get; set; }
}
