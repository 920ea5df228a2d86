namespace Server.Football;

/// <summary>
/// The pools of the matches. Each stake adds a small part of itself, and after the end everybody draws what his own stakes have added:
/// so all who have bet share the pool by their stakes, and a bet on every outcome still loses.
/// </summary>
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

    /// <summary>A match that is called off has none: nobody could draw from it.</summary>
    public int PercentOf(Match match) =>
        match.Plan.HasJackpot && match.StateAt(Now) is not (MatchState.Cancelled or MatchState.Abandoned) ? settings.Percent : 0;

    public long PoolOf(Match match)
    {
        if (PercentOf(match) == 0)
            return 0;

        var byFans = fans.Until(match, Now - Now % GrowSeconds).Staked;
        var byPlayers = Database.One<long>($"""
            select sum(stake) from footballOrders
            where matchId = {match.Id} and status != {ProjectStatus.CashOut} and (status = {ProjectStatus.Wait} or paid != stake)
            """);
        return PartOf(byFans + byPlayers) - Database.One<long>($"select sum(coins) from footballDraws where matchId = {match.Id}");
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

            // Before the end its true time would tell whether there is extra time, or whether the match will be called off.
            endTime = (match.End <= Now ? match.End : Math.Max(Now, match.Plan.KickOff)) + settings.OpenHours * 3600,
        };
    }

    public JackpotGetResponse Draw(Player player, Match match)
    {
        var jackpot = Describe(player, match);
        var refusal = jackpot.matchState != MatchState.Finished ? "@matchJackpotNotOpen"
            : jackpot.endTime < Now ? "@jackpotPageText7"
            : jackpot.myChance < 1 ? "@jackpotPageText3"
            : null;
        if (refusal is not null)
            throw new Refusal(refusal);

        // The last draw gives the rest, so that nobody gets less than his share.
        var left = PartOf(StakeOf(player, match)) - (long)jackpot.myBonus;
        var isLast = jackpot.myChance == 1;
        var coins = isLast ? left : (long)(left * (0.5 + random.NextDouble()) / jackpot.myChance);
        Database.Run($"insert into footballDraws values ({match.Id}, {player.Uid}, {coins})");
        var balances = player.Balances(player.Receive(Amount.Coins(coins), "@Football_Jackpot"));
        return new() { memberInfo = balances, leftChance = jackpot.myChance - 1, bonus = coins };
    }

    /// <summary>What a player has won or lost with. An order that was sold back or returned has cost him next to nothing.</summary>
    private long StakeOf(Player player, Match match) => Database.One<long>($"""
        select sum(stake) from footballOrders
        where matchId = {match.Id} and uid = {player.Uid} and status = {ProjectStatus.Done} and paid != stake
        """);

    /// <summary>What stakes add to the pool.</summary>
    private long PartOf(long staked) => staked * settings.Percent / 100;

    private int DrawsFor(long staked) => staked > 0 ? (int)Math.Clamp(staked / settings.StakePerDraw, 1, settings.MostDraws) : 0;
}
