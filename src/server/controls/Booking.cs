namespace Server;

/// <summary>One change of a player's balance.</summary>
/// <param name="Id">Counts on from one to the next, whoever they belong to.</param>
/// <param name="Rest">The balance after it.</param>
/// <param name="Reason">In English, as his history says it.</param>
public sealed record Booking(long Id, long Uid, BusiType Kind, long Change, long Rest, string Reason);
