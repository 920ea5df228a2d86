using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>
/// Who has won most in a week, and who most often. Weeks begin on Monday, in UTC. Simulated players follow from the week's number, so a
/// week that ended while the server was off comes out the same; a player's prizes reach his inbox when he is next here.
/// </summary>
internal sealed class RankFeature(Services services) : Feature
{
    private const long WeekSeconds = 7 * Clock.Day;
    private const long FirstMonday = 4 * Clock.Day;
    private const int Flags = 8;

    private readonly Database database = services.Database;
    private readonly RankingsSettings settings = services.Settings.Get<RankingsSettings>();

    private enum Board
    {
        Winnings = 1,
        WinRate = 2,
    }

    public override IReadOnlyList<string> Tables =>
    [
        """
        create table weeks (week integer not null, uid integer not null,
            won integer not null, rounds integer not null, wins integer not null, isPaid integer not null default 0,
            primary key (week, uid)) without rowid;
        create index unpaidWeeks on weeks (uid) where not isPaid;
        """,
    ];

    private long ThisWeek => (services.Clock.Now - FirstMonday) / WeekSeconds;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetRankUrl, Show);
        api.Get(RequestPaths.GetRankRuleUrl, request => new RuleDescription
        {
            rankPrizeDescription = request.Say("@Rank_WinningsRules") + PrizeTable(request),
            rankPrizeProfitDescription = request.Say("@Rank_RateRules", settings.LeastRounds) + PrizeTable(request),
        });
        api.On<Settled>(Count);
        api.CatchUp(SendPrizes);
        api.Control("rank", "COINS [ROUNDS]: the newest player has won so many coins in each of so many rounds this week", words =>
        {
            var round = new Settled(GameId.Slot, 0, long.Parse(words.FirstOrDefault("1000")));
            database.Do(() =>
            {
                for (var left = int.Parse(words.ElementAtOrDefault(1) ?? "1"); left > 0; left--)
                    Count(services.Accounts.Newest, round);
            });
        });
    }

    private static long StartOf(long week) => FirstMonday + week * WeekSeconds;

    // A round counts as won only with a profit, or a stake on every side would make a rate of 100 %.
    private void Count(Player player, Settled round) => database.Run($"""
        insert into weeks (week, uid, won, rounds, wins) values ({ThisWeek}, {player.Uid}, {round.Win}, 1, {round.Win > round.Stake})
        on conflict do update set won = won + excluded.won, rounds = rounds + 1, wins = wins + excluded.wins
        """);

    private void SendPrizes(Player player)
    {
        foreach (var week in database.All<long>($"select week from weeks where uid = {player.Uid} and not isPaid and week < {ThisWeek}"))
        {
            database.Run($"update weeks set isPaid = 1 where week = {week} and uid = {player.Uid}");
            SendPrize(player, week, Board.Winnings, "@userWinnings");
            SendPrize(player, week, Board.WinRate, "@userWinRate");
        }
    }

    private void SendPrize(Player player, long week, Board board, string name)
    {
        if (Places(board, week).Find(place => place.uid == player.Uid) is { } own && PrizeOf(own.rank) is { } prize)
            services.Messages.Send(player, "@Rank_Prize", "@Rank_PrizeText", prize, $"{own.rank}", name);
    }

    private RankResponseModel Show(Request request)
    {
        var week = ThisWeek - request.Int("prev", max: 1);
        var places = Places(request.Choice<Board>("type"), week);
        var own = places.Find(place => place.uid == request.Player.Uid);
        return new()
        {
            list = [.. places.Take(settings.Shown).Select(place => Dress(place, request))],
            my = own is null ? null : Dress(own, request),
            settledAt = week == ThisWeek ? (int)StartOf(week + 1) : 0,
        };
    }

    /// <summary>Everybody who has a result, the best first; of two equals the one who has been here longer.</summary>
    private List<RankInfo> Places(Board board, long week)
    {
        var players = database.All<(long Uid, long Won, long Rounds, long Wins)>(
            $"select uid, won, rounds, wins from weeks where week = {week}");
        var real = board == Board.Winnings
            ? players.Select(static row => new RankInfo { uid = row.Uid, sum = row.Won })
            : players.Where(row => row.Rounds >= settings.LeastRounds)
                .Select(static row => new RankInfo { uid = row.Uid, sum = row.Wins * 10_000 / row.Rounds });
        var places = real.Concat(Simulated(board, week))
            .Where(static place => place.sum > 0)
            .OrderByDescending(static place => place.sum)
            .ThenBy(static place => place.uid)
            .ToList();
        foreach (var (index, place) in places.Index())
            place.rank = index + 1;
        return places;
    }

    private IEnumerable<RankInfo> Simulated(Board board, long week)
    {
        var random = services.Secret.FateOf($"ranking {board} {week}", StartOf(week)).Seen;
        // They begin a little ahead, so that no week opens empty.
        var gone = Math.Min(1, 0.02 + (double)(services.Clock.Now - StartOf(week)) / WeekSeconds);
        return Crowd.Gather(services, settings.Crowd, random).Select((other, strength) => new RankInfo
        {
            uid = other.uid,
            username = other.userName,
            avatar = other.avatar,
            userIdentity = other.UserIdentity,
            level = other.level,
            countryFlag = services.Url($"flags/{random.Next(Flags) + 1}.png"),
            sum = board == Board.Winnings ? Winnings(strength, gone, random) : WinRate(gone, random),
        });
    }

    /// <summary>Each plays at a pace of his own, so that places change during the week.</summary>
    private double Winnings(int strength, double gone, Random random)
    {
        var atEnd = settings.TopWinnings * Math.Pow(settings.Falloff, strength + random.NextDouble());
        var soFar = atEnd * Math.Pow(gone, 0.8 + 0.4 * random.NextDouble());
        return 10 * Math.Round(soFar / 10);
    }

    /// <summary>In hundredths of a percent, and the steadier the longer the week has lasted.</summary>
    private double WinRate(double gone, Random random)
    {
        var atEnd = random.Next(settings.LowestPercent * 100, settings.HighestPercent * 100);
        return atEnd + Math.Round(random.Next(-400, 400) * (1 - gone));
    }

    /// <summary>Adds the prize to a place, and the face of a real player.</summary>
    private RankInfo Dress(RankInfo place, Request request)
    {
        if (PrizeOf(place.rank) is { } prize)
        {
            place.prizeItemId = (int)prize.Kind;
            place.prizeItemNum = prize.Shown;
            place.prizeItemPic = services.Items.Picture(prize.Kind);
        }
        if (services.Accounts.Find(place.uid) is not { Profile: var profile } player)
            return place;
        place.username = profile.Name.Length > 0 ? profile.Name : request.Say("@Social_FormerPlayer");
        place.avatar = profile.Avatar;
        place.userIdentity = profile.Identity;
        return services.Fill(player, place);
    }

    private Amount? PrizeOf(int rank) => settings.Prizes.Find(prize => rank <= prize.UpTo)?.Amount;

    private string PrizeTable(Request request) => string.Concat(settings.Prizes.Select((prize, index) =>
    {
        var first = index == 0 ? 1 : settings.Prizes[index - 1].UpTo + 1;
        var places = first == prize.UpTo ? $"{first}" : $"{first}–{prize.UpTo}";
        return "\n" + request.Say(prize.Cents > 0 ? "@Rank_CashPlaces" : "@Rank_CoinPlaces", places, prize.Amount.Shown);
    }));
}
