namespace Qel.Protocol;

/// <summary>The day's videos and the coins that they give.</summary>
public class WatchAdvertResponse
{
    public int TodayCount { get; set; }
    public int DayCount { get; set; }
    public int NextSeconds { get; set; } // until the next video
    public int CoinsCount { get; set; } // for each video
    public AccountMemberInfo? MemberInfo { get; set; }
}
