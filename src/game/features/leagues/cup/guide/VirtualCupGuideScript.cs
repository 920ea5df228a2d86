namespace Qel.Brenlo;

/// <summary>
/// The small cup that the tutorial plays: two matches and a final, and the team that the player backs wins both of its own.
/// </summary>
public static class VirtualCupGuideScript
{
    /// <summary>The team that the player backs, and his two stakes.</summary>
    public const int BetTeamId = 4, GuideBetAmount = 100, FinalBetAmount = 1000;

    /// <summary>The odds by which the tips work out his two wins.</summary>
    public const decimal mGuideOdds = 1.64m, GuideHeLanOdds = 2.11m;

    private static readonly (string Name, decimal Odds)[] Teams =
    [
        ("@Guide_HeLan", 1.5m),
        ("@Guide_BaXi", 2.25m),
        ("@Guide_KeLuoDiYa", 1.98m),
        ("@Guide_FaGuo", mGuideOdds),
    ];

    /// <summary>The first round while bets are taken.</summary>
    public static ResponseEntryVirtualCupModel GetGuideVirtualCupData1() => Round(1, 25, 25, Team(1), Team(2), Team(3), Team(4));

    /// <summary>The first round while it is played.</summary>
    public static ResponseEntryVirtualCupModel GetGuideRunningView() =>
        Round(1, 120, 0, Team(1, 5, 55, 85), Team(2, 15, 40, 60, 70, 90), Team(3, 22), Backed(Team(4, 55, 70), GuideBetAmount));

    /// <summary>The two winners while bets are taken.</summary>
    public static ResponseEntryVirtualCupModel GetGuideBetAgainData() => Round(2, 25, 25, At(Team(2), 1.56m), At(Team(4), GuideHeLanOdds));

    /// <summary>The final while it is played.</summary>
    public static ResponseEntryVirtualCupModel GetGuideFinalView() =>
        Round(3, 90, 0, Team(1), Team(2), Team(3), Backed(Team(4, 10, 35, 56), FinalBetAmount));

    /// <summary>A round of which no time has gone is being played.</summary>
    private static ResponseEntryVirtualCupModel Round(
        int round, int fullTime, int goingTime, params List<ResponseVirtualCupTeamModel> teams) => new()
    {
        issue = 1000,
        round = round,
        status = goingTime == 0 ? VirtualCupStateEnum.Running : VirtualCupStateEnum.WaitStart,
        fullTime = fullTime,
        goingTime = goingTime,
        coin = OauthDataMgr.UserConin,
        title = "",
        betLevels = [GuideBetAmount, FinalBetAmount, 5000],
        teamList = teams,
    };

    private static ResponseVirtualCupTeamModel Team(int id, params List<int> goals) =>
        At(new() { id = id, name = Say(Teams[id - 1].Name), scoreTimeLine = goals }, Teams[id - 1].Odds);

    private static ResponseVirtualCupTeamModel At(ResponseVirtualCupTeamModel team, decimal odds)
    {
        team.odds = (double)odds;
        return team;
    }

    private static ResponseVirtualCupTeamModel Backed(ResponseVirtualCupTeamModel team, int stake)
    {
        team.amount = team.myAmount = stake;
        return team;
    }
}
