using System.Diagnostics;
using Engine;

namespace Tools;

/// <summary>What must stay fast. Everything is measured against something else in the same run, since machines differ.</summary>
internal static class Bench
{
    private static readonly Goal[] Goals =
    [
        new(1.3, "a frame of the home page with a new number, in replays of its picture by Skia",
            static stage => On(stage, static page => page.Draw())),
        new(0.25, "the same frame where only what differs is painted, in such frames",
            static stage => On(stage, static page => page.DrawChanges())),
        new(0.02, "a frame in which nothing changed, in such frames", static stage => On(stage, static page => page.Idle())),
        new(1, "showing a cached page of 200 nodes, in thirtieths of a second", static stage => On(stage, static page => page.Open())),
        new(1, "changing to a kept page until it is drawn, in thirtieths of a second", WindowBench.Open),
        new(0, "objects left by a page and its window that were made and ended a thousand times", WindowBench.Left),
        new(1.1, "scrolling 10,000 rows, in scrolls of 100", ListBench.Scroll),
        new(8, "a message through the bus, in direct calls", static _ => MessageBench.Ratio()),
        new(1, "the slowest drawn frame beside a server with fifty players who bet, in thirtieths of a second", RoomBench.SlowestFrame),
        new(1, "the slowest drawn frame of four matches in a full room, in thirtieths of a second", LeagueBench.SlowestFrame),
        new(1, "a picture of a video, decoded and painted over the whole screen, in thirtieths of a second", VideoBench.Picture),
        new(1, "the busiest frame of a full dice table that pays out, in thirtieths of a second", SicboBench.BusiestFrame),
        new(1, "the slowest drawn frame of the football list, scrolled while all odds change, in thirtieths of a second",
            FootballBench.List),
        new(1, "the same of a football match with its pitch running and a goal, in thirtieths of a second", FootballBench.Match),
        new(1, "the slowest drawn frame of scrolling and swiping the products of the draws, in thirtieths of a second",
            DrawBench.SlowestFrame),
        new(5, "a spin beside password logins and huge pictures, in spins alone", static _ => LockBench.Ratio()),
        new(2, "a returning player's start, to the last picture of the home page, in starts of a bare window",
            static _ => StartBench.Ratio()),
        new(0.05, "the frames of the whole game at home, in cores", static _ => GameBench.Home()),
        new(0.26, "the frames of a slot machine's big win, in cores", static _ => GameBench.BigWin()),
        new(3, "the longest frame of a first round through all games, with nothing cached, in thirtieths of a second",
            static _ => GameBench.FirstOpening()),
    ];

    /// <summary>Prints a line for each goal that has the words in it, and fails when one is missed.</summary>
    public static void Run(Stage stage, string words)
    {
        // Pages may ask here: some goals have a server of their own, the others are measured without an answer.
        Outside.Dispatch = static start => start();
        var missed = 0;
        foreach (var (most, what, measure) in Goals.Where(goal => goal.What.Contains(words)))
        {
            var ratio = measure(stage);
            missed += ratio > most ? 1 : 0;
            Console.WriteLine($"{(ratio > most ? "SLOW" : "ok"),-5}{ratio,8:0.000} of {most,-5} {what}");
        }
        if (missed > 0)
            throw new Fault($"Goals missed: {missed}.");
    }

    /// <summary>
    /// The time that one thing takes in times of another. They take turns, and the quickest turn of each counts:
    /// it had the least of other programs in it.
    /// </summary>
    public static double Compare(Action one, Action other, int rounds = 200)
    {
        var (quickestOne, quickestOther) = (TimeSpan.MaxValue, TimeSpan.MaxValue);
        for (var round = 0; round < rounds; round++)
        {
            quickestOne = Min(quickestOne, Time(one));
            quickestOther = Min(quickestOther, Time(other));
        }
        return quickestOne / quickestOther;
    }

    /// <summary>The quickest of some turns; what is done before each does not count.</summary>
    public static TimeSpan Quickest(Action act, Action before, int rounds = 200)
    {
        var quickest = TimeSpan.MaxValue;
        for (var round = 0; round < rounds; round++)
        {
            before();
            quickest = Min(quickest, Time(act));
        }
        return quickest;
    }

    public static TimeSpan Min(TimeSpan a, TimeSpan b) => a < b ? a : b;

    private static double On(Stage stage, Func<PageBench, double> measure)
    {
        using var page = new PageBench(stage);
        return measure(page);
    }

    private static TimeSpan Time(Action act)
    {
        var start = Stopwatch.GetTimestamp();
        act();
        return Stopwatch.GetElapsedTime(start);
    }

    private sealed record Goal(double Most, string What, Func<Stage, double> Measure);
}
