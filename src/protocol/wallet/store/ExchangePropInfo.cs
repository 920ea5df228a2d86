/*
 * Carries one offer as plain data: the item, the gift that comes with it, and the price as an
 * amount of a named item.
 */
namespace Qel.Protocol;

/// <summary>An item offered for coins.</summary>
public class ExchangePropInfo
{
    public int id { get; set; }
    public string? discount { get; set; }
    public string? title { get; set; }
    public string? itemName { get; set; }
    public int itemNum { get; set; }
    public string? itemPic { get; set; }
    public string? giftItemName { get; set; }
    public int giftItemNum { get; set; }
    public string? giftItemPic { get; set; }
    public string? fromItemName { get; set; }
    public int fromItemNum { get; set; } // price
    public string? fromItemPic { get; set; }
    public string? badge { get; set; }
    public int timeLimit { get; set; }
    /// <summary>
    /// Needs a cast to compare with the enum, which ExchangeConfigItemModel uses directly; 2 is
    /// Address.
    /// </summary>
    public int requireInfo { get; set; } // a RequireInfoType
    public int isVip { get; set; } // 1 = for VIPs only
}
