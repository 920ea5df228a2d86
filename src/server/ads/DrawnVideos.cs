using System.Collections.Concurrent;

namespace Server.Ads;

/// <summary>Now and then a video plays before a button does its work. A player who closes it loses the press, so they are rare.</summary>
internal sealed class DrawnVideos(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table drawnVideos (id integer primary key, uid integer not null, place integer not null, at integer not null,
            isClaimed integer not null);
        create index drawnVideosOfPlayer on drawnVideos (uid, at)
        """,
    ];

    private readonly DrawnVideosSettings settings = services.Settings.Get<DrawnVideosSettings>();
    private readonly Database database = services.Database;
    private readonly Random random = services.Random("drawn videos");

    /// <summary>When each player's app learnt of the networks.</summary>
    private readonly ConcurrentDictionary<long, long> listedAt = [];

    /// <summary>How often he has pressed since his last video.</summary>
    private readonly ConcurrentDictionary<long, int> presses = [];

    /// <summary>The next press anywhere leads to a video.</summary>
    public bool IsForced { get; set; }

    /// <summary>An app that knows no network would play nothing, and its button would be dead.</summary>
    public void NoteNetworks(Player player) => listedAt[player.Uid] = services.Clock.Now;

    public void ForgetNetworks(Player player) => listedAt.TryRemove(player.Uid, out _);

    /// <summary>The record of a video, or 0 for none.</summary>
    public long Draw(Player player, int place)
    {
        if (!IsForced && !(services.Videos.MayInterrupt(player) && CountPress(player, place)))
            return 0;
        IsForced = false;
        presses[player.Uid] = 0;
        return database.One<long>($"""
            insert into drawnVideos (uid, place, at, isClaimed) values ({player.Uid}, {place}, {services.Clock.Now}, 0) returning id
            """);
    }

    /// <summary>Pays a player's own record once, when its video can be over. Otherwise the app goes on without a prize.</summary>
    public AdvertReceiveResponse Claim(Request request)
    {
        var player = request.Player;
        var drawnBy = services.Clock.Now - services.Settings.Get<VideosSettings>().LeastSeconds;
        var claimed = database.Run($"""
            update drawnVideos set isClaimed = 1
            where id = {request.Long("recordId")} and uid = {player.Uid} and isClaimed = 0 and at <= {drawnBy}
            """);
        if (claimed == 0)
            return new() { memberInfo = player.Balances() };
        services.Videos.Watched(player);
        var coins = random.Next(settings.LeastCoins / 10, settings.MostCoins / 10 + 1) * 10;
        return new() { memberInfo = player.Balances(player.Receive(Amount.Coins(coins), "@Server_Video")) };
    }

    /// <summary>Counts a press, and says whether it leads to a video.</summary>
    private bool CountPress(Player player, int place)
    {
        var now = services.Clock.Now;
        return settings.Places.Contains(place)
            && listedAt.TryGetValue(player.Uid, out var listed) && now - listed >= settings.LoadSeconds
            && presses.AddOrUpdate(player.Uid, 1, static (_, count) => count + 1) >= settings.Every
            && Drawn(player, now - settings.PauseSeconds + 1, now) == 0
            && Drawn(player, services.Clock.Midnight, services.Clock.EndOfDay) < settings.PerDay;
    }

    private int Drawn(Player player, long from, long until) =>
        database.One<int>($"select count(*) from drawnVideos where uid = {player.Uid} and at between {from} and {until}");
}
