namespace Qel.Protocol;

/// <summary>One stop or restart of the match clock.</summary>
public class MatchTimeline
{
    public int stop { get; set; } // 0 = the clock runs from then on; above 0 it stops there
    public MatchStage stage { get; set; }
    public long time { get; set; } // Unix seconds
}
