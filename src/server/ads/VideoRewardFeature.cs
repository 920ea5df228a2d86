/*
 * Pays coins, or a frame, for videos that players report as watched, and tells the app how many
 * are left and how long to wait. Each report passes two gates in Videos: Watched checks the limit
 * and pace over all kinds, then Pay takes the video from its own kind before it gives the coins. A
 * refusal at either gate is thrown, so the payment after it is not reached. Counts and waits for
 * an answer are read after paying, so they include the video just paid.
 */
using Qel.Protocol.Http;

namespace Server.Ads;

/// <summary>Coins for the videos that a player asks for: on the home page, in the store, when he is short of them, and as a task.</summary>
internal sealed class VideoRewardFeature(Services services) : Feature
{
    /// <summary>The kind of the videos that a daily task counts.</summary>
    public const string Task = "task";
    /// <summary>
    /// These names are stored in the videos table; with a changed name, a kind's count and wait
    /// would start afresh.
    /// </summary>
    private const string Home = "home", Store = "store", Shortage = "shortage";

    private readonly VideosSettings settings = services.Settings.Get<VideosSettings>();
    private readonly Videos videos = services.Videos;

    public override void Open(Api api)
    {
        api.Post(RequestPaths.GetAfterWatchUrl, AfterWatch);
        api.Get(RequestPaths.GetWatchAdvertCoin, TaskVideo);
        api.Get(RequestPaths.GetWatchAdvertConfig, request => TaskCounts(request.Player));
        api.Fill<CommonIndexModel>((player, index) =>
        {
            // The store's and the home page's counts are of videos left, not of videos watched;
            // the home one travels as a number cast to an enum.
            index.watchCount = StoreLeft(player);
            index.watchNextSeconds = StoreWait(player);
            index.HomeWatchAdvertCount = (HomeWatchAdvertState)Math.Max(settings.Home.PerDay - videos.Today(player, Home), 0);
            index.HomeWatchNextSeconds = videos.Wait(player, Home, settings.Home.WaitSeconds);
        });
        api.Fill<ExchangeListResponse>((player, shop) =>
        {
            shop.watchCount = StoreLeft(player);
            shop.watchNextSeconds = StoreWait(player);
        });
    }

    private AfterWatchResponse AfterWatch(Request request)
    {
        var player = request.Player;
        videos.Watched(player);
        // Store and shortage videos share the store's daily number, so each is given what the
        // other has left. With 10 a day and 3 shortage videos, the store's limit is 7. A shortage
        // video has no wait of its own, only the one between any two videos. Any other type asks
        // for a frame, and without one the prizes stay empty though the video has been counted.
        var (prizes, wait) = request.Choice<WatchRewardType>("type") switch
        {
            WatchRewardType.HomeReward => ([Pay(player, Home, settings.Home)], settings.Home.WaitSeconds),
            WatchRewardType.ShopAddCoin =>
                ([Pay(player, Store, settings.Store with { PerDay = PerDayBut(player, Shortage) })], settings.Store.WaitSeconds),
            WatchRewardType.Reward => ([Pay(player, Shortage, new(settings.ShortageCoins, PerDayBut(player, Store), 0))], 0),
            _ => (services.Frames.Watch(player, request.Int("itemId")) is { } frame ? [frame] : new List<ItemModelInfo>(), 0),
        };
        // The app takes the count of every answer for the store's.
        return new()
        {
            watchCount = StoreLeft(player),
            NextSeconds = wait,
            itemNum = (int)prizes.Sum(static prize => prize.ItemNum),
            memberInfo = player.Balances(prizes),
        };
    }

    private WatchAdvertResponse TaskVideo(Request request)
    {
        videos.Watched(request.Player);
        // Pay runs before the body of TaskCounts, so the count and the wait already include this
        // video.
        return TaskCounts(request.Player, Pay(request.Player, Task, settings.Task));
    }

    /// <summary>
    /// Without granted items it only reports, as the config request needs.
    /// </summary>
    private WatchAdvertResponse TaskCounts(Player player, params IEnumerable<ItemModelInfo> granted) => new()
    {
        TodayCount = videos.Today(player, Task),
        DayCount = settings.Task.PerDay,
        NextSeconds = videos.Wait(player, Task, settings.Task.WaitSeconds),
        CoinsCount = settings.Task.Coins,
        MemberInfo = player.Balances(granted),
    };

    /// <summary>
    /// Take must come first: it throws when the day's number is used up or the wait is not over,
    /// and no coins are booked then.
    /// </summary>
    private ItemModelInfo Pay(Player player, string kind, VideoOffer offer)
    {
        videos.Take(player, kind, offer.PerDay, offer.WaitSeconds);
        return player.Receive(Amount.Coins(offer.Coins), "@Server_Video");
    }

    /// <summary>The store's videos of a day, less those of the other kind that share its number.</summary>
    private int PerDayBut(Player player, string kind) => settings.Store.PerDay - videos.Today(player, kind);

    /// <summary>
    /// With 10 a day, 3 for shortage and 5 in the store, 2 are left. The floor of 0 holds even if
    /// the counts exceed the setting.
    /// </summary>
    private int StoreLeft(Player player) => Math.Max(PerDayBut(player, Shortage) - videos.Today(player, Store), 0);

    private int StoreWait(Player player) => videos.Wait(player, Store, settings.Store.WaitSeconds);
}
