namespace Qel.Brenlo;

/// <summary>
/// The waits between two rewarded videos, at home and in the store. They are computed when they are asked for; below 1 a video is ready.
/// </summary>
public static partial class CommonDataMgr
{
    /// <summary>Seconds from the tick on until the next video.</summary>
    public static long HomeWatchAdNextSecond { get; set; }

    public static long StoreWatchAdNextSecond { get; set; }

    /// <summary>When the wait was set, by the player's clock.</summary>
    public static long LastTickTimeSecond { get; private set; }

    public static long LastStoreTickTimeSecond { get; private set; }

    public static void UpdateWatchNextSecond(long nextSecond)
    {
        HomeWatchAdNextSecond = Math.Max(0, nextSecond);
        LastTickTimeSecond = DateTime_Ex.NowToTimestampLocal_Second();
    }

    public static long GetRemainWatchNextSecondTime() => Remaining(HomeWatchAdNextSecond, LastTickTimeSecond);

    public static void UpdateStoreWatchNextSecond(long nextSecond)
    {
        BeginStoreWait(nextSecond);
        ApplicationManager.LogDebug("更新时间：" + nextSecond);
    }

    public static long GetRemainStoreWatchNextSecondTime() => Remaining(StoreWatchAdNextSecond, LastStoreTickTimeSecond);

    private static void BeginStoreWait(long seconds)
    {
        StoreWatchAdNextSecond = Math.Max(0, seconds);
        LastStoreTickTimeSecond = DateTime_Ex.NowToTimestampLocal_Second();
    }

    // A clock that was set back does not make the wait longer.
    private static long Remaining(long wait, long since) => wait - Math.Max(0, DateTime_Ex.NowToTimestampLocal_Second() - since);
}
