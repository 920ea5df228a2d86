namespace Qel.Protocol;

/// <summary>All tasks of the user and the sign-in state.</summary>
public class NewMissionListResponse
{
    public List<NewMissionItem> NewUser { get; set; } = []; // tasks of a new user
    public List<NewMissionItem> Day { get; set; } = [];
    public List<NewMissionItem> Grow { get; set; } = [];
    public List<MarqueeModel> Marquess { get; set; } = []; // the broadcast above the lists
    public LoginSignInfo? signInfo { get; set; }
    public int advertNextSeconds { get; set; } // seconds until the next video task
    public int GuestShowMaxCount { get; set; } // how often a day the tip before a task shows
    public int maxSignMoney { get; set; }
}
