namespace Qel.Brenlo;

/// <summary>What the app knows of the virtual cup.</summary>
public sealed class VirtualCupDataMgr() : LeagueDataMgr(LeagueMessages.VirtualCup, seats: 10, seatsSelf: false)
{
    static VirtualCupDataMgr() => PlayerEnd.Resets(Instance);

    /// <summary>The only one.</summary>
    public static VirtualCupDataMgr Instance { get; } = new();

    public override bool IsGuidePending => UIVirtualCupModule_Guide.CheckIfNeedShowGuide();
}
