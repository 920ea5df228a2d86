/*
 * Turns the words of a test command into a changed plan for one match, or into orders for the
 * newest player. Run picks the case. Stage, goal, skip, pause and cancel each copy the plan, alter
 * it and hand the copy to fixtures.Stage, so "stage" has to come before the other four. "orders"
 * works without a staged match and goes through the bookmaker and the book instead.
 */
namespace Server.Football;

/// <summary>Lets tests direct one match: it leads the list, and nothing is scored in it unless they say so.</summary>
internal sealed class FootballControls(Services services, Fixtures fixtures, Bookmaker bookmaker, Book book)
{
    public const string Help =
        "stage MINUTE [cup] | goal home|away [disallowed] | skip MINUTE|break|end | pause SECONDS | cancel | orders NUMBER: "
        + "directs the first match of the list, which kicks off later if the minute is below 1; "
        + "\"orders\" gives the newest player so many open and settled ones";

    private long Now => services.Clock.Now;

    private Match Staged => fixtures.Staged ?? throw new ArgumentException("Stage a match first.");

    /// <summary>
    /// Seconds since kick-off by the clock, breaks and pauses included; negative while the kick-off
    /// is still to come.
    /// </summary>
    private int Elapsed => (int)(Now - Staged.Plan.KickOff);

    public void Run(string[] words)
    {
        switch (words)
        {
            case ["stage", var minute, .. var rest]: Stage(minute, isCup: rest is ["cup"]); break;
            case ["goal", "home", .. var rest]: Score(Side.Home, rest); break;
            case ["goal", "away", .. var rest]: Score(Side.Away, rest); break;
            case ["skip", var moment]: Skip(moment); break;
            // Both ends count from the kick-off: 600 seconds in, "pause 30" gives (600, 630). The
            // plan holds one pause, so a second one replaces the first.
            case ["pause", var seconds]: fixtures.Stage(Staged.Plan with { Pause = (Elapsed, Elapsed + Number(seconds)) }); break;
            case ["cancel"]: fixtures.Stage(Staged.Plan with { CalledOffAt = Elapsed }); break;
            case ["orders", var count]: AddOrders(Number(count)); break;
            default: throw new ArgumentException($"Say: football {Help}");
        }
    }

    /// <summary>
    /// Negative numbers pass as well, which "stage" and "skip" need for a later kick-off.
    /// </summary>
    private static int Number(string word) =>
        int.TryParse(word, out var number) ? number : throw new ArgumentException($"\"{word}\" is no number.");

    private void Stage(string minute, bool isCup)
    {
        var id = fixtures.Newest(Now);
        while (fixtures.Get(id).Plan.Competition.IsCup != isCup)
            id--;
        // Clears what an earlier staging may have left in the plan. It must come before Skip,
        // which reads the staged match.
        fixtures.Stage(fixtures.Get(id).Plan with { Chances = [], CalledOffAt = null, Pause = default, HasJackpot = true, ExtraBonus = 0 });
        Skip(minute);
    }

    /// <summary>The attack begins with the next second; the goal falls some seconds later.</summary>
    private void Score(Side side, string[] words)
    {
        var plan = Staged.Plan;
        var end = words is ["disallowed"] ? Chance.Ending.Disallowed : Chance.Ending.Goal;
        // Counts seconds of play, not of the clock. With 5400 regular seconds and 3600 left this
        // is 1800, so the chance gets 1801; from DecidedAt on, the play since then is added to the
        // 5400.
        var second = Now < Staged.DecidedAt
            ? plan.RegularSeconds - Staged.LeftAt(Now)
            : plan.RegularSeconds + Staged.PlayedAt(Now) - Staged.PlayedAt(Staged.DecidedAt);
        fixtures.Stage(plan with { Chances = [.. plan.Chances, new(second + 1, side, end)] });
    }

    /// <summary>Moves the kick-off so that this moment is now.</summary>
    private void Skip(string moment)
    {
        // Each half counts from its own start, so breaks don't shift the minutes: 46 is the start
        // of the second half, 60 is 14 * 60 = 840 seconds later. Minute 0 lies 60 seconds before
        // the kick-off, which puts the kick-off a minute from now. The test for 90 must stay above
        // the one for 45.
        var time = moment switch
        {
            "end" => Staged.End,
            "break" => Staged.Start(MatchStage.RegularTimeHalfTime),
            _ => Number(moment) switch
            {
                > 90 and var minute => Staged.Start(MatchStage.OverTimeFirstHalf) + (minute - 91) * 60,
                > 45 and var minute => Staged.Start(MatchStage.RegularTimeSecondHalf) + (minute - 46) * 60,
                var minute => Staged.Plan.KickOff + (minute - 1) * 60,
            },
        };
        // A stage that the match lacks has no start, and null stays null through the sums above.
        if (time is null)
            throw new ArgumentException("The match does not get that far.");
        // With kick-off 1000, wanted moment 1600 and now 5000, the new kick-off is 4400, so the
        // moment falls on 5000.
        fixtures.Stage(Staged.Plan with { KickOff = Staged.Plan.KickOff + Now - time.Value });
    }

    /// <summary>The open ones lie on the staged match or the next to come, the others on yesterday's; their wins count as seen.</summary>
    private void AddOrders(int count)
    {
        const int stake = 100;
        var player = services.Accounts.Newest;
        var next = fixtures.Staged ?? fixtures.Get(fixtures.Newest(Now) + 2);
        // If the newest id of a day ago is 500 and count is 3, these are 497, 498 and 499.
        var yesterday = Enumerable.Range(fixtures.Newest(Now - Clock.Day) - count, count).Select(fixtures.Get);
        foreach (var (index, match) in yesterday.Concat(Enumerable.Repeat(next, count)).Index())
        {
            // An hour before kick-off at the latest, so that even a match already running gets
            // odds and orders from before its start.
            var time = Math.Min(Now, match.Plan.KickOff - 3600);
            var market = bookmaker.Quote(match, Options.Markets[index % 3], time);
            player.Receive(Amount.Coins(stake), "@Server_Gift");
            book.Enter(player, match, market.playType, market.selections![index % market.selections.Count], stake, time);
        }

        // Settling comes first, so that the news of these wins is there to be dropped.
        book.Settle(player);
        services.News.Drop(player, NewsKind.Football);
    }
}
