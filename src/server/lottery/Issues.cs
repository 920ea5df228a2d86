namespace Server.Lottery;

/// <summary>
/// The issues of one lottery. Their numbers and times follow from the clock and their results from the secret, so there is a past from
/// the first start on, and a pause of any length costs nothing.
/// </summary>
internal sealed class Issues(Services services, LotteryRules rules)
{
    public const string Tables = """
        create table lotteryShown (game integer primary key, issue integer not null);
        create table lotteryFixed (game integer not null, issue integer not null, code text not null, at integer,
            primary key (game, issue)) without rowid
        """;

    /// <summary>From which issue on the count is so far ahead of the clock, and when that was found.</summary>
    public const string LeadTable = """
        create table lotteryLeads (game integer not null, first integer not null, lead integer not null, at integer not null,
            primary key (game, first)) without rowid
        """;

    private readonly Database database = services.Database;
    private readonly LotterySettings settings = rules.Settings;

    /// <summary>The issue that the app is told of. Its sales may have ended, but then the next one follows within seconds.</summary>
    public int Current => Shown > DrawnByClock ? Shown + 1 : (int)(services.Clock.Now / settings.Period) + LeadOf(int.MaxValue);

    /// <summary>The newest issue whose result may be known.</summary>
    public int LastDrawn => Math.Max(DrawnByClock, Shown);

    private int DrawnByClock => DrawnAt(services.Clock.Now);

    // A result that was shown stays drawn, also when the clock is set back.
    private int Shown => database.One<int>($"select issue from lotteryShown where game = {rules.Game}");

    /// <summary>The newest issue that the timetable has drawn at a time.</summary>
    public int DrawnAt(long time) => (int)((time - settings.DrawsAfter) / settings.Period) - 1 + LeadOf(int.MaxValue);

    public long StopTime(int issue) => Math.Min(End(issue) + settings.ClosesAfter, OpenTime(issue));

    public long OpenTime(int issue) =>
        database.One<long?>($"select at from lotteryFixed where game = {rules.Game} and issue = {issue}")
        ?? Math.Min(PlannedTime(issue), SetBackAfter(issue));

    public bool IsOnSale(int issue) => issue == Current && services.Clock.Now <= StopTime(issue);

    /// <summary>
    /// When the clock is set back, the results that were shown stay. If they reach far ahead, nobody waits until the clock gets there:
    /// the next issues follow them at the new time.
    /// </summary>
    public void FollowClock()
    {
        var ahead = Shown - DrawnByClock;
        if (ahead <= 1)
            return;
        var lead = LeadOf(int.MaxValue) + ahead;
        database.Run($"insert or replace into lotteryLeads values ({rules.Game}, {Shown + 1}, {lead}, {services.Clock.Now})");
    }

    /// <summary>The numbers of an issue; none before its draw.</summary>
    public int[]? Result(int issue)
    {
        if (issue > LastDrawn)
            return null;
        Show(issue);
        return database.One<string>($"select code from lotteryFixed where game = {rules.Game} and issue = {issue}") is { } code
            ? LotteryRules.Numbers(code)
            : ByChance(issue);
    }

    /// <summary>The code of an issue's numbers; empty before its draw.</summary>
    public string Code(int issue) => Result(issue) is { } draw ? rules.Write(draw) : "";

    /// <summary>Decides the numbers of the next draw that can still be played for, and perhaps holds it at once.</summary>
    public void Fix(int[]? numbers, bool drawsNow)
    {
        var issue = Math.Max(Current, LastDrawn + 1);
        long? at = drawsNow ? services.Clock.Now : null;
        var code = rules.Write(numbers ?? ByChance(issue));
        database.Run($"insert or replace into lotteryFixed values ({rules.Game}, {issue}, {code}, {at})");
        if (drawsNow)
            Show(issue);
    }

    /// <summary>Notes that a result may be known. The count goes on from there, whatever becomes of the clock or the timetable.</summary>
    public void Show(int issue) => database.Run($"""
        insert into lotteryShown values ({rules.Game}, {issue})
        on conflict do update set issue = excluded.issue where excluded.issue > issue
        """);

    private long End(int issue) => (issue + 1L - LeadOf(issue)) * settings.Period;

    private long PlannedTime(int issue) => End(issue) + settings.DrawsAfter;

    private int[] ByChance(int issue) => rules.Draw(services.Secret.FateOf($"{rules.Game} {issue}", PlannedTime(issue)).Coming);

    private int LeadOf(int issue) =>
        database.One<int>($"select lead from lotteryLeads where game = {rules.Game} and first <= {issue} order by first desc limit 1");

    /// <summary>When the clock was set back after the draw of this issue; the end of time if it never was.</summary>
    private long SetBackAfter(int issue) =>
        database.One<long?>($"select min(at) from lotteryLeads where game = {rules.Game} and first > {issue}") ?? long.MaxValue;
}
