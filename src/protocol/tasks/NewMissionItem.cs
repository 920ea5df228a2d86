namespace Qel.Protocol;

/// <summary>A task.</summary>
public class NewMissionItem
{
    public int id { get; set; }
    public string? title { get; set; }
    public int tragetValue { get; set; } // how often it has to be done
    public MissionType Type { get; set; }
    public int isNew { get; set; }
    public long currentValue { get; set; }
    public MissionStatus status { get; set; }
    public int recordId { get; set; } // receiving the reward names it
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public int missionIsLock { get; set; } // 1 when a video has to unlock the task first
    public GameId lockedGameId { get; set; }
    public int isLock { get; set; } // 1 when the game lockedGameId is still locked
    public MissionTimeType timeType { get; set; }
    public long EndAt { get; set; } // Unix seconds; 0 for a task without an end
    public List<MissionViewItemModel> PrizeItems { get; set; } = [];
}
