using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>Experience makes levels. Some of them make a player lucky, who then shares in what the adverts earn.</summary>
internal sealed class LevelFeature(Services services) : Feature
{
    const long ForEver = 2145888000;
    const int MostRecords = 50;

    readonly Database database = services.Database;
    readonly Clock clock = services.Clock;
    readonly LevelsSettings settings = services.Settings.Get<LevelsSettings>();

    public override IReadOnlyList<string> Tables => ["create table lucky (uid integer primary key, becameAt integer not null, endsAt integer not null, type integer not null)"];

    public override void Open(Api api)
    {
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
        api.Get(RequestPaths.GetLevelRecordUrl, Records);
        api.Get(RequestPaths.GetYesterdayADDividend, request => new DividendRecordModel { uid = request.Player.Uid, amount = PayDividend(request.Player) / 100.0, dividendAt = (int)clock.Now });
        api.Get(RequestPaths.GetMyDividend, request =>
        {
            var (player, lucky) = (request.Player, LuckOf(request.Player));
            return new YesterdayDividendModel { uid = player.Uid, amount = PayDividend(player, isNews: false) / 100.0, luckyManType = lucky.Type, luckyManEndAt = lucky.EndsAt };
        });
        api.Fill<OauthResponseModel>((player, user) => user.level = LevelOf(player));
        api.Fill<AccountCenterResponseModel>((player, center) =>
        {
            var level = Describe(player);
            (center.level, center.currentLevelExper, center.nextExper, center.luckyEndAt) = (level.level, level.levelExper, level.nextLevelExpert, level.luckyEndAt);
        });
        api.Control("exper", "NUMBER: gives experience to the newest player", words =>
            services.Database.Do(() => services.Accounts.Newest.Receive(new(BusiType.Exper, long.Parse(words.FirstOrDefault("100"))), "@Server_Gift")));
    }

    int LevelOf(Player player) => settings.Levels.FindLastIndex(level => level.Exper <= player.Balance(BusiType.Exper));

    UserLevelModel Describe(Player player)
    {
        var (number, lucky) = (LevelOf(player), LuckOf(player));
        var level = settings.Levels[number];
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
    LevelUpResponse Ways(Request request) => new()
    {
        list = [.. new[] { (1, 100), (2, 50), (3, 20), (4, 30), (1, 200) }.Select((way, place) => new LevelUpModel
        {
            title = request.Say($"@Server_LevelUp_{place}"),
            content = request.Say($"@Server_LevelUpText_{place}"),
            item = services.Items.Count(new(BusiType.Exper, way.Item2), request.Language),
            type = way.Item1,
        })],
    };

    /// <summary>The rewards of every level that was reached since the last look, told of once.</summary>
    LevelUpNoticeResponse Notice(Request request)
    {
        var player = request.Player;
        var (number, news) = (LevelOf(player), new LevelUpNoticeResponse { channel = "", country = "" });
        for (var reached = 1; reached <= number; reached++)
        {
            var level = settings.Levels[reached];
            if (!IsFirst(player, $"level/{reached}"))
                continue;
            player.Receive(Amount.Coins(level.Coins), "@Server_LevelReward");
            player.Receive(Amount.Cents(level.Cents), "@Server_LevelReward");
            (news.id, news.level, news.experValue, news.withdrawalChargeRate) = (reached + 1, reached, level.Exper, level.Fee);
            (news.taskExperienceUpperLimit, news.cashReward, news.goldReward, news.luckyManType) = (level.TaskExper, level.Cents / 100.0, level.Coins, level.Lucky);
            if (level.Lucky != LuckyType.NoLucky)
            {
                var end = level.Lucky == LuckyType.PermanentLucky ? ForEver : clock.Now + settings.LuckyDays * 86400L;
                database.Run($"insert or replace into lucky values ({player.Uid}, {clock.Now}, {end}, {level.Lucky})");
                (news.currentLuckyManType, news.luckyManEndAt) = (level.Lucky, (int)end);
            }
        }
        return news;
    }

    List<BecomeLuckyRecordModel> Records(Request request) => database.All<(long Uid, string Name, long At, long End, LuckyType Type)>(
        $"select lucky.uid, name, becameAt, endsAt, type from lucky join accounts using (uid) order by becameAt desc limit {request.Int("count", MostRecords, max: MostRecords)}")
        .ConvertAll(row => new BecomeLuckyRecordModel { uid = row.Uid, userName = row.Name, becomeAt = (int)row.At, endAt = (int)row.End, luckyManType = row.Type, createdAt = row.At, updatedAt = row.At });

    /// <summary>Cents for yesterday, paid once and told of once.</summary>
    int PayDividend(Player player, bool isNews = true)
    {
        var lucky = database.One<(long From, long To)>($"select becameAt, endsAt from lucky where uid = {player.Uid}");
        var midnight = clock.Today * 86400;
        if (lucky.From >= midnight || lucky.To < midnight || settings.DividendCents == 0)
            return 0;
        var isFirst = IsFirst(player, $"dividend/{clock.Today}");
        if (isFirst)
            player.Receive(Amount.Cents(settings.DividendCents), "@Server_Dividend");
        return isFirst || !isNews ? settings.DividendCents : 0;
    }

    (LuckyType Type, long EndsAt) LuckOf(Player player)
    {
        var (type, end) = database.One<(LuckyType, long)>($"select type, endsAt from lucky where uid = {player.Uid}");
        return end > clock.Now ? (type, end) : default;
    }

    static bool IsFirst(Player player, string task)
    {
        var isFirst = false;
        player.Once(task, () => isFirst = true);
        return isFirst;
    }
}
