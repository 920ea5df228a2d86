namespace Qel.Protocol;

/// <summary>The reward of a task or of the home wheel; it may bring the new task lists along.</summary>
public class NewMissionWithMemberResponse : NewMissionListResponse
{
    public int recordId { get; set; } // doubling the reward names it
    public AccountMemberInfo? memberInfo { get; set; }
    public int isDouble { get; set; } // 1 when a video can multiply the reward by multiple
    public double multiple { get; set; }
    public string? ItemsPic { get; set; } // the wheel's picture and its number of cells
    public int ItemCount { get; set; }
}
