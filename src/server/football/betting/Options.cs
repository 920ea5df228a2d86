using static Qel.Protocol.FootballRuleCorrectScoreSelection;
using static Qel.Protocol.GameRuleType;

namespace Server.Football;

/// <summary>The options of each market and when they win. Odds and settlement both ask <see cref="Decide"/>.</summary>
internal static class Options
{
    /// <summary>Correct scores are named up to so many goals a side, at any time: "other" must mean the same all through a match.</summary>
    private const int MostNamedGoals = 3;

    /// <summary>Exact goals counts this many and more as one option.</summary>
    private const int ManyGoals = 6;

    private const int Lines = 3, Over = 511, Under = 513, HomeGives = 110511, HomeGets = 130511;

    /// <summary>The markets of a match; the first one stands in the list too.</summary>
    public static readonly GameRuleType[] Markets =
    [
        RuleType_MatchOdds, RuleType_OverUnder, RuleType_AsianHandicap, RuleType_DrawNoBet,
        RuleType_ExactGoals, RuleType_OddEven, RuleType_CorrectScore, RuleType_NextPeriodToGoal,
    ];

    /// <summary>What is still worth offering at this score, in the order in which it is shown.</summary>
    public static IEnumerable<int> Of(GameRuleType market, Score now) => market switch
    {
        RuleType_MatchOdds => [1, 0, -1],
        RuleType_DrawNoBet or RuleType_OddEven => [1, -1],
        RuleType_OverUnder => Enumerable.Range(now.Total + 1, Lines)
            .SelectMany(static goals => new[] { goals * 10000 + Over, goals * 10000 + Under })
            .Where(static id => Enum.IsDefined((FootballOverUnderSelection)id)),
        RuleType_AsianHandicap => Enumerable.Range(now.Lead - 1, Lines)
            .Select(static lead => lead >= 0 ? HomeGives + 100000 * lead : HomeGets + 100000 * (-lead - 1))
            .SelectMany(static home => new[] { home, home + 2 })
            .Where(static id => Enum.IsDefined((FootballAsianHandicapSelection)id)),
        RuleType_ExactGoals => [-1, .. Enumerable.Range(1, ManyGoals).Where(id => id > now.Total)],
        RuleType_CorrectScore =>
        [
            .. from home in Enumerable.Range(0, MostNamedGoals + 1)
               from away in Enumerable.Range(0, MostNamedGoals + 1)
               where home >= now.Home && away >= now.Away
               select (int)IdOf(new(home, away)),
            (int)CorrectScore_Score_Other_HomeWin, (int)CorrectScore_Score_Other_DrawWin, (int)CorrectScore_Score_Other_AwayWin,
        ],
        _ => [1],
    };

    /// <summary>What a final score makes of an option. The five-minute bet does not ask the final score.</summary>
    public static Outcome Decide(GameRuleType market, int id, Score final)
    {
        if (market == RuleType_DrawNoBet && final.Lead == 0)
            return Outcome.Returned;

        var wins = market switch
        {
            RuleType_MatchOdds or RuleType_DrawNoBet => id == Math.Sign(final.Lead),
            RuleType_OddEven => id == (final.Total % 2 == 1 ? 1 : -1),
            RuleType_OverUnder => final.Total >= id / 10000 == (id % 1000 == Over),
            RuleType_AsianHandicap => final.Lead + HomeLine(id) > 0 == (id % 10 == 1),
            RuleType_ExactGoals => id == (final.Total >= ManyGoals ? -1 : final.Total + 1),
            RuleType_CorrectScore => id == (int)IdOf(final),
            _ => throw new ArgumentOutOfRangeException(nameof(market), market, "No final score decides this market."),
        };
        return wins ? Outcome.Won : Outcome.Lost;
    }

    /// <summary>The goals that a handicap adds to the home team's.</summary>
    private static double HomeLine(int id) => (id / 100000 - 0.5) * (id % 100000 / 10000 == 1 ? -1 : 1);

    private static FootballRuleCorrectScoreSelection IdOf(Score score) =>
        Math.Max(score.Home, score.Away) <= MostNamedGoals ? (FootballRuleCorrectScoreSelection)((score.Away + 1) * 10000 + score.Home + 1)
        : score.Lead switch
        {
            > 0 => CorrectScore_Score_Other_HomeWin,
            0 => CorrectScore_Score_Other_DrawWin,
            _ => CorrectScore_Score_Other_AwayWin,
        };
}
