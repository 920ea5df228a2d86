namespace Qel.Brenlo;

/// <summary>A task in a list, with what its row has measured.</summary>
public sealed class UINewMissionItem(NewMissionItem missionItem)
{
    /// <summary>The task as the server sent it.</summary>
    public NewMissionItem MissionItem => missionItem;

    /// <summary>How many lines its rewards take.</summary>
    public int mRewardContentRowCount { get; set; } = 1;

    /// <summary>Whether they have still to be measured.</summary>
    public bool IsNeedCaculate { get; set; } = true;
}
