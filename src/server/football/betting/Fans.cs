using System.Runtime.CompilerServices;

namespace Server.Football;

/// <summary>The simulated players who bet on a match. They leave no rows: what they do follows from the match's number.</summary>
internal sealed class Fans(Services services, Bookmaker bookmaker)
{
    private const int MostFans = 50;
    private const int EarliestBet = -2 * 3600, LatestBet = 88 * 60;

    private static readonly int[] Stakes = [100, 100, 200, 200, 300, 500, 500, 1000, 2000];

    private readonly ConditionalWeakTable<Match, List<FanBet>> bets = [];

    /// <summary>How many have bet by now, and how much.</summary>
    public (int Count, long Staked) Until(Match match, long now)
    {
        var placed = BetsUntil(match, now).ToList();
        return (placed.DistinctBy(static bet => bet.Fan).Count(), placed.Sum(static bet => (long)bet.Stake));
    }

    /// <summary>Their bets as open orders on the result, at the odds of their time.</summary>
    public IEnumerable<Order> Orders(Match match, long now) => BetsUntil(match, now).Select(bet =>
    {
        var time = match.Plan.KickOff + bet.At;
        var options = bookmaker.Quote(match, GameRuleType.RuleType_MatchOdds, time).selections!;
        var odds = options.Find(option => option.selectionId == bet.Selection)?.backOdds ?? 1;
        return new Order(
            Id: 0, bet.Fan, match.Id, GameRuleType.RuleType_MatchOdds, bet.Selection, bet.Stake, odds,
            Score: "", Played: 0, time, ProjectStatus.Wait, VideoBonus: 0, Paid: 0, SettledAt: 0);
    });

    /// <summary>Their names and faces, by their numbers.</summary>
    public Dictionary<long, ResponseVirtualCupPlayerModel> Faces(Match match)
    {
        var random = services.Secret.FateOf($"football faces {match.Id}", match.Plan.KickOff).Seen;
        return Crowd.Gather(services, MostFans, random).ToDictionary(static fan => fan.uid);
    }

    private IEnumerable<FanBet> BetsUntil(Match match, long now) =>
        bets.GetValue(match, Draw).Where(bet => match.Plan.KickOff + bet.At <= Math.Min(now, match.End));

    /// <summary>Each fan has a habit of his own, and mostly stays true to one outcome.</summary>
    private List<FanBet> Draw(Match match)
    {
        var random = services.Secret.FateOf($"football fans {match.Id}", match.Plan.KickOff).Seen;
        var placed = new List<FanBet>();
        var fans = random.Next(30, MostFans + 1);
        for (var fan = 1; fan <= fans; fan++)
        {
            var joins = random.Next(EarliestBet, LatestBet / 2);
            var favourite = random.Next(-1, 2);
            for (var left = random.Next(1, 24); left > 0; left--)
            {
                var at = random.Next(joins, LatestBet);
                var selection = random.Next(5) == 0 ? random.Next(-1, 2) : favourite;
                placed.Add(new(fan, at, selection, Stakes[random.Next(Stakes.Length)]));
            }
        }
        return placed;
    }

    /// <summary>A bet so many seconds after the kick-off.</summary>
    private sealed record FanBet(int Fan, int At, int Selection, int Stake);
}
