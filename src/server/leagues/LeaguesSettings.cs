namespace Server.Leagues;

/// <summary>The three leagues and the cup.</summary>
internal sealed record LeaguesSettings(LeagueSettings Nfl, LeagueSettings Nba, LeagueSettings Mlb, LeagueSettings Cup);
