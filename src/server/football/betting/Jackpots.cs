namespace Server.Football;

/// <summary>The pools of the matches. They grow with every stake, and after the end those who have bet draw a share.</summary>
internal sealed class Jackpots(Services services, JackpotSettings settings, Fans fans)
{
    public const string Table = """
        create table footballDraws (matchId integer not null, uid integer not null, coins integer not null);
        create index footballDrawsOfMatch on footballDraws (matchId, uid)
        """;

    /// <summary>Each change rolls the app's drums for four seconds, so the crowd's stakes come in only now and then.</summary>
    private const int GrowSeconds = 20;

    private readonly Random random = services.Random("football jackpot");

    private Database Database => services.Database;

    private long Now => services.Clock.Now;

    public int PercentOf(Match match) => match.Plan.HasJackpot ? settings.Percent : 0;

    public long PoolOf(Match match)
    {
        if (!match.Plan.HasJackpot)
            return 0;

        var staked = fans.Until(match, Now - Now % GrowSeconds).Staked
            + Database.One<long>($"select sum(stake) from footballOrders where matchId = {match.Id} and status != {ProjectStatus.CashOut}");
        return settings.Start + staked * settings.Percent / 100 - Database.One<long>($"select sum(coins) from footballDraws where matchId = {match.Id}");
    }

    public JackpotResponseJackpotResponse Describe(Player player, Match match)
    {
        var state = match.StateAt(Now);
        var drawn = Database.All<long>($"select coins from footballDraws where matchId = {match.Id} and uid = {player.Uid}");
        var earned = state == MatchState.Finished && match.Plan.HasJackpot ? DrawsFor(StakeOf(player, match)) : 0;
        return new()
        {
            jackpot = PoolOf(match),
            myBonus = drawn.Sum(),
            myChance = earned - drawn.Count,
            matchState = state,

            // Before the end its true time would tell whether there is extra time.
            endTime = Math.Min(match.End, Math.Max(Now, match.Plan.KickOff)) + settings.OpenHours * 3600,
        };
    }

    public JackpotGetResponse Draw(Player player, Match match)
    {
        var jackpot = Describe(player, match);
        var refusal = jackpot.matchState != MatchState.Finished ? "@matchJackpotNotOpen" : jackpot.endTime < Now ? "@jackpotPageText7" : jackpot.myChance < 1 ? "@jackpotPageText3" : null;
        if (refusal is not null)
            throw new Refusal(refusal);

        // A share of the whole pool would be worth more than the margin on a small stake, and a bet on every outcome a sure win.
        var staked = StakeOf(player, match);
        var reach = Math.Min(jackpot.jackpot, settings.PoolPerCoin * staked / DrawsFor(staked));
        var share = settings.LeastShare + random.NextDouble() * (settings.MostShare - settings.LeastShare);
        var coins = Math.Max(settings.LeastCoins, (long)(reach * share));
        Database.Run($"insert into footballDraws values ({match.Id}, {player.Uid}, {coins})");
        return new() { memberInfo = player.Balances(player.Receive(Amount.Coins(coins), "@Football_Jackpot")), leftChance = jackpot.myChance - 1, bonus = coins };
    }

    /// <summary>What a player has won or lost with. An order that was sold back or returned has cost him next to nothing.</summary>
    private long StakeOf(Player player, Match match) =>
        Database.One<long>($"select sum(stake) from footballOrders where matchId = {match.Id} and uid = {player.Uid} and status = {ProjectStatus.Done} and paid != stake");

    private int DrawsFor(long staked) => staked > 0 ? (int)Math.Clamp(staked / settings.StakePerDraw, 1, settings.MostDraws) : 0;
}
