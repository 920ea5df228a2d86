namespace Server.Football;

/// <summary>
/// A match from its first second to its last. Score, clock, statistics and settlement all ask here how things stand at a time
/// (Unix seconds), so they can't disagree.
/// </summary>
internal sealed class Match
{
    private readonly List<Moment> moments, goals;
    private readonly List<Period> periods;
    private readonly List<(int From, int To)> holds;

    public Match(Plan plan, Random random)
    {
        var story = new Storyteller(plan, random);
        Plan = plan;
        moments = story.Moments;
        periods = story.Periods;
        holds = [.. story.Holds, plan.Pause];
        goals = moments.FindAll(static moment => moment is { Kind: MatchCase.GOAL1, Stage: not MatchStage.PenaltyShootout });
        End = plan.KickOff + periods[^1].At;
        DecidedAt = Start(MatchStage.RegularTimeFinished) ?? End;
        IsCalledOff = moments[^1].Kind == MatchCase.GameSuspended;
    }

    public Plan Plan { get; }

    public int Id => Plan.Id;

    /// <summary>The last whistle, or when it was called off.</summary>
    public long End { get; }

    /// <summary>When bets are decided: extra time does not count for them.</summary>
    public long DecidedAt { get; }

    /// <summary>The score that decides the bets; none when regular time is not played to its end.</summary>
    public Score? Result => IsCalledOff && DecidedAt == End ? null : ScoreAt(DecidedAt);

    private bool IsCalledOff { get; }

    /// <summary>When a stage begins, if it comes to it.</summary>
    public long? Start(MatchStage stage) => Plan.KickOff + periods.Find(period => period.Stage == stage)?.At;

    public MatchState StateAt(long time) =>
        time < End ? time < Plan.KickOff ? MatchState.Open : MatchState.Running
        : !IsCalledOff ? MatchState.Finished
        : periods.Count == 1 ? MatchState.Cancelled : MatchState.Abandoned;

    public MatchStage StageAt(long time) => PeriodsUntil(time).LastOrDefault()?.Stage ?? MatchStage.NotStarted;

    public bool IsClockRunningAt(long time) => PeriodsUntil(time).LastOrDefault() is { IsPlayed: true };

    public IEnumerable<Period> PeriodsUntil(long time) => periods.TakeWhile(period => Plan.KickOff + period.At <= time);

    public IEnumerable<Moment> MomentsUntil(long time) => moments.TakeWhile(moment => Plan.KickOff + moment.At <= time);

    /// <summary>What goes into the books: not the penalties of a shoot-out, nor a goal that has been taken back.</summary>
    public IEnumerable<Moment> RecordUntil(long time) =>
        MomentsUntil(time).Where(moment => moment.Stage != MatchStage.PenaltyShootout && Stands(moment, time));

    public Score ScoreAt(long time)
    {
        var fallen = goals.FindAll(goal => Plan.KickOff + goal.At <= time && Stands(goal, time));
        var home = fallen.Count(static goal => goal.Side == Side.Home);
        return new(home, fallen.Count - home);
    }

    /// <summary>The seconds that the clock has run, as the app counts them for the five-minute bet.</summary>
    public int PlayedAt(long time)
    {
        var played = 0L;
        foreach (var (period, next) in periods.Zip(periods.Skip(1)))
            if (period.IsPlayed)
                played += Math.Clamp(time - Plan.KickOff, period.At, next.At) - period.At;
        return (int)played;
    }

    /// <summary>The seconds of regular time in which a chance can still begin.</summary>
    public int LeftAt(long time) => PeriodsUntil(time).LastOrDefault() switch
    {
        null => Plan.RegularSeconds,
        { Stage: MatchStage.RegularTimeFirstHalf } => Plan.Lengths.Second + (int)Math.Max(0, Plan.Lengths.First - (time - Plan.KickOff)),
        { Stage: MatchStage.RegularTimeHalfTime } => Plan.Lengths.Second,
        { Stage: MatchStage.RegularTimeSecondHalf } half => (int)Math.Max(0, Plan.Lengths.Second - (time - Plan.KickOff - half.At)),
        _ => 0,
    };

    /// <summary>Whether a goal is in the air, or has just fallen.</summary>
    public bool IsHeldAt(long time) => holds.Exists(hold => time - Plan.KickOff >= hold.From && time - Plan.KickOff < hold.To);

    /// <summary>Whether a goal that stands has fallen by now, in these seconds of the clock.</summary>
    public bool HasGoal(int after, int until, long time) => goals.Exists(goal =>
    {
        var fellAt = Plan.KickOff + goal.At;
        if (goal.DisallowedAt is not null || fellAt > Math.Min(time, DecidedAt))
            return false;
        var second = PlayedAt(fellAt);
        return second > after && second <= until;
    });

    private bool Stands(Moment moment, long time) =>
        moment.DisallowedAt is not { } disallowedAt || Plan.KickOff + disallowedAt > time;
}
