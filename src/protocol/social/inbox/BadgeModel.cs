namespace Qel.Protocol;

/// <summary>The counts behind the red dots.</summary>
public class BadgeModel
{
    public int noticeNum { get; set; } // unread
    public int messageNum { get; set; } // unread
    public int missionNum { get; set; }
    public int partyNum { get; set; }
    public int praiseAlert { get; set; }
    public string? praiseUrl { get; set; }
    public int NewMissionNum { get; set; }
}
