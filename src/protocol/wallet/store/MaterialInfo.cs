/*
 * Describes one item with its gift and its price as plain values, which are neither checked nor
 * converted here.
 */
namespace Qel.Protocol;

/// <summary>An item of the redeem store.</summary>
public class MaterialInfo
{
    public string? badge { get; set; }
    public string? discount { get; set; } // the price before
    public string? fromItemName { get; set; }
    public int fromItemNum { get; set; } // price
    public string? fromItemPic { get; set; }
    public string? giftItemName { get; set; }
    public int giftItemNum { get; set; }
    public string? giftItemPic { get; set; }
    public int id { get; set; }
    public string? itemName { get; set; }
    public int itemNum { get; set; }
    public string? itemPic { get; set; }
    /// <summary>
    /// A switch over the enum needs a cast first: 3 becomes Redeem, and a field left unset reads as
    /// 0, None.
    /// </summary>
    public int requireInfo { get; set; } // a RequireInfoType
    public int timeLimit { get; set; }
    public string? title { get; set; }
}
