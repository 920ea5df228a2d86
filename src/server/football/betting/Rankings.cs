/*
 * Ranks the fans and players who have bet on a match, by coins staked or by profit in proportion
 * to the stake. Of groups the orders by uid, lets Worth value each one as of now, and has Row add
 * the face. Rows without a face drop out before ranks are given, so the ranks have no gaps.
 */
namespace Server.Football;

/// <summary>Ranks all who have bet on a match. While it runs, open bets count as if it ended now.</summary>
internal sealed class Rankings(Services services, Book book, Fans fans)
{
    /// <summary>Everybody, the best first.</summary>
    public List<MatchRankInfoModel> Of(Match match, MatchRankEnum kind)
    {
        var now = services.Clock.Now;
        Score? score = now < match.DecidedAt ? match.ScoreAt(now) : match.Result;
        var faces = fans.Faces(match);
        // Profit is in hundredths of a percent: 200 staked and 300 back give 100 * 10,000 / 200 =
        // 5,000. Equal sums still get different ranks.
        return [.. fans.Orders(match, now).Concat(book.On(match)).GroupBy(static order => order.Uid)
            .Select(orders => Row(orders.Key, faces, kind == MatchRankEnum.BettingAmoutRank
                ? orders.Sum(static order => order.Stake)
                : orders.Sum(order => Worth(order) - order.Stake) * 10_000 / orders.Sum(static order => order.Stake)))
            .OfType<MatchRankInfoModel>()
            .OrderByDescending(static row => row.sum)
            .Select(static (row, index) =>
            {
                row.rank = index + 1;
                return row;
            })];

        long Worth(Order order)
        {
            if (order.Status != ProjectStatus.Wait)
                return order.Paid;
            var isByScore = order.Market != GameRuleType.RuleType_NextPeriodToGoal && score is not null;
            // The score is missing when regular time was cut short: OutcomeAt then says Returned.
            // A five-minute bet that is still open has no outcome and counts as its stake, a
            // profit of 0.
            var outcome = isByScore ? Options.Decide(order.Market, order.Selection, score!.Value) : order.OutcomeAt(match, now);
            return outcome switch
            {
                Outcome.Won => order.Win(match.Plan),
                Outcome.Lost => 0,
                _ => order.Stake,
            };
        }
    }

    /// <summary>None for a player whose account is gone.</summary>
    private MatchRankInfoModel? Row(long uid, Dictionary<long, ResponseVirtualCupPlayerModel> faces, long sum)
    {
        var face = faces.GetValueOrDefault(uid) ?? Faces.Find(services, uid);
        return face is null ? null : new()
        {
            uid = uid,
            username = face.userName,
            avatar = face.avatar,
            avatarFrame = face.avatarFrame,
            userIdentity = face.UserIdentity,
            sum = sum,
        };
    }
}
