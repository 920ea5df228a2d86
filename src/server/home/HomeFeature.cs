/*
 * Serves the home page and connects the online time and the game locks to the rest of the server.
 * Open registers their handlers; Index then builds the page from the tabs in the settings, passing
 * each game through Describe and the locks, and adds the player's online time and rewards.
 * OnlineTime and GameLocks keep their own state and tables, which this feature hands on as its
 * own.
 */
using System.Text.Json;
using Qel.Protocol.Http;

namespace Server.Home;

/// <summary>The home page: its games, and the counters of what waits there.</summary>
internal sealed class HomeFeature(Services services) : Feature
{
    private readonly HomeSettings settings = services.Settings.Get<HomeSettings>();
    private readonly OnlineTime online = new(services);
    /// <summary>
    /// The one instance behind the page, the lock requests, the tasks and the stakes. Locks live in
    /// its memory, so a second instance would not know of them.
    /// </summary>
    private readonly GameLocks locks = new(services);

    public override IReadOnlyList<string> Tables => [.. OnlineTime.Tables, .. GameLocks.Tables];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetCommonIndexUrl, Index);
        api.Post(RequestPaths.PostCommonAccessLogUrl, request => online.Add(request.Player, request.Int("time")));
        api.Get(RequestPaths.GetGameLockInfoUrl, locks.Explain);
        api.Get(RequestPaths.GetGameUnLockUrl, locks.Open);
        api.Fill<NewMissionItem>(locks.Show);
        // Runs for each Played event: it refuses a locked game and counts the play towards locks
        // that wait for that game.
        api.On<Played>(locks.Count);
        api.Control("lock",
            "GAME MINUTES | GAME GAME TIMES | GAME open: a game opens after a time, or once another was played; then a prize waits",
            locks.Change);
    }

    private CommonIndexModel Index(Request request)
    {
        // Creates today's row, without which OnlineTime.Add ignores what the app reports. Later
        // visits on the same day change nothing.
        online.Begin(request.Player);
        var (seconds, untilNext, rewards) = online.Today(request.Player);
        return services.Fill(request.Player, new CommonIndexModel
        {
            gameTypes = [.. (services.Switches.IsInReview ? settings.ReviewTabs : settings.Tabs).Select(tab => new UnityGameType
            {
                typeName = request.Say(tab.Name),
                topGames = Banners(Games(request, tab.Top)),
                secondGames = Games(request, tab.Second),
                thirdGames = Games(request, tab.Third),
                moreGames = Games(request, tab.More),
            })],
            onlineTime = seconds,
            OnlineReceiveTime = untilNext,
            onlineReward = rewards,
            enterCodeReward = (int)settings.InviteCodeReward,
            refusePhoneLoginTime = services.Logins.PhoneLoginEnd,
            showTreasureBox = 1,
        });
    }

    /// <summary>Games in the carousel have a picture of their own.</summary>
    private List<GameTipModel> Banners(List<GameTipModel> games)
    {
        // Changes the entries in place, replacing the empty icon from Describe. A game named
        // SuperCup would get banners/superCup.png, so the picture files must follow the names in
        // GameId.
        foreach (var game in games)
            game.icon = services.Url($"banners/{JsonNamingPolicy.CamelCase.ConvertName($"{game.gameId}")}.png");
        return games;
    }

    /// <summary>The app counts a game that stands in no list as switched off.</summary>
    private List<GameTipModel> Games(Request request, List<GameId>? games) =>
        [.. (games ?? []).Select(game => locks.Show(request.Player, Describe(game, request)))];

    /// <summary>
    /// Leaves the lock fields unset; GameLocks.Show fills them in for games that have an entry
    /// there.
    /// </summary>
    private static GameTipModel Describe(GameId game, Request request) => new()
    {
        gameId = game,
        name = request.Say($"@Server_Game_{game}"),
        tips = request.Say($"@Server_GameTip_{game}"),
        nameColor = "#FFFFFF",
        icon = "",
        launchUrl = "",
        clickValue = "",
        type = GameType.Game,
    };
}
