namespace Qel.Brenlo;

/// <summary>What the app knows of the American football league.</summary>
public sealed class NFLDataMgr() : LeagueDataMgr(LeagueMessages.NFL, seats: 20, seatsSelf: false)
{
    static NFLDataMgr() => PlayerEnd.Resets(Instance);

    /// <summary>The only one.</summary>
    public static NFLDataMgr Instance { get; } = new();

    public override bool IsGuidePending => UINFLModule_Guide.CheckIfNeedShowGuide();
}
