namespace Qel.Protocol;

/// <summary>The user's subscription and its prizes.</summary>
public class GetSubscribeInfoResponse
{
    public int isNewUser { get; set; }
    public int subscribeId { get; set; } // 0 without a subscription
    public long subscribeTime { get; set; } // Unix seconds; the prize is due from the next local day on
    public string? subtitleTip { get; set; }
    public List<SubscribePrizeResponse> prizes { get; set; } = [];
}
