namespace Qel.Protocol;

/// <summary>An avatar frame offered for coins.</summary>
public class ExchangeConfigItemModel
{
    public int id { get; set; }
    public string? discount { get; set; }
    public string? title { get; set; }
    public int isVip { get; set; } // 1 = for VIPs only
    public int itemId { get; set; }
    public string? itemName { get; set; }
    public BusiItemType itemType { get; set; }
    public BusiItemProType itemPropType { get; set; }
    public int itemNum { get; set; } // days; 99999 = for ever
    public string? itemPic { get; set; }
    public int giftItemId { get; set; } // a BusiType
    public string? giftItemName { get; set; }
    public int giftItemNum { get; set; }
    public string? giftItemPic { get; set; }
    public int fromItemId { get; set; } // a BusiType: what it is paid with
    public string? fromItemName { get; set; }
    public int fromItemNum { get; set; } // price
    public string? fromItemPic { get; set; }
    public string? badge { get; set; }
    public int timeLimit { get; set; }
    public RequireInfoType requireInfo { get; set; }
    public Platform platform { get; set; }
    public string? channel { get; set; }
    public int watchCount { get; set; } // above 0, a video wins it too
    public int watchGetItemNum { get; set; } // days won by a video
}
