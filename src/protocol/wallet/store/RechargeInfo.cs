using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>A coin pack of the store.</summary>
public class RechargeInfo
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
    public BusiType giftItemId { get; set; }
    public string? giftItemName { get; set; }

    /// <summary>The gift's amount, set as it is sent (whole cents for Dollar) and read in dollars.</summary>
    [JsonIgnore]
    public double GiftItemNum
    {
        get => giftItemId == BusiType.Dollar ? SentGiftItemNum / 100.0 : SentGiftItemNum;
        set => SentGiftItemNum = (int)value;
    }

    [JsonInclude, JsonPropertyName("GiftItemNum")]
    internal int SentGiftItemNum { get; set; }

    public string? giftItemPic { get; set; }
    public int giftLimit { get; set; } // purchases with gift left
    public string? iapId { get; set; } // product in the platform's store
    public string? badge { get; set; } // picture
    public string? minVersion { get; set; }
    public string? maxVersion { get; set; }
    public int avatarFrame { get; set; }
    public int avatarFrameDay { get; set; }
    public string? avatarPic { get; set; }
    public RechargeType rechargeType { get; set; } // the list it belongs to
    public string? promotionImgUrl { get; set; }
    public int promotionLimit { get; set; } // purchases left
    public List<RechargePaymentInfo> paymentInfo { get; set; } = [];
    public long giftTargetValue { get; set; } // 1 = offered as a double offer
    public int dayGiftLimit { get; set; }
    public long giftEndTime { get; set; } // seconds
    public double giftPrize { get; set; } // dollars
}
