namespace Qel.Protocol;

/// <summary>The issue before the one shown.</summary>
public class TreasureLastIssuseInfor
{
    public int issueId { get; set; }
    public long issue { get; set; }
    public long openTime { get; set; } // Unix seconds
    public string? openNo { get; set; } // the winning number; empty before the draw
    public LotyIssueStatus status { get; set; }
    public string? winnerName { get; set; }
    public string? winnerAvatar { get; set; }
    public string? winnerAvatarFrame { get; set; }
    public UserIdentity winnerIdentity { get; set; }
    public int winnerBuyNum { get; set; }
}
