namespace Server.Football;

/// <summary>A bet as it is stored.</summary>
/// <param name="Score">The score at which it was placed.</param>
/// <param name="Played">The seconds that the match clock had run by then.</param>
/// <param name="VideoBonus">What a watched video adds to a win.</param>
/// <param name="Paid">All coins that came back, by settlement or cash-out.</param>
internal sealed record Order(
    long Id, long Uid, int MatchId, GameRuleType Market, int Selection, long Stake, double Odds, string Score, int Played, long PlacedAt,
    ProjectStatus Status, long VideoBonus, long Paid, long SettledAt)
{
    /// <summary>The number that players see.</summary>
    public string Number => $"FB{Id:D8}";

    /// <summary>A stake that came back is no win.</summary>
    public bool HasWon => Status == ProjectStatus.Done && Paid > Stake;

    /// <summary>What it pays when it wins, without a video.</summary>
    public long Win(Plan plan) => (long)Math.Round(Stake * (decimal)Odds * (1000 + plan.ExtraBonus) / 1000, MidpointRounding.AwayFromZero);

    /// <summary>What has become of it by now; none while it is open.</summary>
    public Outcome? OutcomeAt(Match match, long now)
    {
        if (Market != GameRuleType.RuleType_NextPeriodToGoal)
            return now < match.DecidedAt ? null : match.Result is { } result ? Options.Decide(Market, Selection, result) : Outcome.Returned;

        var until = Played + Bookmaker.FiveMinutes;
        return match.HasGoal(Played, until, now) ? Outcome.Won
            : match.PlayedAt(now) >= until ? Outcome.Lost
            : now >= match.DecidedAt ? Outcome.Returned : null;
    }
}
