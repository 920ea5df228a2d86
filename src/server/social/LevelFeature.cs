/*
 * Turns what a player does into experience and his experience into levels, rewards and luck. Deeds
 * come in through Open and reach Earn, either directly or through EarnDaily, which keeps to a
 * daily limit. The level is worked out from the settings whenever it is needed; rewards are paid
 * only when the app asks for Notice, which goes through the levels reached and then tells the news
 * that Reward has left. LuckyPlayers keeps who is lucky and pays the dividends, of which
 * DividendNotice tells.
 */
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>Experience makes levels. Some of them make a player lucky, who then shares in what the adverts earn.</summary>
internal sealed class LevelFeature(Services services) : Feature
{
    private const int MostRecords = 50;
    private const int TaskWay = 3;
    /// <summary>
    /// The tally's name for experience from bets and from frames that were not bought, so both draw
    /// on one daily limit.
    /// </summary>
    private const string PaidExper = "Paid experience";

    private readonly LuckyPlayers luckyPlayers = new(services);
    private readonly Tasks.Tally tally = new(services);
    private readonly Tasks.TaskBook tasks = new(services);
    private readonly LevelsSettings settings = services.Settings.Get<LevelsSettings>();

    /// <summary>
    /// The second entry changes the table that the first one makes, so their order must stay. It
    /// fills paidDay with whole days: a becameAt of 1,000,000 seconds gives day 11.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        "create table lucky (uid integer primary key, becameAt integer not null, endsAt integer not null, type integer not null)",
        "alter table lucky add column paidDay integer not null default 0; update lucky set paidDay = becameAt / 86400",
    ];

    public override void Open(Api api)
    {
        // Levels count from 0 by their place in the settings, but their ids from 1: level 0 has id
        // 1. Notice and Describe keep to the same rule.
        api.Get(RequestPaths.GetLevelListUrl, _ => settings.Levels.Select((level, number) => new UserLevelConfigModel
        {
            id = number + 1,
            level = number,
            experValue = level.Exper,
            withdrawalChargeRate = level.Fee,
            taskExperienceUpperLimit = level.TaskExper,
            cashReward = level.Cents / 100f,
            goldReward = level.Coins,
            channel = "",
            country = "",
            status = LevelStatus.Use,
            luckyManType = level.Lucky,
        }).ToList());
        api.Get(RequestPaths.GetMyLevelUrl, request => Describe(request.Player));
        api.Get(RequestPaths.GetLevelUpRecommendUrl, Ways);
        api.Get(RequestPaths.GetLevelUpNoticeUrl, Notice);
        api.Get(RequestPaths.GetLevelRecordUrl, request => luckyPlayers.Newest(request.Int("count", MostRecords, max: MostRecords)));
        api.Get(RequestPaths.GetYesterdayADDividend, DividendNotice);
        api.Get(RequestPaths.GetMyDividend, request => Dividend(request.Player));
        api.CatchUp(luckyPlayers.Pay);
        // The division drops the rest: at 100 coins a point, a stake of 250 gives 2 and one of 99
        // gives 0, which EarnDaily passes over. The limit for a round comes before that for the
        // day.
        api.On<Played>((player, played) =>
            EarnDaily(player, Math.Min(played.Stake / settings.CoinsPerExper, settings.MostExperPerRound)));
        // Adding 50 rounds to the nearest point: 499 cents at 10 points a dollar make 4990, then
        // 5040, and so 50 points instead of 49.
        api.On<Bought>((player, bought) => Earn(player, (bought.Cents * settings.ExperPerDollar + 50) / 100));
        // A frame that was paid for counts in full, as purchases do; any other falls under the
        // daily limit.
        api.On<GotFrame>((player, frame) =>
        {
            if (frame.IsBought)
                Earn(player, settings.ExperPerFrame);
            else
                EarnDaily(player, settings.ExperPerFrame);
        });
        api.On<FriendFinished>((player, _) => Earn(player, settings.ExperPerFriend));
        api.Fill<OauthResponseModel>((player, user) => user.level = settings.NumberOf(player));
        api.Fill<RankInfo>((player, place) => place.level = settings.NumberOf(player));
        api.Fill<ResponseVirtualCupPlayerModel>((player, seated) => seated.level = settings.NumberOf(player));
        api.Fill<AccountCenterResponseModel>((player, center) =>
        {
            var level = Describe(player);
            center.level = level.level;
            center.currentLevelExper = level.levelExper;
            center.nextExper = level.nextLevelExpert;
            center.luckyEndAt = level.luckyEndAt;
            center.yesterdayDividend = (float)luckyPlayers.Yesterday(player);
        });
        // This goes straight to Receive, so it works in a settled game too and uses up nothing of
        // the day's limit.
        api.Control("exper", "NUMBER: gives experience to the newest player", words =>
        {
            var exper = new Amount(BusiType.Exper, long.Parse(words.FirstOrDefault("100")));
            services.Database.Do(() => services.Accounts.Newest.Receive(exper, "@Server_Gift"));
        });
    }

    /// <summary>A settled game has no windows that were not asked for, and a new level would bring one.</summary>
    private void Earn(Player player, long exper)
    {
        if (exper > 0 && !services.Switches.IsSettled)
            player.Receive(new(BusiType.Exper, exper), "@Server_Item_Exper");
    }

    /// <summary>Bets and videos could go on all day long, so they have a limit, as tasks have theirs.</summary>
    private void EarnDaily(Player player, long exper)
    {
        // Only what is left of the day is given: with a limit of 500 and 490 already counted, 20
        // points become 10. Once it is used up, the result is 0 or less and nothing is booked.
        exper = Math.Min(exper, settings.MostExperPerDay - tally.Today(player, PaidExper));
        if (exper <= 0)
            return;
        tally.Add(player.Uid, PaidExper, exper);
        Earn(player, exper);
    }

    private UserLevelModel Describe(Player player)
    {
        var number = settings.NumberOf(player);
        var level = settings.Levels[number];
        var lucky = luckyPlayers.StatusOf(player);
        // At the top level there is no next one, so its own experience is given again: with ten
        // levels, number 9 leads to the smaller of 10 and 9.
        return new()
        {
            uid = player.Uid,
            levelId = number + 1,
            level = number,
            exper = player.Balance(BusiType.Exper),
            levelExper = level.Exper,
            nextLevelExpert = settings.Levels[Math.Min(number + 1, settings.Levels.Count - 1)].Exper,
            withdrawalChargeRate = level.Fee,
            taskExperienceUpperLimit = level.TaskExper,
            cashReward = level.Cents / 100f,
            goldReward = level.Coins,
            luckyType = lucky.Type,
            luckyEndAt = lucky.EndsAt,
        };
    }

    /// <summary>The app leaves entries out by their place, so their order is fixed.</summary>
    private LevelUpResponse Ways(Request request)
    {
        // The experience of a task varies, so its way shows the most and, if they differ, the
        // least as well. A least of 0 tells of a single value.
        var (least, most) = tasks.ExperOfOne(request.Player);
        (int Type, long Exper)[] ways =
        [
            (1, settings.ExperPerDollar),
            (2, settings.ExperPerFriend),
            (TaskWay, most),
            (4, settings.ExperPerFrame),
            (1, 10 * settings.ExperPerDollar),
        ];
        // The place in the list also picks the texts, from 0 on. The two purchases share a type
        // but not their texts, so a way that is moved or added needs the texts to follow.
        return new()
        {
            list = [.. ways.Select((way, place) => new LevelUpModel
            {
                title = request.Say($"@Server_LevelUp_{place}"),
                content = request.Say($"@Server_LevelUpText_{place}"),
                item = services.Items.Count(new(BusiType.Exper, way.Exper), request.Language),
                minItemNum = way.Type == TaskWay && least < most ? least : 0,
                type = way.Type,
            })],
        };
    }

    /// <summary>Rewards every level that was reached since the last look, and tells of those that the player has not been shown.</summary>
    private LevelUpNoticeResponse Notice(Request request)
    {
        // What has been shown is dropped first; otherwise Tell would bring it up again in this
        // answer.
        services.News.DropShown(request);
        var player = request.Player;
        var number = settings.NumberOf(player);
        // A player who goes from level 2 to 5 is paid for 3, 4 and 5, while the keys of 1 and 2
        // are already used. At level 0 the range is empty, so that level never pays its reward.
        foreach (var reached in Enumerable.Range(1, number))
            player.Once($"level/{reached}", () => Reward(player, reached));

        var news = new LevelUpNoticeResponse { channel = "", country = "" };
        // Several levels share one answer: each call overwrites the number and terms of the level
        // but adds its coins and cash to the sums.
        foreach (var level in services.News.Tell(player, NewsKind.Level, news))
            Describe((int)level.Id, news);
        if (services.News.Tell(player, NewsKind.Lucky, news).Count > 0)
        {
            var lucky = luckyPlayers.StatusOf(player);
            news.currentLuckyManType = lucky.Type;
            news.luckyManEndAt = (int)lucky.EndsAt;
        }
        return news;
    }

    /// <summary>
    /// Runs inside Once, so coins, cash, luck and news belong together for a level. The news must
    /// be added here, because Notice tells only what it finds there.
    /// </summary>
    private void Reward(Player player, int number)
    {
        var level = settings.Levels[number];
        player.Receive(Amount.Coins(level.Coins), "@Server_LevelReward");
        player.Receive(Amount.Cents(level.Cents), "@Server_LevelReward");
        services.News.Add(player, NewsKind.Level, number);
        if (level.Lucky == LuckyType.NoLucky)
            return;
        luckyPlayers.Grant(player, level.Lucky);
        services.News.Add(player, NewsKind.Lucky, number);
    }

    private void Describe(int number, LevelUpNoticeResponse news)
    {
        var level = settings.Levels[number];
        news.id = number + 1;
        news.level = number;
        news.experValue = level.Exper;
        news.withdrawalChargeRate = level.Fee;
        news.taskExperienceUpperLimit = level.TaskExper;
        news.luckyManType = level.Lucky;
        // Rounding to whole cents keeps the sum clean: 0.1 and 0.2 would otherwise show as
        // 0.30000000000000004.
        news.cashReward = Math.Round(news.cashReward + level.Cents / 100.0, 2);
        news.goldReward += level.Coins;
    }

    private YesterdayDividendModel Dividend(Player player)
    {
        var lucky = luckyPlayers.StatusOf(player);
        return new()
        {
            uid = player.Uid,
            amount = luckyPlayers.Yesterday(player),
            luckyManType = lucky.Type,
            luckyManEndAt = lucky.EndsAt,
        };
    }

    /// <summary>The dividends of all nights that he has not been shown.</summary>
    private DividendRecordModel DividendNotice(Request request)
    {
        services.News.DropShown(request);
        var player = request.Player;
        var news = new DividendRecordModel { uid = player.Uid, dividendAt = (int)services.Clock.Now };
        // Each night stands as one piece of news without its sum, so the amount is their number
        // times the dividend: three nights at 25 cents show 0.75.
        var nights = services.News.Tell(player, NewsKind.Dividend, news).Count;
        news.amount = nights * settings.DividendCents / 100.0;
        return news;
    }
}
