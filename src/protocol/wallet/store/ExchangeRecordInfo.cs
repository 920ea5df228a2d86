/*
 * Holds one redemption as plain data: the order, the recipient's details, the shipment and the
 * item received, with texts null until set.
 */
namespace Qel.Protocol;

/// <summary>A past redemption.</summary>
public class ExchangeRecordInfo
{
    public int id { get; set; }
    public string? orderNo { get; set; }
    public string? thirdAccount { get; set; } // card number of a virtual item
    public string? mobile { get; set; }
    public string? name { get; set; }
    public string? address { get; set; }
    public string? expressName { get; set; }
    public string? expressNo { get; set; }
    public int status { get; set; }
    public long time { get; set; }
    public int toItemId { get; set; }
    public int toItemNum { get; set; }
    public string? toItemName { get; set; }
    public string? toItemPic { get; set; }
    public string? tips { get; set; }
    /// <summary>
    /// Cast it before comparing: 1 is Account, but an int can also hold numbers that the enum
    /// doesn't name.
    /// </summary>
    public int requireInfo { get; set; } // a RequireInfoType
}
