using Corvane.UI;
using Qel.Brenlo;

namespace Tools;

/// <summary>
/// Does at random what a person could do, and likes best what he has not tried, or what led to a screen where something is left to try.
/// All that he does is a command, so the way to a fault can be played again.
/// </summary>
internal sealed class Wanderer(Stage stage, Action<string[]> run, int seed)
{
    /// <summary>Whoever has tried so many things on one screen and is still there has no way out.</summary>
    private const int Patience = 250;

    /// <summary>The loading mask gives up after 15 seconds, and no request takes longer than 10.</summary>
    private const float MaskSeconds = 13;

    private static readonly string[] Pauses = ["0.1", "0.4", "0.4", "0.4", "0.7", "0.7", "1.5"];

    private readonly Random chance = new(seed);
    private readonly List<string> way = [];
    private readonly SortedSet<string> seen = [];
    private readonly Dictionary<string, int> tries = [];
    private readonly Dictionary<string, string> ledTo = [];
    private readonly Dictionary<string, string[]> offers = [];
    private int stuck, badSteps, goodSteps;

    /// <summary>Takes so many steps and tells which pages he saw.</summary>
    public void Wander(int steps)
    {
        try
        {
            // He cuts the network now and then, and the list of promotions logs a failed request as an error.
            Do("allow", "活动列表失败");
            for (var step = 0; step < steps; step++)
                Step();
            MendNetwork();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            var file = Path.Combine(Path.GetTempPath(), $"wander-{Environment.ProcessId}.txt");
            File.WriteAllLines(file, way);
            throw new Fault($"{(error is Fault ? error.Message : error)}\nHis last steps:\n  {string.Join("\n  ", way.TakeLast(12))}\nThe whole way, to be played in place of \"wander\": {file}");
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
        var move = Whim() ?? Choose([.. moves, new($"{screen}: back", "back")]);
        Do(move);
        Do("wait", Pauses[chance.Next(Pauses.Length)]);

        tries[move.Name] = tries.GetValueOrDefault(move.Name) + 1;
        ledTo[move.Name] = Look();
        stuck = ledTo[move.Name] == screen ? stuck + 1 : 0;
        if (stuck > Patience && badSteps == 0)
            throw new Fault($"There is no way out of {screen}.");
        if (badSteps == 0)
            CheckRest();
        else if (--badSteps == 0)
            MendNetwork();
    }

    private string Look()
    {
        var pages = Moves.Pages();
        seen.UnionWith(pages);
        return string.Join(" + ", pages);
    }

    /// <summary>Now and then he does something else than using the screen.</summary>
    private Move? Whim()
    {
        switch (chance.Next(400))
        {
            case < 10:
                return new("waiting", "wait", $"{chance.Next(2, 15)}");
            case < 13:
                return new("in the background", "away", $"{new[] { 0.1, 0.5, 2, 10, 45, 900 }[chance.Next(6)]}");
            case 13 or 14 when badSteps == 0:
                (badSteps, goodSteps) = (chance.Next(2, 10), 0);
                return chance.Next(2) == 0 ? new("no network", "server", "offline", "on") : new("a slow network", "server", "slow", "*", $"{chance.Next(1, 13)}");
            default:
                return null;
        }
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
        var untried = ledTo.TryGetValue(move, out var screen) ? offers.GetValueOrDefault(screen, [""]).Count(name => !tries.ContainsKey(name)) : 0;
        return (times == 0 ? 4 : 1.0 / times / times) + Math.Min(untried, 6) / (2.0 + times);
    }

    private void MendNetwork()
    {
        Do("server", "offline", "off");
        Do("server", "slow", "*", "0");
    }

    /// <summary>With a good network no mask stays, and at home the top bar shows what the books say.</summary>
    private void CheckRest()
    {
        // What can be pressed in spite of the mask is a question of the phone, for which the app rightly waits.
        for (var seconds = 0; UILoadingMaskPage.IsShowing && Moves.Offered(chance).Count == 0; seconds++)
        {
            if (seconds >= MaskSeconds)
                throw new Fault("The loading mask stays.");
            Do("wait", "1");
        }
        if (++goodSteps < 20 || !ShowsWrongCoins())
            return;

        // What the server has paid by itself the app hears of when it comes back from the background. A round may end meanwhile, so he looks twice.
        Do("wait", "3");
        for (var look = 0; look < 2 && ShowsWrongCoins(); look++)
        {
            Do("away", "20");
            Do("wait", "5");
        }
        if (ShowsWrongCoins())
            throw new Fault($"The top bar shows {ShownCoins()} coins, and the server has {stage.BookedCoins}.");
    }

    private bool ShowsWrongCoins() => Moves.Pages() is [NameDefine.UIHomePageName]
        && ShownCoins() is { } shown && stage.BookedCoins is { } booked && shown != booked;

    private static long? ShownCoins() => Nodes.Screens.SelectMany(static screen => screen.Below<UIHeadContentItem>(withInactive: false))
        .Where(static item => item.mContentMenu == HeadContentMenuEnum.Gold)
        .Select(static item => long.TryParse(Nodes.TextOf(item.Object).Replace(",", ""), out var coins) ? coins : (long?)null).FirstOrDefault();

    private void Do(params string[] words) => Do(new Move("", words));

    private void Do(Move move)
    {
        var line = string.Join(' ', move.Words.Select(static word => word.Length == 0 || word.AsSpan().ContainsAny(" '#") ? $"\"{word}\"" : word));
        way.Add(move.Name.Length > 0 ? $"{line} # {move.Name}" : line);
        run(move.Words);
    }
}
