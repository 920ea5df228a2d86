namespace Server;

/// <summary>Paid for a pack in the store.</summary>
internal sealed record Bought(long Cents) : Deed;
