namespace Qel.Protocol;

/// <summary>What every game room says about its issue: on entry and with each change.</summary>
public abstract class RoomEntryModel<TStatus> where TStatus : struct, Enum
{
    public long issue { get; set; }
    public int round { get; set; } // 1, 2 or 3
    public TStatus status { get; set; }
    public int fullTime { get; set; } // seconds of the current phase
    public int goingTime { get; set; } // seconds of it already over at sendTime
    public double bonus { get; set; } // coins won by the user in this issue
    public double coin { get; set; } // the user's balance
    public string? title { get; set; }
    public string? issueText { get; set; }
    public List<int> betLevels { get; set; } = []; // the stakes on offer, lowest first
    public long sendTime { get; set; } // Unix seconds
}
