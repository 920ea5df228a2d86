using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>A discounted coin pack.</summary>
public class RechargeConfigInfoModel
{
    public int id { get; set; }
    public double money { get; set; } // nominal price in dollars
    public double moneyPay { get; set; } // dollars to pay
    public string? discount { get; set; }
    public string? title { get; set; }
    public string? itemName { get; set; }
    public int itemNum { get; set; }
    public string? itemPic { get; set; }
    public int giftItemId { get; set; } // a BusiType
    public string? giftTip { get; set; }
    public string? giftItemName { get; set; }

    /// <summary>The gift's amount, set as it is sent (cents for Dollar) and read in whole dollars.</summary>
    [JsonIgnore]
    public int GiftItemNum
    {
        get => giftItemId == (int)BusiType.Dollar ? SentGiftItemNum / 100 : SentGiftItemNum;
        set => SentGiftItemNum = value;
    }

    [JsonInclude, JsonPropertyName("GiftItemNum")]
    internal int SentGiftItemNum { get; set; }

    public string? giftItemPic { get; set; }
    public int giftLimit { get; set; }
    public string? iapId { get; set; }
    public string? badge { get; set; }
    public int avatarFrame { get; set; }
    public int avatarFrameDay { get; set; }
    public string? promotionImgUrl { get; set; }
    public List<RechargePaymentInfoModel>? paymentInfo { get; set; }
}
