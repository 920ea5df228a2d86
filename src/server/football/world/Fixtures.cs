namespace Server.Football;

/// <summary>
/// The endless calendar. A match kicks off every few minutes, and its number says when; all else follows from that number and the server's
/// secret. So nothing is stored, and a match is the same whenever it is asked for.
/// </summary>
internal sealed class Fixtures(FootballSettings settings, Func<string, long, Fate> fateOf)
{
    private const int MostKept = 256;

    /// <summary>No match lasts longer, with extra time and penalties.</summary>
    private const int LongestMatch = 150 * 60;

    private const double Disallowed = 0.05, MissesPerGoal = 1.5;

    private readonly Dictionary<int, Match> kept = [];
    private readonly Dictionary<int, Match> staged = [];
    private readonly Dictionary<string, Team> teams = [];

    /// <summary>The match that a control has changed last. It leads the list.</summary>
    public Match? Staged { get; private set; }

    private int Apart => settings.MinutesApart * 60;

    /// <summary>The number of the match that kicked off last.</summary>
    public int Newest(long now) => (int)(now / Apart);

    /// <summary>A match that is on the list, or was once.</summary>
    public Match? Find(long id, long now) => id > 0 && id <= Newest(now + settings.ListedAheadMinutes * 60) ? Get((int)id) : null;

    public Match Get(int id)
    {
        if (staged.TryGetValue(id, out var match) || kept.TryGetValue(id, out match))
            return match;
        if (kept.Count >= MostKept)
            kept.Clear();
        return kept[id] = PlayOut(Draw(id));
    }

    /// <summary>
    /// First what runs, the freshest on top; then what comes, and what has just ended. A match leaves the list when another kicks off:
    /// then all who watch it hear of a change.
    /// </summary>
    public List<Match> Listed(long now)
    {
        var latestKickOff = (long)Newest(now) * Apart;
        var first = Newest(now - LongestMatch - settings.ListedAfterMinutes * 60);
        var last = Newest(now + settings.ListedAheadMinutes * 60);
        return [.. Enumerable.Range(first, last - first + 1).Select(Get)
            .Where(match => latestKickOff < match.End + settings.ListedAfterMinutes * 60)
            .OrderBy(match => match == Staged ? 0 : match.End <= now ? 3 : match.Plan.KickOff <= now ? 1 : 2)
            .ThenBy(match => Math.Abs(now - match.Plan.KickOff))];
    }

    /// <summary>Has a match follow another plan, for as long as the server runs.</summary>
    public void Stage(Plan plan) => Staged = staged[plan.Id] = PlayOut(plan);

    private Match PlayOut(Plan plan) => new(plan, fateOf($"football story {plan.Id}", ListedFrom(plan.Id)).Coming);

    private long ListedFrom(int id) => (long)id * Apart - settings.ListedAheadMinutes * 60;

    private Plan Draw(int id)
    {
        var (random, coming) = fateOf($"football {id}", ListedFrom(id));
        var competition = settings.Competitions[id % settings.Competitions.Count];

        // Half of the teams keep their turn in each round and the others move on by one, so that all have time to rest.
        var turn = id / settings.Competitions.Count;
        var pairs = competition.Teams.Count / 2;
        var one = TeamOf(competition, turn % pairs * 2);
        var other = TeamOf(competition, (turn + turn / pairs) % pairs * 2 + 1);
        var (home, away) = random.Next(2) == 0 ? (one, other) : (other, one);

        var first = (45 + random.Next(1, 4)) * 60;
        var second = (45 + random.Next(2, 5)) * 60;
        var homeRate = GoalsOf(home, away, settings.HomeGoals) / (first + second);
        var awayRate = GoalsOf(away, home, settings.AwayGoals) / (first + second);
        var chances = ChancesOf(Side.Home, homeRate).Concat(ChancesOf(Side.Away, awayRate));
        return new()
        {
            Id = id,
            Competition = competition,
            Home = home,
            Away = away,
            KickOff = (long)id * Apart,
            Lengths = (first, settings.BreakMinutes * 60, second),
            Rates = (homeRate, awayRate),
            Chances = [.. chances.OrderBy(static chance => chance.Second)],
            CalledOffAt = coming.NextDouble() < settings.CalledOffShare ? -coming.Next(60, 600) : null,
            HasJackpot = id % 3 == 0,
            ExtraBonus = id % 7 == 0 ? settings.ExtraBonusPermille : 0,
        };

        // The form of the day adds or takes up to a tenth.
        double GoalsOf(Team team, Team opponent, double usual) =>
            usual * team.Strength / opponent.Strength * (0.9 + 0.2 * random.NextDouble());

        // Each second is as likely as any other to begin one, whatever went before.
        IEnumerable<Chance> ChancesOf(Side side, double goalsPerSecond)
        {
            const double chancesPerGoal = 1 + Disallowed + MissesPerGoal;
            var at = 0.0;
            while (true)
            {
                at -= Math.Log(1 - coming.NextDouble()) / (goalsPerSecond * chancesPerGoal);
                if (at >= first + second + 2 * Plan.ExtraHalf)
                    yield break;
                yield return new((int)at, side, EndingOf(coming.NextDouble() * chancesPerGoal));
            }
        }
    }

    private static Chance.Ending EndingOf(double luck) => luck switch
    {
        < 1 => Chance.Ending.Goal,
        < 1 + Disallowed => Chance.Ending.Disallowed,
        _ => Chance.Ending.Miss,
    };

    private Team TeamOf(CompetitionSettings competition, int place)
    {
        var name = competition.Teams[place];
        if (teams.TryGetValue(name, out var team))
            return team;
        var number = settings.Competitions.IndexOf(competition) * 100 + place + 1;
        var strength = 1.2 - 0.4 * place / competition.Teams.Count;
        return teams[name] = Team.Found(number, name, strength, settings.Surnames);
    }
}
