namespace Server.Leagues;

/// <summary>All in which the leagues and the cup differ on the server.</summary>
/// <param name="RedSide">What the history calls the red half of the bracket.</param>
/// <param name="Titles">The keys of the names of its three rounds.</param>
internal sealed record League(
    GameId Game, RoomId Room, Sport Sport, LeagueSettings Settings, SimulateLeagueId RedSide, params string[] Titles)
{
    /// <summary>The three leagues and the cup.</summary>
    public static League[] All(LeaguesSettings settings) =>
    [
        new(GameId.AmericanFootballCup, RoomId.Nfl, Sport.Gridiron, settings.Nfl, SimulateLeagueId.BallEast,
            "@NFLDivisionalTitle", "@NFLChampionTitle", "@NFLSuperBowlTitle"),
        new(GameId.BasketballCup, RoomId.Nba, Sport.Basketball, settings.Nba, SimulateLeagueId.BallWest,
            "@League_Playoffs", "@League_ConferenceFinals", "@League_Finals"),
        new(GameId.BaseballCup, RoomId.Mlb, Sport.Baseball, settings.Mlb, SimulateLeagueId.BallAL, "@MLBLDS", "@MLBLCS", "@MLBWS"),
        new(GameId.SuperCup, RoomId.VirtualCup, Sport.Football, settings.Cup, SimulateLeagueId.WorldCup,
            "@League_Quarterfinals", "@League_Semifinals", "@League_Final"),
    ];

    /// <summary>What the history calls the half of the bracket that a team plays in.</summary>
    public SimulateLeagueId SideOf(Team team)
    {
        if (team.IsRed)
            return RedSide;
        return RedSide == SimulateLeagueId.BallWest ? SimulateLeagueId.BallEast : SimulateLeagueId.BallWest;
    }
}
