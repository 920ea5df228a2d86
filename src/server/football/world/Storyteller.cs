/*
 * Turns a plan into the whole course of a match: its moments, its periods and the holds on
 * betting. The constructor does it all: Tell runs each half through Play, which switches between
 * PassTime and Attack, and CallOff then cuts the story short if the plan says so. They share the
 * cursor at, which Add moves on, and last, from which open play continues. A period must be opened
 * before Add is called, since stage and minute are read from the newest one. Draws from random
 * follow a fixed order, so one more or one fewer changes the story after it.
 */
using static Qel.Protocol.FootballBallPositionZoneType;
using static Qel.Protocol.MatchCase;

namespace Server.Football;

/// <summary>
/// Plays a plan out, event by event. Between the chances the ball goes its own way, which knows nothing of the next chance; with the first
/// second of a chance bets are held. So whatever a player sees while he can bet tells him nothing about the goals to come.
/// </summary>
internal sealed class Storyteller
{
    private const int ShortBreak = 60;
    private const int MostSubstitutions = 3;

    /// <summary>What follows an event in open play: how often, what, and whether it is the other team's.</summary>
    private static readonly Dictionary<MatchCase, (int Weight, MatchCase Next, bool Turns)[]> Flow = new()
    {
        [SAFE1] = [(68, AT1, false), (10, TI1, false), (4, F1, true), (18, SAFE1, true)],
        [AT1] = [(54, DAT1, false), (9, TI1, false), (6, F1, true), (3, O1, false), (28, SAFE1, true)],
        [DAT1] =
        [
            (5, SHG1, false), (7, SHW1, false), (6, SHB1, false), (6, CR1, false), (4, F1, true), (24, AT1, false), (48, SAFE1, true),
        ],
        [SHG1] = [(3, SAFE1, true), (1, CR1, false)],
        [SHB1] = [(2, SAFE1, true), (1, CR1, false)],
        [SHW1] = [(1, GK1, true)],
        [F1] = [(68, FK1, true), (16, DFK1, true), (15, YC1, false), (1, RC1, false)],
        [YC1] = [(3, FK1, true), (1, DFK1, true)],
        [YRC1] = [(1, FK1, true)],
        [RC1] = [(1, DFK1, true)],
        [O1] = [(1, FK1, true)],
        [CGOAL1] = [(1, GK1, true)],
        [DFK1] = [(1, SHB1, false), (1, SHW1, false), (2, DAT1, false)],
        [CR1] = [(1, DAT1, false)],
        [FK1] = [(1, AT1, false)],
        [TI1] = [(1, AT1, false)],
        [GK1] = [(1, SAFE1, false)],
        [KO1] = [(1, SAFE1, false)],
        [SUB1] = [(1, SAFE1, false)],
    };

    private readonly Plan plan;
    private readonly Random random;
    private readonly Queue<Chance> chances;
    /// <summary>
    /// Indexed by Side. Goalkeepers are left out, so they are never booked, replaced or named as
    /// scorers.
    /// </summary>
    private readonly List<Footballer>[] playing, bench;
    private readonly HashSet<Footballer> booked = [];
    private readonly int[] substitutions = [0, 0];

    // Where the story stands: the second of the next event, the last event of a team, and the minutes that the period's clock shows.
    private int at;
    private (MatchCase Kind, Side Side) last;
    private (int Before, int Last) minutes;
    /// <summary>
    /// Home goals less away goals, counting only those that stand. At 0 a cup match goes on to
    /// extra time, and then to penalties.
    /// </summary>
    private int lead;

    public Storyteller(Plan plan, Random random)
    {
        this.plan = plan;
        this.random = random;
        chances = new(plan.Chances);
        playing = [Squad(plan.Home, starts: true), Squad(plan.Away, starts: true)];
        bench = [Squad(plan.Home, starts: false), Squad(plan.Away, starts: false)];
        Tell();
        // The story is told to its end first and cut afterwards; a time at or after the final
        // whistle changes nothing.
        if (plan.CalledOffAt is { } end && end < Periods[^1].At)
            CallOff(end);

        static List<Footballer> Squad(Team team, bool starts) =>
            [.. team.Players.Where(player => player.Starts == starts && player.Position != FootballPlayerPosition.Goalkeeper)];
    }

    /// <summary>Oldest first.</summary>
    public List<Moment> Moments { get; } = [];

    /// <summary>Oldest first; the last one is the end.</summary>
    public List<Period> Periods { get; } = [];

    /// <summary>The seconds in which no bet is taken.</summary>
    public List<(int From, int To)> Holds { get; } = [];

    private static Side Other(Side side) => side == Side.Home ? Side.Away : Side.Home;

    private void Tell()
    {
        var first = (Side)random.Next(2);
        var lengths = plan.Lengths;
        Play(MatchStage.RegularTimeFirstHalf, (0, 45), 0, lengths.First, Start_RT1, Start_RT1_Team_1, first);
        Stop(MatchStage.RegularTimeHalfTime, Stop_RT1, lengths.Break);
        Play(MatchStage.RegularTimeSecondHalf, (45, 90), lengths.First, lengths.Second, Start_RT2, Start_RT2_Team_1, Other(first));
        var whistle = plan.Competition.IsCup && lead == 0 ? PlayOn(first) : Stop_RT2;
        // Match takes the start of this period as its end, so StopGame comes 4 seconds later.
        Stop(MatchStage.Finished, whistle, 4);
        Add(StopGame, 0);
    }

    /// <summary>Extra time, and penalties if that decides nothing. Gives the last whistle.</summary>
    private MatchCase PlayOn(Side first)
    {
        const int half = Plan.ExtraHalf;
        var played = plan.RegularSeconds;
        // Match takes the start of this stage as DecidedAt, which keeps goals of extra time out of
        // the bets. The 50 seconds here and the 10 of StartOT make up the break of 60.
        Stop(MatchStage.RegularTimeFinished, Stop_RT2, ShortBreak - 10);
        Add(StartOT, 10);
        Play(MatchStage.OverTimeFirstHalf, (90, 105), played, half, Start_OT1, Start_OT1_Team_1, first);
        Stop(MatchStage.OverTimeHalfTime, Stop_OT1, ShortBreak);
        Play(MatchStage.OverTimeSecondHalf, (105, 120), played + half, half, Start_OT2, Start_OT2_Team_1, Other(first));
        if (lead != 0)
            return Stop_OT2;

        Stop(MatchStage.OverTimeFinished, Stop_OT2, ShortBreak);
        Stop(MatchStage.PenaltyShootout, Start_PEN, 4);
        Add(Start_PEN_Team_1 + (int)first, 4);

        // All go in until one team misses in its fifth turn.
        var loser = (Side)random.Next(2);
        // Kicks 8 and 9 are the fifth of each team, so the loser misses one of them and it ends
        // 5:4. These goals bypass Shoot, so lead stays 0.
        for (var kick = 0; kick < 10; kick++)
        {
            var side = kick % 2 == 0 ? first : Other(first);
            Add(PEN1, 6, side);
            Add(kick >= 8 && side == loser ? SHW1 : GOAL1, 6, side);
        }

        return Stop_PEN;
    }

    /// <summary>One half. A chance that has begun is played out before the whistle.</summary>
    private void Play(
        MatchStage stage, (int Before, int Last) clock, int playedBefore, int length, MatchCase start, MatchCase homeKicksOff, Side kicker)
    {
        var begin = at;
        var end = at + length;
        Periods.Add(new(begin, stage));
        minutes = clock;
        Add(start, 3);
        Add(homeKicksOff + (int)kicker, 4);
        // Add has just left a kick-off code in last, for which Flow has no entry; KO1 gives
        // PassTime a way on.
        last = (KO1, kicker);

        for (var busyUntil = at; ;)
        {
            // Chances count playing time, without breaks. If the second half begins at 3,660 after
            // a first half of 2,760 seconds, a chance of second 3,000 is due at 3,660 + 3,000 -
            // 2,760 = 3,900. One due at or after the end stays queued for the next half.
            var due = chances.TryPeek(out var chance) ? begin + chance.Second - playedBefore : int.MaxValue;
            if (due < end && due <= at)
            {
                // Open play may have run past the due second, so the cursor goes back and cuts its
                // last event short. That event keeps at least one second, and a kick-off or an
                // earlier attack its full time, so the moments stay in order.
                at = Math.Max(due, busyUntil);
                Attack(chances.Dequeue(), due);
                busyUntil = at;
            }
            else if (at < end)
            {
                busyUntil = at + 1;
                PassTime();
            }
            else
            {
                // Open play that runs over is cut off by the whistle; an attack that runs over
                // delays it.
                at = Math.Max(end, busyUntil);
                return;
            }
        }
    }

    private void Stop(MatchStage stage, MatchCase whistle, int seconds)
    {
        Periods.Add(new(at, stage));
        Add(whistle, seconds);
    }

    /// <summary>One step of open play, which never scores.</summary>
    private void PassTime()
    {
        // Minute first exceeds 55 after 600 seconds of the second half: 45 + 10 + 1 = 56.
        if (last.Kind == SAFE1 && Minute > 55 && substitutions[(int)last.Side] < MostSubstitutions && random.Next(12) == 0)
        {
            Substitute(last.Side);
            return;
        }

        // Any kind that can be last here needs an entry, or the lookup throws. Turns is relative
        // to the side of the last event: after a foul by the home team, FK1 belongs to the away
        // team.
        var ways = Flow[last.Kind];
        var (_, kind, turns) = random.Pick(ways, static way => way.Weight);
        var side = turns ? Other(last.Side) : last.Side;
        if (kind is YC1 or RC1)
            Book(kind, side);
        else
            Add(kind, kind is SAFE1 or AT1 or DAT1 ? random.Next(6, 11) : random.Next(4, 7), side);
    }

    /// <summary>A break, perhaps a set piece, and the shot.</summary>
    private void Attack(Chance chance, int heldFrom)
    {
        var side = chance.Side;
        Add(AT1, 3, side);
        Add(DANGER1, 4, side);
        var luck = random.Next(100);
        // One roll settles both penalty and set piece: 5 means a penalty before a goal, but a
        // corner before a miss. From 24 to 35 it is a free kick, and from 36 the shot follows at
        // once.
        var isPenalty = luck < (chance.End == Chance.Ending.Goal ? 9 : 2);
        if (isPenalty)
            Add(F1, 3, Other(side));
        if (luck < 36)
            Add(isPenalty ? PEN1 : luck < 24 ? CR1 : DFK1, 5, side);

        if (chance.End == Chance.Ending.Miss)
            Add(random.Next(2) == 0 ? SHG1 : SHW1, 4, side);
        else
            Shoot(side, chance.End == Chance.Ending.Goal, isPenalty);
        // Counts from the second the chance was due, even if the attack had to wait. A miss
        // without delay or set piece holds bets for 3 + 4 + 4 = 11 seconds.
        Holds.Add((heldFrom, at));
    }

    private void Shoot(Side side, bool stands, bool isPenalty)
    {
        const int cheering = 9;
        var scorer = Pick(side, forward: true);
        var maker = Pick(side, forward: true);
        // A goal is taken back in the very second in which CGOAL1 follows: one at 1,000 counts up
        // to 1,008 and is gone at 1,009.
        Add(GOAL1, cheering, side, goal => goal with
        {
            Player = scorer,
            Other = isPenalty || maker == scorer ? null : maker,
            DisallowedAt = stands ? null : goal.At + cheering,
        });
        Add(stands ? KO1 : CGOAL1, 6, stands ? Other(side) : side);
        if (stands)
            lead += side == Side.Home ? 1 : -1;
    }

    private void Book(MatchCase card, Side side)
    {
        var player = Pick(side, forward: false);
        // The set refuses a player who is in it already, so his second yellow card becomes YRC1
        // and sends him off like a red one.
        if (card == YC1 && !booked.Add(player))
            card = YRC1;
        if (card != YC1)
        {
            playing[(int)side].Remove(player);
            Holds.Add((at, at + 10));
        }

        Add(card, 6, side, moment => moment with { Player = player });
    }

    private void Substitute(Side side)
    {
        var team = playing[(int)side];
        var reserves = bench[(int)side];
        // Only starters go off, so nobody who came on is replaced. The bench must still have a
        // player, or coming is null.
        var starters = team.FindAll(static player => player.Starts);
        var leaving = starters[random.Next(starters.Count)];
        var coming = reserves.MinBy(player => Math.Abs(player.Position - leaving.Position))!;
        reserves.Remove(coming);
        team[team.IndexOf(leaving)] = coming;
        substitutions[(int)side]++;
        Add(SUB1, 6, side, moment => moment with { Player = coming, Other = leaving });
    }

    /// <summary>Somebody on the pitch: of two by chance the one who plays further forward, or further back.</summary>
    private Footballer Pick(Side side, bool forward)
    {
        var team = playing[(int)side];
        var one = team[random.Next(team.Count)];
        var other = team[random.Next(team.Count)];
        // A higher Position is further forward. Two of ten players who share the highest are
        // picked forward in 1 - 0.8 * 0.8 = 36 percent of cases, not 20.
        return one.Position > other.Position == forward ? one : other;
    }

    /// <summary>Added time counts as the last minute.</summary>
    private int Minute => Periods[^1] is { IsPlayed: true } period
        ? Math.Min(minutes.Before + (at - period.At) / 60 + 1, minutes.Last)
        : minutes.Last;

    /// <summary>Lets something happen and last for so many seconds.</summary>
    private void Add(MatchCase kind, int seconds, Side side = Side.Home, Func<Moment, Moment>? detail = null)
    {
        // Zone needs the event before this one, so last may change only afterwards. The detail
        // gets the finished moment and can reckon from its At, as Shoot does.
        var moment = new Moment(at, Periods[^1].Stage, Minute, kind, side)
        {
            Player = kind == CR1 ? Pick(side, forward: true) : null,
            Zone = kind switch
            {
                CR1 => BallPosition_Zone_CR_L + random.Next(2),
                FK1 => last.Kind == O1 ? BallPosition_Zone_FK1 : BallPosition_Zone_FK2 + random.Next(5),
                _ => null,
            },
        };
        Moments.Add(detail?.Invoke(moment) ?? moment);
        last = (kind, side);
        at += seconds;
    }

    /// <summary>
    /// With an end of 0 or less no period is left, and the single one added here makes Match report
    /// Cancelled; otherwise earlier ones remain and it reports Abandoned. GameSuspended must stay
    /// the last moment, because Match looks for it there.
    /// </summary>
    private void CallOff(int end)
    {
        Moments.RemoveAll(moment => moment.At >= end);
        Periods.RemoveAll(period => period.At >= end);
        var stage = Periods.Count == 0 ? MatchStage.NotStarted : MatchStage.Finished;
        Moments.Add(new(end, stage, Moments.LastOrDefault()?.Minute ?? 0, GameSuspended));
        Periods.Add(new(end, stage));
    }
}
