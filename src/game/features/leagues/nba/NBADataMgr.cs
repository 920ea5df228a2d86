namespace Qel.Brenlo;

/// <summary>What the app knows of the basketball league.</summary>
public sealed class NBADataMgr() : LeagueDataMgr(LeagueMessages.NBA, seats: 20, seatsSelf: true)
{
    static NBADataMgr() => PlayerEnd.Resets(Instance);

    /// <summary>The only one.</summary>
    public static NBADataMgr Instance { get; } = new();

    public override bool IsGuidePending => UINBAModule_Guide.CheckIfNeedShowGuide();
}
