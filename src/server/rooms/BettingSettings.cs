namespace Server;

/// <summary>What can be staked in a betting room, and who else plays there.</summary>
/// <param name="Stakes">Coins, the lowest first.</param>
/// <param name="BotSeconds">How often each simulated player bets, on average.</param>
internal sealed record BettingSettings(List<int> Stakes, int Bots, double BotSeconds);
