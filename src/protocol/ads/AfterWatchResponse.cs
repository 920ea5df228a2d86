namespace Qel.Protocol;

/// <summary>The reward of a watched video.</summary>
public class AfterWatchResponse
{
    public int watchCount { get; set; } // videos left
    public int itemNum { get; set; }
    public int NextSeconds { get; set; } // until the next video
    public AccountMemberInfo? memberInfo { get; set; }
}
