/*
 * Checks the football model directly: labels against payouts, the margin of the odds, cash-out
 * prices and the course of the matches. Matches generates fixtures from randomness derived from
 * names, and the tests draw their own samples from fixed seeds, so a failure can be repeated.
 * Bookmaker quotes a match at a chosen second, and the quotes are compared with what the finished
 * match decides. Margins are judged over thousands of matches, so a change in the model can move
 * the averages without any single match looking wrong.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Qel.Protocol.Rules;
using Server.Football;
using static Qel.Protocol.GameRuleType;
using Match = Server.Football.Match;

namespace Server.Tests.Football;

/// <summary>The simulated matches and their odds, without a server: nobody notices a wrong margin by playing.</summary>
public class OddsTests
{
    private const int FirstMatch = 2_460_000;

    private static readonly FootballSettings Settings = TestServer.Defaults<FootballSettings>();
    private static readonly Bookmaker Bookmaker = new(Settings);

    [Fact]
    public void Every_option_is_paid_as_its_label_reads()
    {
        var texts = new Texts(TestServer.Assets);
        // All 81 scores from 0:0 to 8:8, used both as the score at the time of the bet and as the
        // final one.
        var scores = (from home in Enumerable.Range(0, 9) from away in Enumerable.Range(0, 9) select new Score(home, away)).ToList();
        // The market for the next five minutes is left out, since a final score alone does not
        // tell when a goal fell.
        foreach (var market in Options.Markets.Where(static market => market != RuleType_NextPeriodToGoal))
            foreach (var now in scores)
                foreach (var id in Options.Of(market, now))
                {
                    var label = FootballLabels.Selection(market, id, key => texts.Say(Language.en_US, key))!;
                    // Goals are not lost again, so from 2:1 a final score of 1:1 is not tried.
                    foreach (var final in scores.Where(final => final.Home >= now.Home && final.Away >= now.Away))
                        Assert.True(Read(label, final) == Options.Decide(market, id, final), $"\"{label}\" ({id}) at {final}");
                }
    }

    [Fact]
    public void The_margin_holds_in_every_market_and_for_who_bets_on_what_he_sees()
    {
        var paid = new Dictionary<string, List<double>>();
        var random = new Random(1);
        foreach (var match in Matches(6000))
        {
            // From ten minutes before kick-off to 90 minutes after it, so quotes before and during
            // play are both sampled.
            var time = match.Plan.KickOff + random.Next(-600, 5400);
            foreach (var market in Bookmaker.QuoteAll(match, time))
                Bet(match, market, time, $"{market.playType}");

            // A dangerous attack looks like a goal to come.
            var attacks = match.MomentsUntil(match.End)
                .Where(static moment => moment.Kind is MatchCase.DAT1 or MatchCase.DANGER1 or MatchCase.CR1 or MatchCase.PEN1);
            // About one attack in twelve is enough. Each is quoted at the very second it happens,
            // when a watching player would be quickest to bet.
            foreach (var attack in attacks.Where(_ => random.Next(12) == 0))
            {
                var seen = match.Plan.KickOff + attack.At;
                Bet(match, Bookmaker.Quote(match, RuleType_NextPeriodToGoal, seen), seen, "at attacks");
            }
        }

        // One entry for each market and one for the attacks. A market that was never open for
        // betting would be missing here.
        Assert.Equal(Options.Markets.Length + 1, paid.Count);
        foreach (var (name, shares) in paid)
        {
            var average = shares.Average();
            // The standard error of the average: with a variance of 0.25 over 10,000 samples it is
            // 0.005. The average may then lie between 0.905 and 0.975, and no error, however
            // large, lets it reach 1.
            var error = Math.Sqrt(shares.Average(share => (share - average) * (share - average)) / shares.Count);
            var isFair = average > 0.92 - 3 * error && average < 0.96 + 3 * error && average < 1;
            Assert.True(isFair, $"{name} pays back {average:P1} ± {error:P1}");
        }

        // Stakes that would all win the same keep the long shots from drowning the figure.
        void Bet(Match match, MatchMarketModel market, long time, string name)
        {
            var orders = market.selections!
                .Where(static option => option.state == MarcketSelectionState.SelectionState_Default)
                .Select(option => OrderOf(option.selectionId, option.backOdds))
                .ToList();
            // A match without a result decides nothing about the margin, and a paused market has
            // no options to bet on.
            if (orders.Count == 0 || match.Result is null)
                return;
            // Each option gets a stake of 1 / odds, so a win pays 1 and a returned bet gives back
            // 1 / odds. Two options at 1.9 cost 1.053 together and one pays 1, a share of 0.95.
            var won = orders.Sum(order => order.OutcomeAt(match, match.End) switch
            {
                Outcome.Won => 1,
                Outcome.Returned => 1 / order.Odds,
                _ => 0,
            });
            (paid[name] = paid.GetValueOrDefault(name) ?? []).Add(won / orders.Sum(static order => 1 / order.Odds));

            Order OrderOf(int option, double odds) => new(
                0, 0, match.Id, market.playType, option, 100, odds, "", match.PlayedAt(time), time, ProjectStatus.Wait, 0, 0, 0);
        }
    }

    [Fact]
    public void No_cash_out_pays_more_than_the_order_is_worth()
    {
        var random = new Random(2);
        var sold = 0.0;
        var kept = 0.0;
        foreach (var match in Matches(1500).Where(static match => match.Result is not null))
            foreach (var market in Bookmaker.QuoteAll(match, match.Plan.KickOff + random.Next(5600)))
                foreach (var option in market.selections!.Where(static option => option.layOdds > 0))
                {
                    Assert.NotEqual(RuleType_NextPeriodToGoal, market.playType);
                    // Selling at once must cost something: bought at 2.0 and sold at 2.1, a stake
                    // of 100 brings back about 95.
                    var isDearerToBuy = option.layOdds > option.backOdds;
                    Assert.True(isDearerToBuy, $"{market.playType} {option.selectionId}: {option.backOdds}, {option.layOdds}");
                    // For an order that would pay 1 on a win, selling yields 1 / lay odds now,
                    // while keeping it yields 1 or 0 at the end. Over many orders the ratio of the
                    // sums shows what share of its worth a seller gets.
                    sold += 1 / option.layOdds;
                    kept += Options.Decide(market.playType, option.selectionId, match.Result!.Value) == Outcome.Won ? 1 : 0;
                }

        Assert.InRange(sold / kept, 0.93, 0.98);
    }

    [Fact]
    public void Matches_are_played_by_the_rules_and_no_bet_is_taken_around_a_goal()
    {
        var seen = new HashSet<object>();
        var restsUntil = new Dictionary<Team, long>();
        foreach (var match in Matches(1200))
        {
            var moments = match.MomentsUntil(long.MaxValue).ToList();
            // Times must rise strictly, so no two moments of a match share a second.
            Assert.All(moments.Zip(moments.Skip(1)), static pair => Assert.True(pair.First.At < pair.Second.At));
            foreach (var team in new[] { match.Plan.Home, match.Plan.Away })
            {
                // A team not seen before has the default of 0 and passes. Otherwise its last match
                // must have ended by this kick-off, which relies on matches coming in the order of
                // their ids.
                Assert.True(restsUntil.GetValueOrDefault(team) <= match.Plan.KickOff, $"{team.Name} plays twice at once");
                restsUntil[team] = match.End;
            }

            var gone = new HashSet<Footballer?>();
            foreach (var moment in moments)
            {
                // Checked before the moment itself is added, so a player may still receive the
                // card that sends him off. Moments without a departure add null to the set, hence
                // the test for null first.
                Assert.True(moment.Player is null || !gone.Contains(moment.Player), $"{moment.Player?.Name} has left the pitch");
                gone.Add(moment.Kind switch
                {
                    MatchCase.RC1 or MatchCase.YRC1 => moment.Player,
                    MatchCase.SUB1 => moment.Other,
                    _ => null,
                });
                seen.UnionWith([moment.Kind, moment.Stage]);
            }

            foreach (var goal in moments.Where(static moment => moment.Kind == MatchCase.GOAL1))
                for (var second = -7; second < 15; second += 3)
                {
                    var markets = Bookmaker.QuoteAll(match, match.Plan.KickOff + goal.At + second);
                    Assert.All(markets, static market => Assert.Empty(market.selections!));
                }
            // Only a cup match that is level goes on after the moment at which it is decided.
            // League matches and those without a result must end right there.
            Assert.Equal(match.Plan.Competition.IsCup && match.Result is { Lead: 0 }, match.End > match.DecidedAt);
        }

        HashSet<object> rare =
            [MatchCase.CGOAL1, MatchCase.YRC1, MatchCase.PEN1, MatchCase.GameSuspended, MatchStage.PenaltyShootout];
        // In 1200 matches each of these has to occur at least once, or the checks above would have
        // passed without ever meeting them.
        Assert.Superset(rare, seen);
    }

    private static IEnumerable<Match> Matches(int count)
    {
        // The random stream depends only on the hash of the name, so the same id gives the same
        // match in each test and each run.
        var fixtures = new Fixtures(Settings, static (name, _) =>
        {
            var random = new KeyedRandom(System.Security.Cryptography.SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(name)));
            return new(random, random);
        });
        return Enumerable.Range(FirstMatch, count).Select(fixtures.Get);
    }

    /// <summary>What a player expects of a label.</summary>
    private static Outcome Read(string label, Score final)
    {
        // Takes signs and decimals along, in the invariant culture, so that "-1.5" reads the same
        // on any machine.
        var numbers = Regex.Matches(label, @"[-+]?[\d.]+")
            .Select(static number => double.Parse(number.Value, CultureInfo.InvariantCulture))
            .ToList();
        var isOfGuests = label.Contains("away", StringComparison.OrdinalIgnoreCase);
        // Labels of the away side are read with the scores swapped, so one rule serves both sides:
        // "Away +0.5" at 1:1 is 1 + 0.5 > 1 and wins.
        var (own, other) = isOfGuests ? (final.Away, final.Home) : (final.Home, final.Away);
        // The order of the cases matters: "6+", "Odd" and the other single words must come before
        // the case that takes any single word as an exact total. Null stands for a returned stake,
        // as when "Home" alone ends in a draw. "Other" begins at four goals, and what is left over
        // is read as an exact score.
        bool? wins = label.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
        {
            ["Home" or "Away"] => own == other ? null : own > other,
            [_, "win"] and not ["Other", ..] => own > other,
            ["Draw"] => own == other,
            ["Odd"] => final.Total % 2 == 1,
            ["Even"] => final.Total % 2 == 0,
            ["6+"] => final.Total >= 6,
            [_] => final.Total == numbers[0],
            ["Over", _] => final.Total > numbers[0],
            ["Under", _] => final.Total < numbers[0],
            ["Home" or "Away", _] => own + numbers[0] > other,
            ["Other", "draw"] => own == other && own > 3,
            ["Other", _, "win"] => own > other && own > 3,
            _ => own == numbers[0] && other == numbers[1],
        };
        return wins switch { true => Outcome.Won, false => Outcome.Lost, null => Outcome.Returned };
    }
}
