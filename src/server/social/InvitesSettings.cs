namespace Server.Social;

/// <summary>What a friend earns the player who invited him, and what he must do for it.</summary>
/// <param name="FirstCents">Comes on top for the first friend.</param>
/// <param name="Stakes">Coins that the friend must stake in all.</param>
/// <param name="PaidPerDay">So many friends are paid for on one day; the others follow on the next.</param>
/// <param name="Tips">Running messages about simulated players.</param>
internal sealed record InvitesSettings(int Cents, int FirstCents, int Rounds, int Stakes, int Wins, int PaidPerDay, int Tips);
