namespace Server.Leagues;

/// <summary>How one league is played.</summary>
/// <param name="BetSeconds">What the clock counts down in each round.</param>
/// <param name="ResultSeconds">From the end of the matches until the next round.</param>
/// <param name="PayBack">The share of the stakes that comes back in the long run.</param>
/// <param name="Teams">Eight codes with their strengths; the first four play in the red half of the bracket.</param>
internal sealed record LeagueSettings(
    BettingSettings Betting, double BetSeconds, double ResultSeconds, decimal PayBack, Dictionary<string, int> Teams)
{
    /// <summary>The teams, numbered from 1.</summary>
    public List<Team> Field() =>
        [.. Teams.Select((team, place) => new Team(place + 1, team.Key, team.Value, IsRed: place < Teams.Count / 2))];
}
