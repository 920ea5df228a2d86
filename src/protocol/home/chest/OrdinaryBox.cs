namespace Qel.Protocol;

/// <summary>The chest that opens for a video or for coins.</summary>
public class OrdinaryBox
{
    public string? boxDescribe { get; set; }
    public bool canLuckDrawWithTime { get; set; }
    public bool canLuckDrawWithCoin { get; set; }
    public long nextLuckDrawTime { get; set; } // next opening for a video
    public bool coinMaxed { get; set; } // today's openings for coins are used up
    public double needCoin { get; set; }
    public double hasCoin { get; set; }
}
