using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Tools;

/// <summary>
/// Does at random what a person could do, and likes best what he has not tried, or what led to a screen where something is left to try.
/// All that he does is a command, so the way to a fault can be played again.
/// </summary>
internal sealed class Wanderer
{
    /// <summary>Whoever has tried so many things on one screen and is still there has no way out.</summary>
    private const int Patience = 250;

    /// <summary>The loading mask gives up after 15 seconds, and no request takes longer than 10.</summary>
    private const float MaskSeconds = 13;

    /// <summary>
    /// After so many steps a page is compared with itself made anew; a return, an absence or a bad line count for several.
    /// </summary>
    private const int Doubtful = 14;

    /// <summary>Seconds after which the pages have asked again for what a bad line had kept from them.</summary>
    private const string Recovery = "9";

    /// <summary>
    /// So many looks at home, two seconds apart, find no window: then all has been told, unless something is still missing.
    /// </summary>
    private const int Calm = 3, LongestCalm = 9;

    private static readonly string[] Pauses = ["0.1", "0.4", "0.4", "0.4", "0.7", "0.7", "1.5"];

    private readonly Stage stage;
    private readonly Turns turns;
    private readonly Way way;
    private readonly Random chance;
    private readonly Whims whims;
    private readonly SortedSet<string> seen = [];
    private readonly Dictionary<string, int> tries = [];
    private readonly Dictionary<string, string> ledTo = [];
    private readonly Dictionary<string, string[]> offers = [];
    private readonly Dictionary<string, int> mostSaid = [];
    private int stuck, goodSteps, doubt;

    public Wanderer(Stage stage, Turns turns, Action<string[]> run, int seed)
    {
        this.stage = stage;
        this.turns = turns;
        way = new(run);
        chance = new(seed);
        whims = new(chance, stage.Asked);
    }

    /// <summary>Takes so many steps and tells which pages he saw.</summary>
    public void Wander(int steps)
    {
        try
        {
            // He cuts the network now and then, and the list of promotions logs a failed request as an error.
            way.Do("allow", "活动列表失败");
            for (var step = 0; step < steps; step++)
                Step();
            if (GoHome())
                way.Do("told");
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            throw new Fault($"{(error is Fault ? error.Message : error)}\n{way.Tell()}");
        }
        finally
        {
            Console.WriteLine($"{seen.Count} pages: {string.Join(' ', seen)}");
        }
    }

    private void Step()
    {
        var screen = Look();
        var moves = Moves.Offered(chance);
        offers[screen] = [.. moves.Select(static move => move.Name).Distinct()];
        var move = whims.Next() ?? Choose([.. moves, new($"{screen}: back", "back")]);
        way.Do(move);
        way.Do("wait", Pauses[chance.Next(Pauses.Length)]);

        tries[move.Name] = tries.GetValueOrDefault(move.Name) + 1;
        ledTo[move.Name] = Look();
        stuck = ledTo[move.Name] == screen ? stuck + 1 : 0;
        if (stuck > Patience && whims.IsLineGood)
            throw new Fault($"There is no way out of {screen}.");
        doubt += DoubtAfter(move) + DoubtOfVoid();
        if (turns.Leftover() is { } leftover)
            throw new Fault(leftover);
        if (whims.IsLineGood)
            CheckRest();
        else
            goodSteps = 0;
        MendLine();
        if (whims.IsLineGood && doubt > Doubtful)
            Compare();
    }

    private void MendLine()
    {
        foreach (var command in whims.Pass())
        {
            way.Do(command);
            way.Do("wait", Recovery);
        }
    }

    /// <summary>Goes home and reads all that has waited for him there; false if nobody is signed in.</summary>
    private bool GoHome()
    {
        while (!whims.IsLineGood)
            MendLine();
        var calmLooks = 0;
        for (var tries = 0; tries < Patience; tries++)
        {
            way.Do("wait", "2");
            var screen = Look();
            if (Moves.Pages()[0] is "start" or NameDefine.UILoginBasePageName)
                return false;
            if (screen == NameDefine.UIHomePageName)
            {
                calmLooks++;
                if (calmLooks == LongestCalm || (calmLooks >= Calm && !stage.Journal!.Gains.Untold.Any()))
                    return true;
                continue;
            }
            calmLooks = 0;
            way.Do("back");
            way.Do("wait", "1");
            if (Look() == screen && Moves.Offered(chance) is { Count: > 0 } moves)
                way.Do(moves[chance.Next(moves.Count)]);
        }
        throw new Fault("There is no way home.");
    }

    /// <summary>How much a step makes it worth a look whether the page is still right.</summary>
    private int DoubtAfter(Move move) => !whims.IsLineGood || move.Words[0] == "away" ? 5 : move.Words[0] == "back" ? 3 : 1;

    /// <summary>A page that has lost most of what it said before is looked at right away.</summary>
    private int DoubtOfVoid()
    {
        if (UIPageManager.CurUIBaseChangePage is not { transform: { } root } page)
            return 0;
        var said = root.Below<Text>(withInactive: false).Count(static text => text.Value.Length > 0);
        var most = Math.Max(said, mostSaid.GetValueOrDefault(page.PageName));
        mostSaid[page.PageName] = most;
        return said * 3 < most ? Doubtful : 0;
    }

    private void Compare()
    {
        if (Moves.Pages()[0] is "start" or NameDefine.UILoginBasePageName)
            return;
        doubt = 0;
        mostSaid.Clear(); // What the page says now is judged here.
        way.Do("compare");
    }

    private string Look()
    {
        var pages = Moves.Pages();
        seen.UnionWith(pages);
        return string.Join(" + ", pages);
    }

    private Move Choose(List<Move> moves)
    {
        // Twenty rows of one kind are worth no more than one button.
        var kinds = moves.GroupBy(static move => move.Name).Select(kind => (Moves: kind.ToList(), Weight: Appeal(kind.Key))).ToList();
        var lot = chance.NextDouble() * kinds.Sum(static kind => kind.Weight);
        var chosen = kinds.FirstOrDefault(kind => (lot -= kind.Weight) <= 0, kinds[^1]).Moves;
        return chosen[chance.Next(chosen.Count)];
    }

    private double Appeal(string move)
    {
        var times = tries.GetValueOrDefault(move);
        var untried = ledTo.TryGetValue(move, out var screen)
            ? offers.GetValueOrDefault(screen, [""]).Count(name => !tries.ContainsKey(name))
            : 0;
        return (times == 0 ? 4 : 1.0 / times / times) + Math.Min(untried, 6) / (2.0 + times);
    }

    /// <summary>With a good network no mask stays, and at home the top bar shows what the books say.</summary>
    private void CheckRest()
    {
        // What can be pressed in spite of the mask is a question of the phone, for which the app rightly waits.
        for (var seconds = 0; UILoadingMaskPage.IsShowing && Moves.Offered(chance).Count == 0; seconds++)
        {
            if (seconds >= MaskSeconds)
                throw new Fault("The loading mask stays.");
            way.Do("wait", "1");
        }
        goodSteps++;
        if (goodSteps < 20 || !ShowsWrongCoins())
            return;

        // What the server has paid by itself the app hears of when it comes back from the background.
        // A round may end meanwhile, so he looks twice.
        way.Do("wait", "3");
        for (var look = 0; look < 2 && ShowsWrongCoins(); look++)
        {
            way.Do("away", "20");
            way.Do("wait", "5");
        }
        if (ShowsWrongCoins())
            throw new Fault($"The top bar shows {ShownCoins()} coins, and the server has {stage.BookedCoins}.");
    }

    private bool ShowsWrongCoins() => Moves.Pages() is [NameDefine.UIHomePageName]
        && ShownCoins() is { } shown && stage.BookedCoins is { } booked && shown != booked;

    private static long? ShownCoins() => Nodes.Screens.SelectMany(static screen => screen.Below<UIHeadContentItem>(withInactive: false))
        .Where(static item => item.mContentMenu == HeadContentMenuEnum.Gold)
        .Select(static item => long.TryParse(Nodes.TextOf(item.Object).Replace(",", ""), out var coins) ? coins : (long?)null)
        .FirstOrDefault();
}
