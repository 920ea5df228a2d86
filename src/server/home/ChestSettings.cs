namespace Server.Home;

/// <summary>What the two chests cost, how often they are free, and what is in them.</summary>
internal sealed record ChestSettings(int Price, int CoinOpeningsPerDay, int Keys, ChestContents General, ChestContents Special);

/// <summary>One chest: the seconds between its free openings, and its prizes.</summary>
internal sealed record ChestContents(int FreeSeconds, List<ChestPrize> Prizes);

/// <summary>A prize with its share of the chances; its amount lies between two numbers, in steps.</summary>
internal sealed record ChestPrize(BusiType Kind, int Weight, int Least, int Most, int Step = 1);
