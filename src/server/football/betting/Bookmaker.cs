using static Qel.Protocol.GameRuleType;

namespace Server.Football;

/// <summary>Makes the odds from the score, the time left and the teams' rates of goals. What is still to happen it doesn't know.</summary>
internal sealed class Bookmaker(FootballSettings settings)
{
    public const int FiveMinutes = 300;

    private const int QuoteSeconds = 5;
    private const int MostGoals = 12;
    private const double LeastOdds = 1.01, MostOdds = 101, MostLayOdds = 1000, Sway = 0.01;

    /// <summary>All markets of a match as they stand.</summary>
    public List<MatchMarketModel> QuoteAll(Match match, long now) => [.. Options.Markets.Select(market => Quote(match, market, now))];

    public MatchMarketModel Quote(Match match, GameRuleType market, long now)
    {
        var score = match.ScoreAt(now);
        var state = StateOf(match, market, now);
        return new()
        {
            marketId = match.Id * 10L + Array.IndexOf(Options.Markets, market),
            playType = market,
            state = state,
            verifyResult = $"{score}",

            // What is on hold shows no odds: they would tell whether the goal stands.
            selections = state == MarketStateEnum.MarketState_Open ? Price(match, market, score, now - now % QuoteSeconds) : [],
        };
    }

    /// <summary>Bets close with the ninetieth minute; the five-minute bet needs a running clock and five minutes before that.</summary>
    private static MarketStateEnum StateOf(Match match, GameRuleType market, long now)
    {
        if (now >= match.DecidedAt)
            return MarketStateEnum.MarketState_Settled;

        var untilClose = match.LeftAt(now) - (match.Plan.Lengths.Second - 45 * 60);
        var isFiveMinutes = market == RuleType_NextPeriodToGoal;
        if (untilClose <= (isFiveMinutes ? FiveMinutes : 0))
            return MarketStateEnum.MarketState_Closed;

        var isPaused = match.IsHeldAt(now) || (isFiveMinutes && !match.IsClockRunningAt(now));
        return isPaused ? MarketStateEnum.MarketState_Suspended : MarketStateEnum.MarketState_Open;
    }

    private List<MarketSelection> Price(Match match, GameRuleType market, Score score, long time)
    {
        var rates = match.Plan.Rates;

        // The price of five fresh minutes says nothing about an order whose minutes run out, so it can't be sold back.
        if (market == RuleType_NextPeriodToGoal)
            return [Offer(1, settings.Payback / (1 - Math.Exp(-(rates.Home + rates.Away) * FiveMinutes)), layOdds: 0)];

        var left = match.LeftAt(time);
        var home = Poisson(rates.Home * left);
        var away = Poisson(rates.Away * left);
        return [.. Options.Of(market, score).Select(id =>
        {
            var chances = new double[Enum.GetValues<Outcome>().Length];
            for (var h = 0; h <= MostGoals; h++)
                for (var a = 0; a <= MostGoals; a++)
                    chances[(int)Options.Decide(market, id, new(score.Home + h, score.Away + a))] += home[h] * away[a];

            var won = chances[(int)Outcome.Won];
            var lost = chances[(int)Outcome.Lost];
            var payback = settings.Payback + Sway * Math.Sin(time / 11.0 + match.Id + id + (int)market);

            // A price that is cut off would pay more for a hopeless order than it is worth; such a one has none.
            var layOdds = settings.CashOutMargin / won;
            return Offer(id, payback * (won + lost) / won, layOdds <= MostLayOdds ? Math.Ceiling(layOdds * 100) / 100 : 0);
        })];
    }

    private MarketSelection Offer(int id, double odds, double layOdds) => new()
    {
        selectionId = id,
        backOdds = Math.Clamp(Math.Floor(odds * 100) / 100, LeastOdds, MostOdds),
        layOdds = layOdds,
        maxStakeLimit = settings.MostStake,
        state = odds is >= LeastOdds and <= MostOdds
            ? MarcketSelectionState.SelectionState_Default
            : MarcketSelectionState.SelectionState_Suspended,
    };

    /// <summary>How likely each number of goals is when so many are expected.</summary>
    private static double[] Poisson(double expected)
    {
        var chances = new double[MostGoals + 1];
        chances[0] = Math.Exp(-expected);
        for (var goals = 1; goals <= MostGoals; goals++)
            chances[goals] = chances[goals - 1] * expected / goals;
        return chances;
    }
}
