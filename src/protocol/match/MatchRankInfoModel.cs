namespace Qel.Protocol;

/// <summary>A place in the ranking.</summary>
public class MatchRankInfoModel
{
    public long uid { get; set; }
    public string? username { get; set; }
    public string? avatar { get; set; }
    public string? avatarFrame { get; set; }
    public int rank { get; set; } // from 1
    public long sum { get; set; } // coins staked, or the profit rate in hundredths of a percent
    public UserIdentity userIdentity { get; set; }
}
