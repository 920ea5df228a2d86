using System.Globalization;

namespace Server.Football;

/// <summary>The players' orders: taken, sold back and settled. All coins of football move here, except those of the jackpot.</summary>
internal sealed class Book(Services services, FootballSettings settings, Fixtures fixtures, Bookmaker bookmaker)
{
    public const string Reason = "@Server_Game_Football";

    private const string VideoKind = "football";

    public const string Table = """
        create table footballOrders (
            id integer primary key, uid integer not null, matchId integer not null, market integer not null, selection integer not null,
            stake integer not null, odds real not null, score text not null, played integer not null, placedAt integer not null,
            status integer not null,
            videoBonus integer not null default 0, paid integer not null default 0, settledAt integer not null default 0);
        create index footballOrdersOfPlayer on footballOrders (uid, status);
        create index footballOrdersOfMatch on footballOrders (matchId, uid)
        """;

    private Database Database => services.Database;

    private long Now => services.Clock.Now;

    /// <summary>Takes a bet at the odds of this second, if they are close to those that the player saw.</summary>
    public Order Place(Player player, Match match, MatchBetContent bet)
    {
        if (bet.amount < settings.BetLevels[0])
            throw new Refusal("@Football_StakeTooSmall", $"{settings.BetLevels[0]:N0}");
        if (bet.amount > settings.MostStake)
            throw new Refusal("@Football_StakeTooLarge", $"{settings.MostStake:N0}");

        if (IsForeseen(match))
            throw new Refusal("@Football_ClockSetBack", SayLatest());
        var market = OpenMarket(match, bet.playType);
        if (market.marketId != bet.marketId)
            throw Refusal.Malformed("content");
        var option = market.selections!.Find(selection => selection.selectionId == bet.option);
        var isOpen = option is { state: MarcketSelectionState.SelectionState_Default } && market.verifyResult == bet.verifyResult;
        if (option is null || !isOpen || !IsClose(option.backOdds, bet.odds))
            throw new Refusal("@Football_OddsChanged");

        return Enter(player, match, bet.playType, option, bet.amount, Now);
    }

    /// <summary>Takes the stake and writes the order down.</summary>
    public Order Enter(Player player, Match match, GameRuleType market, MarketSelection option, long stake, long time)
    {
        player.Pay(Amount.Coins(stake), Reason);
        player.Did(new Played(GameId.Football, stake));
        return Database.One<Order>($"""
            insert into footballOrders (uid, matchId, market, selection, stake, odds, score, played, placedAt, status)
            values ({player.Uid}, {match.Id}, {market}, {option.selectionId}, {stake}, {option.backOdds},
                {match.ScoreAt(time).ToString()}, {match.PlayedAt(time)}, {time}, {ProjectStatus.Wait})
            returning *
            """)!;
    }

    /// <summary>
    /// Buys an open order back at the odds that the player has agreed to, and gives what it has paid for it. Within the margin that is
    /// still no more than the order is worth.
    /// </summary>
    public long CashOut(Player player, Order order, double askedOdds)
    {
        var match = fixtures.Get(order.MatchId);
        if (IsForeseen(match))
            throw new Refusal("@Football_NoCashOut");
        var market = OpenMarket(match, order.Market);
        if (market.selections!.Find(selection => selection.selectionId == order.Selection) is not { layOdds: > 0 and var odds })
            throw new Refusal("@Football_NoCashOut");
        var isWithinMargin = Math.Max(odds, askedOdds) <= Math.Min(odds, askedOdds) * settings.CashOutMargin;
        if (!isWithinMargin)
            throw new Refusal("@Football_OddsChanged");

        var coins = (long)Math.Round(order.Stake * order.Odds / askedOdds, MidpointRounding.AwayFromZero);
        Pay(player, order, ProjectStatus.CashOut, coins);
        return coins;
    }

    /// <summary>What a video adds to an order if it wins; nothing when the day's videos are used up.</summary>
    public int VideoBonusOf(Player player, Order order) =>
        services.Videos.Today(player, VideoKind) < settings.VideosPerDay ? VideoShare(order) : 0;

    /// <summary>
    /// Promises an order what its video adds. One that has won while the video played gets it at once; gives the coins of that.
    /// </summary>
    public long AddVideoBonus(Player player, Order order)
    {
        services.Videos.Take(player, VideoKind, settings.VideosPerDay, waitSeconds: 0);
        var bonus = VideoShare(order);
        var due = order.HasWon ? bonus : 0;
        Database.Run($"update footballOrders set videoBonus = {bonus}, paid = paid + {due} where id = {order.Id}");
        player.Receive(Amount.Coins(due), Reason);
        return due;
    }

    /// <summary>Settles those of a player's orders that the time has decided; true when there was one.</summary>
    public bool Settle(Player player)
    {
        var open = Database.All<Order>(
            $"select * from footballOrders where uid = {player.Uid} and status = {ProjectStatus.Wait} order by id");
        var returned = new List<Order>();
        var hasSettled = false;
        foreach (var order in open)
        {
            // Other settings move a match by years. Then it is no longer the one that was bet on.
            var match = fixtures.Get(order.MatchId);
            var isMoved = Math.Abs(match.Plan.KickOff - order.PlacedAt) > settings.ListedAheadMinutes * 60 + Clock.Day;
            if ((isMoved ? Outcome.Returned : order.OutcomeAt(match, Now)) is not { } outcome)
                continue;

            hasSettled = true;
            if (outcome == Outcome.Returned)
            {
                Close(order, ProjectStatus.Done, order.Stake);
                player.Return(Amount.Coins(order.Stake), "@Server_BetReturned");
                returned.Add(order);
                continue;
            }

            Pay(player, order, ProjectStatus.Done, outcome == Outcome.Won ? order.Win(match.Plan) + order.VideoBonus : 0);
            if (outcome == Outcome.Won)
                services.News.Add(player, NewsKind.Football, order.Id);
        }

        TellReturned(player, returned);
        return hasSettled;
    }

    /// <summary>The coins that a player has in open orders.</summary>
    public long StillOpen(Player player) => Database.One<long>(
        $"select coalesce(sum(stake), 0) from footballOrders where uid = {player.Uid} and status = {ProjectStatus.Wait}");

    /// <summary>Whether a player has an order that time will decide.</summary>
    public bool HasOpen(long uid) =>
        Database.One<bool>($"select exists (select 1 from footballOrders where uid = {uid} and status = {ProjectStatus.Wait})");

    /// <summary>An order of this player.</summary>
    public Order? Find(Player player, long id) =>
        Database.One<Order>($"select * from footballOrders where id = {id} and uid = {player.Uid}");

    /// <summary>The orders of all players on a match.</summary>
    public List<Order> On(Match match) => Database.All<Order>($"select * from footballOrders where matchId = {match.Id}");

    /// <summary>Once the clock was set back, somebody may know what is still to happen.</summary>
    private bool IsForeseen(Match match) => services.Clock.Latest is var latest && Now < latest && match.Plan.KickOff <= latest;

    /// <summary>Up to when he may know it. Another day than today is named, as the list of matches does.</summary>
    private string SayLatest()
    {
        var clock = services.Clock;
        var format = clock.DayOf(clock.Latest) == clock.DayOf(Now) ? "HH:mm" : "MM/dd HH:mm";
        return DateTime.UnixEpoch.AddSeconds(clock.ToLocal(clock.Latest)).ToString(format, CultureInfo.InvariantCulture);
    }

    private MatchMarketModel OpenMarket(Match match, GameRuleType market)
    {
        var quote = Options.Markets.Contains(market) ? bookmaker.Quote(match, market, Now) : throw Refusal.Malformed("content");
        return quote.state switch
        {
            MarketStateEnum.MarketState_Open => quote,
            MarketStateEnum.MarketState_Closed or MarketStateEnum.MarketState_Settled => throw new Refusal("@Football_BetsClosed"),
            _ => throw new Refusal("@Football_BetsPaused"),
        };
    }

    private bool IsClose(double odds, double seen) => Math.Abs(odds - seen) <= odds * settings.OddsTolerance;

    /// <summary>What one video is worth to the order's win.</summary>
    private int VideoShare(Order order)
    {
        var profit = order.Win(fixtures.Get(order.MatchId).Plan) - order.Stake;
        return (int)Math.Min(profit * settings.VideoBonusPercent / 100, settings.MostVideoBonus);
    }

    /// <summary>A match that gives several stakes back tells their sum.</summary>
    private void TellReturned(Player player, IEnumerable<Order> orders)
    {
        foreach (var returned in orders.GroupBy(static order => order.MatchId))
        {
            var plan = fixtures.Get(returned.Key).Plan;
            var match = $"@Football_{plan.Home.Name} – @Football_{plan.Away.Name}";
            services.Messages.StakeBack(player, match, returned.Sum(static order => order.Stake));
        }
    }

    private void Pay(Player player, Order order, ProjectStatus status, long coins)
    {
        Close(order, status, coins);
        player.Receive(Amount.Coins(coins), Reason);
        player.Did(new Settled(GameId.Football, order.Stake, coins, IsSold: status == ProjectStatus.CashOut));
    }

    private void Close(Order order, ProjectStatus status, long coins) =>
        Database.Run($"update footballOrders set status = {status}, paid = {coins}, settledAt = {Now} where id = {order.Id}");
}
