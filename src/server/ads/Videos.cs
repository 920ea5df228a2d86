using Server.Ads;

namespace Server;

/// <summary>
/// Counts rewarded videos. No server sees one being watched, so it believes only what could be true: rewards come no faster than
/// videos last, and only so many a day.
/// </summary>
internal sealed class Videos(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table videos (uid integer not null, kind text not null, day integer not null, count integer not null,
            lastAt integer not null, primary key (uid, kind)) without rowid
        """,
    ];

    /// <summary>The kind that counts all of them.</summary>
    private const string AnyKind = "any";

    private readonly VideosSettings settings = services.Settings.Get<VideosSettings>();

    /// <summary>Takes a player's word that he watched a video, or refuses it. Call it in every request that a video pays for.</summary>
    public void Watched(Player player)
    {
        Take(player, AnyKind, settings.PerDay, settings.LeastSeconds);
        player.Did(new WatchedVideo());
    }

    /// <summary>Counts a video of a kind; refuses when the day's are used up or the wait is not over.</summary>
    public void Take(Player player, string kind, int perDay, int waitSeconds)
    {
        var count = Today(player, kind);
        if (count >= perDay)
            throw new Refusal("@HomeWatchAdTipNoTime");
        if (Wait(player, kind, waitSeconds) > 0)
            throw new Refusal("@Server_VideoTooSoon") { Code = 429, Status = 429 };
        services.Database.Run(
            $"insert or replace into videos values ({player.Uid}, {kind}, {services.Clock.Today}, {count + 1}, {services.Clock.Now})");
    }

    /// <summary>Whether a player may see adverts that he hasn't asked for. New ones are spared.</summary>
    public bool MayInterrupt(Player player) => services.Switches is { IsSettled: false, IsInReview: false }
        && services.Clock.Now - player.Profile.CreatedAt >= services.Settings.Get<AdsSettings>().QuietSeconds;

    /// <summary>How many of a kind were counted today.</summary>
    public int Today(Player player, string kind) =>
        services.Database.One<int>($"select count from videos where uid = {player.Uid} and kind = {kind} and day = {services.Clock.Today}");

    /// <summary>
    /// What is left of the wait after the last one of a kind. One that lies ahead is no reason to wait: the clock was set back.
    /// </summary>
    public int Wait(Player player, string kind, int waitSeconds)
    {
        var last = services.Database.One<long>($"select lastAt from videos where uid = {player.Uid} and kind = {kind}");
        var passed = services.Clock.Now - last;
        return passed < 0 ? 0 : (int)Math.Max(waitSeconds - passed, 0);
    }
}
