namespace Server.Tasks;

/// <summary>The three wheels, and the spins of the home wheel that a day has beside those that time in the app earns.</summary>
internal sealed record WheelsSettings(WheelSettings Home, WheelSettings SignIn, WheelSettings Surprise, int FreeSpins, int VideoSpins);

/// <summary>
/// Eight or twelve sectors, clockwise, and in how many of a hundred spins coins can be doubled or the surprise wheel follows.
/// </summary>
internal sealed record WheelSettings(List<Sector> Sectors, int DoublePercent = 0, int SurprisePercent = 0);

/// <summary>A prize, and how often it comes compared with the others.</summary>
internal sealed record Sector(int Weight, long Coins = 0, long Cents = 0) : Gift(Coins, Cents);
