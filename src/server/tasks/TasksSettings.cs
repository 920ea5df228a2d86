namespace Server.Tasks;

/// <summary>The tasks, and what sharing and the tutorials pay.</summary>
internal sealed record TasksSettings(
    List<TaskRule> Novice, List<TaskRule> Daily, List<TaskRule> Growth, Rescue Rescue,
    int GuestTipsPerDay, int SharesPerDay, long ShareCoins, long TutorialCoins);

/// <summary>A task: what it counts, perhaps in one game only, and its steps, of which the player sees one at a time.</summary>
internal sealed record TaskRule(
    int Id, Goal Goal, List<TaskStep> Steps, GameId Game = GameId.None, bool IsLocked = false, bool ShowsEnd = false);

/// <summary>How much has to be done, and what that pays.</summary>
internal sealed record TaskStep(int Target, long Coins, int Exper = 0, int Cents = 0);

/// <summary>What a player gets, again after so many seconds, while he has fewer coins than any game asks for.</summary>
internal sealed record Rescue(long Below, long Coins, int Seconds, int PerDay);
