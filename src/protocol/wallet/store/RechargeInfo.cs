using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>A coin pack of the store.</summary>
public class RechargeInfo : CoinPack
{
    public BusiType giftItemId { get; set; }

    /// <summary>The gift's amount, set as it is sent (whole cents for Dollar) and read in dollars.</summary>
    [JsonIgnore]
    public double GiftItemNum
    {
        get => giftItemId == BusiType.Dollar ? SentGiftItemNum / 100.0 : SentGiftItemNum;
        set => SentGiftItemNum = (int)value;
    }

    [JsonInclude, JsonPropertyName("GiftItemNum")]
    internal int SentGiftItemNum { get; set; }

    public string? minVersion { get; set; }
    public string? maxVersion { get; set; }
    public string? avatarPic { get; set; }
    public RechargeType rechargeType { get; set; } // the list it belongs to
    public int promotionLimit { get; set; } // purchases left
    public List<RechargePaymentInfo> paymentInfo { get; set; } = [];
    public long giftTargetValue { get; set; } // 1 = offered as a double offer
    public int dayGiftLimit { get; set; }
    public long giftEndTime { get; set; } // seconds
    public double giftPrize { get; set; } // dollars
}
