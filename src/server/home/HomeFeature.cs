using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Home;

/// <summary>The home page: its games, and the counters of what waits there.</summary>
internal sealed class HomeFeature(Services services) : Feature
{
    readonly HomeSettings settings = services.Settings.Get<HomeSettings>();
    readonly OnlineTime online = new(services);

    public override IReadOnlyList<string> Tables => OnlineTime.Tables;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetCommonIndexUrl, Index);
        api.Post(RequestPaths.PostCommonAccessLogUrl, request => online.Add(request.Player, request.Int("time")));
    }

    CommonIndexModel Index(Request request)
    {
        var (seconds, untilNext, rewards) = online.Today(request.Player);
        return services.Fill(request.Player, new CommonIndexModel
        {
            gameTypes = [.. settings.Tabs.Select(tab => new UnityGameType
            {
                typeName = request.Say(tab.Name),
                topGames = Games(request, tab.Top),
                secondGames = Games(request, tab.Second),
                thirdGames = Games(request, tab.Third),
                moreGames = Games(request, tab.More),
            })],
            onlineTime = seconds,
            OnlineReceiveTime = untilNext,
            onlineReward = rewards,
            enterCodeReward = (int)settings.InviteCodeReward,
            watchCount = settings.VideosPerDay,
            shareCount = settings.SharesPerDay,
            HomeWatchAdvertCount = (HomeWatchAdvertState)settings.VideosPerDay,
            refusePhoneLoginTime = settings.PhoneLoginEnds,
            onlineTurntablePic = "",
            showTreasureBox = 1,
            bankruptcyProtection = new() { costMoney = settings.RescueCents / 100f, coinNum = settings.RescueCoins, coinPic = services.Items.Picture(BusiType.Coin) },
        });
    }

    /// <summary>The app counts a game that stands in no list as switched off.</summary>
    static List<GameTipModel> Games(Request request, List<GameId>? games) => [.. (games ?? []).Select(game => new GameTipModel
    {
        gameId = game,
        name = request.Say($"@Server_Game_{game}"),
        tips = request.Say($"@Server_GameTip_{game}"),
        nameColor = "#FFFFFF",
        icon = "",
        launchUrl = "",
        clickValue = "",
        type = GameType.Game,
    })];
}
