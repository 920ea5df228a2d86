using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The step of the first tutorial that points at a task.</summary>
public static class UIHmePage_Guide3
{
    public static NewMissionListResponse GetHomeGuideTask() => new();

    public static List<MissionViewItemModel> GetGuideTaskReceive() => [];
}
