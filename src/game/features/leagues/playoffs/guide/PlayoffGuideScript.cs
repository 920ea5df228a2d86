namespace Qel.Brenlo;

/// <summary>The one match of a league's tutorial, which the guest wins.</summary>
/// <param name="MatchSeconds">What the running round says of its length.</param>
/// <param name="WatchSeconds">How long the step lasts that shows the match.</param>
/// <param name="BetTeamId">The team that the tutorial's bet is booked on.</param>
public sealed record PlayoffGuideScript(
    int Round, int MatchSeconds, float WatchSeconds, int BetTeamId, PlayoffGuideScript.Team Home, PlayoffGuideScript.Team Guest)
{
    /// <summary>The coins of the tutorial's bet.</summary>
    public const int GuideBetAmount = 100;

    /// <summary>The round while bets are taken.</summary>
    public ResponseEntryNFLModel GetGuideVirtualCupData1() => Make(NFLStateEnum.WaitStart, 15, 15);

    /// <summary>The round while its match is played.</summary>
    public ResponseEntryNFLModel GetGuideRunningView() => Make(NFLStateEnum.Running, MatchSeconds, 0);

    private ResponseEntryNFLModel Make(NFLStateEnum status, int fullTime, int goingTime)
    {
        return new()
        {
            issue = 1000,
            round = Round,
            status = status,
            fullTime = fullTime,
            goingTime = goingTime,
            coin = OauthDataMgr.UserConin,
            title = "",
            betLevels = [GuideBetAmount, 1000, 5000],
            teamList = [Describe(Home, 1, 1.75), Describe(Guest, 2, 3)],
        };

        ResponseNFLTeamModel Describe(Team team, int id, double odds) => new()
        {
            id = id,
            name = Say(team.Name),
            logo = team.Logo,
            odds = odds,
            scoreTimeLine = status == NFLStateEnum.Running ? [.. team.TimeLine] : [],
            scores = status == NFLStateEnum.Running ? [.. team.Scores] : [],
        };
    }

    /// <summary>A team by the key of its name and the code of its crest, and how it scores.</summary>
    public sealed record Team(string Name, string Logo, int[] TimeLine, params int[] Scores);
}
