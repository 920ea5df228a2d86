namespace Server.Draws;

/// <summary>The timetable and limits of the draws, and what can be won.</summary>
internal sealed record DrawsSettings(
    int DrawSeconds,
    int PauseSeconds,
    int OvertimeSeconds,
    int BookingEndsSeconds,
    int SingleLimit,
    int UserLimit,
    int FreezesAfter,
    int FreezeSeconds,
    int FreeForVideos,
    int FreeForCoins,
    int FreeOrderCoins,
    int GreatPrizeCents,
    List<Product> Products);
