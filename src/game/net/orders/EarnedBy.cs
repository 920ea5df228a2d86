namespace Qel.Brenlo;

/// <summary>The video that has paid for an order.</summary>
/// <param name="Purpose">What it was watched for.</param>
/// <param name="Uid">Who has watched it. His login may have ended meanwhile.</param>
/// <param name="Page">How often the page had changed when it began.</param>
internal sealed record EarnedBy(WatchType Purpose, long Uid, int Page)
{
    /// <summary>Whether it gives the player something. What takes from him happens only when he presses.</summary>
    public bool IsGift => Purpose != WatchType.Withdraw;
}
