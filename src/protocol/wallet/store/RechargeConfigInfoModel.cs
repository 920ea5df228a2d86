using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>A discounted coin pack.</summary>
public class RechargeConfigInfoModel : CoinPack
{
    public int giftItemId { get; set; } // a BusiType

    /// <summary>The gift's amount, set as it is sent (cents for Dollar) and read in whole dollars.</summary>
    [JsonIgnore]
    public int GiftItemNum
    {
        get => giftItemId == (int)BusiType.Dollar ? SentGiftItemNum / 100 : SentGiftItemNum;
        set => SentGiftItemNum = value;
    }

    [JsonInclude, JsonPropertyName("GiftItemNum")]
    internal int SentGiftItemNum { get; set; }

    public List<RechargePaymentInfoModel>? paymentInfo { get; set; }
}
