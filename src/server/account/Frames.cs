using Server.Account;

namespace Server;

/// <summary>Who has which frame around his avatar, and until when.</summary>
internal sealed class Frames(Services services)
{
    // What the app knows as a time without end.
    private const long ForEver = int.MaxValue;

    private readonly Database database = services.Database;
    private readonly FramesSettings settings = services.Settings.Get<FramesSettings>();

    /// <summary>Gives a frame for some days, which are added to those that are left. It lasts to the end of the last one.</summary>
    public ItemModelInfo Give(Player player, int frame, int days, bool isBought = true)
    {
        var clock = services.Clock;
        var lastDay = clock.DayOf(Math.Max(EndOf(player, frame), clock.Now)) + days;
        var end = Math.Min(ForEver, clock.StartOf(lastDay + 1) - 1);
        database.Run($"insert into frames values ({player.Uid}, {frame}, {end}, 0) on conflict do update set endsAt = excluded.endsAt");
        player.Did(new GotFrame(isBought));
        var item = services.Items.Show(new(BusiType.AvatarFrame, days), player.Language);
        // The app adds a word for days to each of the two marks of a frame, so an item has only one.
        item.ItemPic = Picture(frame);
        item.proType = BusiItemProType.None;
        return item;
    }

    /// <summary>Counts a video towards a frame. The last one returns the frame, whose number stands in place of the item's kind.</summary>
    public ItemModelInfo? Watch(Player player, int frame)
    {
        var (videos, days) = ByVideos(frame) ?? throw Refusal.Malformed("itemId");
        var watched = (Watched(player, frame) + 1) % videos;
        database.Run($"""
            insert into frames values ({player.Uid}, {frame}, 0, {watched})
            on conflict do update set watched = excluded.watched
            """);
        if (watched > 0)
            return null;
        var item = Give(player, frame, days, isBought: false);
        item.ItemId = (BusiType)frame;
        item.proType = BusiItemProType.AvatarFrame;
        return item;
    }

    /// <summary>How many videos win a frame, and for how long; nothing if none do.</summary>
    public (int Videos, int Days)? ByVideos(int frame)
    {
        if (settings.ByVideos.Contains(frame))
            return (settings.Videos, settings.Days);
        return settings.OnTrial.Contains(frame) ? (1, settings.TrialDays) : null;
    }

    /// <summary>The videos that count towards the next time.</summary>
    public int Watched(Player player, int frame) =>
        database.One<int>($"select watched from frames where uid = {player.Uid} and frame = {frame}");

    /// <summary>The frames on his own page: those that everybody has or can win, and those of the store while he has them.</summary>
    public IEnumerable<int> Of(Player player)
    {
        var bought = database.All<int>($"select frame from frames where uid = {player.Uid} and endsAt > {services.Clock.Now}");
        return settings.Own.Concat(settings.ByVideos).Union(bought);
    }

    public long EndOf(Player player, int frame) => settings.Own.Contains(frame)
        ? ForEver
        : database.One<long>($"select endsAt from frames where uid = {player.Uid} and frame = {frame}");

    public bool HasForEver(Player player, int frame) => EndOf(player, frame) == ForEver;

    public string Picture(int frame) => frame == 0 ? "" : services.Url($"frames/{frame}.png");
}
