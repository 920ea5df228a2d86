namespace Server;

/// <summary>What a new account gets, and how long a sign-in lasts.</summary>
internal sealed record AccountSettings(long StartCoins, long StartCents, int TokenDays, int VouchersPerDollar);
