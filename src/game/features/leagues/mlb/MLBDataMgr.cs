namespace Qel.Brenlo;

/// <summary>What the app knows of the baseball league.</summary>
public sealed class MLBDataMgr() : LeagueDataMgr(LeagueMessages.MLB, seats: 20, seatsSelf: true)
{
    static MLBDataMgr() => PlayerEnd.Resets(Instance);

    /// <summary>The only one.</summary>
    public static MLBDataMgr Instance { get; } = new();

    public override bool IsGuidePending => UIMLBModule_Guide.CheckIfNeedShowGuide();
}
