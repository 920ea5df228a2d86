using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The player's tasks.</summary>
public sealed class MissionDataMgr : Single<MissionDataMgr>
{
    /// <summary>The last answer about tasks, with the messages of the top bar.</summary>
    public static NewMissionListResponse? missionInfo { get; private set; }

    public static void SavaMission(NewMissionListResponse? list) => missionInfo = list;
}
