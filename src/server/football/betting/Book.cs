namespace Server.Football;

/// <summary>The players' orders: taken, sold back and settled. All coins of football move here, except those of the jackpot.</summary>
internal sealed class Book(Services services, FootballSettings settings, Fixtures fixtures, Bookmaker bookmaker)
{
    public const string Reason = "@Server_Game_Football";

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

    /// <summary>Buys an open order back and gives what it has paid for it.</summary>
    public long CashOut(Player player, Order order, double askedOdds)
    {
        var market = OpenMarket(fixtures.Get(order.MatchId), order.Market);
        if (market.selections!.Find(selection => selection.selectionId == order.Selection) is not { layOdds: > 0 and var odds })
            throw new Refusal("@Football_NoCashOut");
        if (!IsClose(odds, askedOdds))
            throw new Refusal("@Football_OddsChanged");

        var coins = (long)Math.Round(order.Stake * order.Odds / odds, MidpointRounding.AwayFromZero);
        Close(order, ProjectStatus.CashOut, coins);
        Pay(player, order, coins, isSold: true);
        return coins;
    }

    /// <summary>
    /// What a video can add to the win of an order. That loses what he has set against it, and what other videos of the match may bring.
    /// </summary>
    public int VideoBonusOf(Order order)
    {
        var (against, promised) = Database.One<(long, long)>($"""
            select coalesce(sum(stake * (status = {ProjectStatus.Wait} and market = {order.Market} and selection != {order.Selection})), 0),
                coalesce(sum(videoBonus), 0)
            from footballOrders where matchId = {order.MatchId} and uid = {order.Uid} and id != {order.Id}
            """);
        return (int)Math.Clamp(settings.MostVideoBonus - promised, 0, VideoShare(order.Stake * ((decimal)order.Odds - 1) - against));
    }

    public void AddVideoBonus(Order order) =>
        Database.Run($"update footballOrders set videoBonus = {VideoBonusOf(order)} where id = {order.Id}");

    /// <summary>Settles those of a player's orders that the time has decided; true when there was one.</summary>
    public bool Settle(Player player)
    {
        var open = Database.All<Order>(
            $"select * from footballOrders where uid = {player.Uid} and status = {ProjectStatus.Wait} order by id");
        var decided = new List<(Order Order, Outcome Outcome, long Coins)>();
        foreach (var order in open)
        {
            var match = fixtures.Get(order.MatchId);
            if (order.OutcomeAt(match, Now) is not { } outcome)
                continue;

            var coins = outcome switch
            {
                Outcome.Won => order.Win(match.Plan),
                Outcome.Returned => order.Stake,
                _ => 0,
            };
            Close(order, ProjectStatus.Done, coins);
            decided.Add((order, outcome, coins));
        }

        // What videos add is known only when all orders that end together are closed.
        foreach (var (order, outcome, coins) in decided)
            if (outcome == Outcome.Returned)
                player.Return(Amount.Coins(coins), "@Server_BetReturned");
            else if (outcome == Outcome.Lost)
                Pay(player, order, 0);
            else
            {
                Pay(player, order, coins + TakeVideoBonus(order));
                services.News.Add(player, NewsKind.Football, order.Id);
            }

        TellReturned(player, decided.Where(static bet => bet.Outcome == Outcome.Returned).Select(static bet => bet.Order));
        return decided.Count > 0;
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

    /// <summary>
    /// Adds what a video brings to a won order. All videos of a match together bring a share of what the player has earned with it in all,
    /// so bets on every outcome, each with a video, still lose.
    /// </summary>
    private long TakeVideoBonus(Order order)
    {
        if (order.VideoBonus == 0)
            return 0;
        var (profit, taken) = Database.One<(long, long)>($"""
            select sum(paid - videoBonus - stake), sum(videoBonus) from footballOrders
            where matchId = {order.MatchId} and uid = {order.Uid} and status != {ProjectStatus.Wait}
            """);
        var bonus = Math.Clamp(VideoShare(profit) - taken, 0, order.VideoBonus);
        Database.Run($"update footballOrders set paid = paid + {bonus}, videoBonus = {bonus} where id = {order.Id}");
        return bonus;
    }

    private long VideoShare(decimal profit) => (long)Math.Clamp(profit * settings.VideoBonusPercent / 100, 0, settings.MostVideoBonus);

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

    private void Pay(Player player, Order order, long coins, bool isSold = false)
    {
        player.Receive(Amount.Coins(coins), Reason);
        player.Did(new Settled(GameId.Football, order.Stake, coins, isSold));
    }

    private void Close(Order order, ProjectStatus status, long coins) => Database.Run($"""
        update footballOrders set status = {status}, paid = {coins}, videoBonus = 0, settledAt = {Now} where id = {order.Id}
        """);
}
