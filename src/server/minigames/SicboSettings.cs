namespace Server.MiniGames;

/// <summary>The pace of the sic bo table, and who else sits there.</summary>
/// <param name="GraceSeconds">Bets that were sent in the last moment are still taken so long.</param>
internal sealed record SicboSettings(BettingSettings Betting, int BetSeconds, int GraceSeconds, int ResultSeconds);
