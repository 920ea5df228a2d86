namespace Qel.Protocol;

/// <summary>The prizes of a subscribed day.</summary>
public class ReceivePrizeResponse : NewsReply
{
    public int result { get; set; } // 1 = success
    public List<SubscribePrizeResponse>? prizes { get; set; }
}
