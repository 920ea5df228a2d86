using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>
/// Has the current page made anew from fresh answers, does on it what was done on the old one, and tells what the old one said otherwise.
/// The world stands still meanwhile.
/// </summary>
internal sealed class Comparison(Stage stage, Trace trace)
{
    /// <summary>Whoever has done more on a page has left too many traces to follow.</summary>
    private const int MostSteps = 25;

    /// <summary>Seconds in which a page hears by itself of what others do.</summary>
    private const double Rest = 8;

    /// <summary>More lines than these say nothing new.</summary>
    private const int MostLines = 8;

    /// <summary>A page on which nothing happens, for the time in which the other one ends.</summary>
    private sealed class Elsewhere : UIBaseChangePage;

    /// <summary>The differences, or why the two can't be compared.</summary>
    public (List<string> Lines, string? Obstacle) Look()
    {
        stage.AwaitAnswers();
        stage.Frames(Rest);
        var steps = trace.Steps();
        var free = steps.FindAll(static step => !step.IsBooked);
        var hasPhoneInFront = Nodes.Find("PhoneQuestion") is not null || Nodes.Find("PhoneAdvert") is not null;
        if (UIPageManager.CurUIBaseChangePage is null || UILoadingMaskPage.IsShowing || hasPhoneInFront)
            return ([], "the page is not at rest");
        if (free.Count > MostSteps || free.Exists(static step => OwnLife.IsChance(step.Place)))
            return ([], "too much was done on it");

        var page = Moves.Pages()[0];
        List<string>? least = null;
        var coins = stage.BookedCoins;
        stage.StopWorld();
        var before = Steady();
        // What the server has stored can't be done again. The page may show its traces, or have begun anew after it.
        var sinceBooked = steps[(steps.FindLastIndex(static step => step.IsBooked) + 1)..];
        foreach (var some in new[] { free, sinceBooked, [] }.DistinctBy(static steps => steps.Count))
        {
            Remake();
            trace.Repeat(some);
            stage.Frames(1);
            if (stage.BookedCoins != coins)
            {
                // Something was paid once more, and now all the rest may differ.
                least = null;
                break;
            }
            if (Moves.Pages()[0] != page)
                continue;
            var found = Compare(before, Steady());
            if (least is null || found.Count < least.Count)
                least = found;
            if (found.Count == 0)
                break;
        }
        stage.MoveWorld();
        stage.Frame();
        return (least ?? [], least is null ? "made anew it leads elsewhere" : null);
    }

    /// <summary>Ends the script when the two say different things, unless it is to go on anyway.</summary>
    public void Check(bool goesOn)
    {
        var page = UIPageManager.CurUIBaseChangePage?.PageName;
        var (lines, obstacle) = Look();
        if (lines.Count > 0 && !goesOn)
        {
            var more = lines.Count > MostLines ? $"\n  and {lines.Count - MostLines} more" : "";
            throw new Difference($"{page} says otherwise when it is made anew:\n  {string.Join("\n  ", lines.Take(MostLines))}{more}");
        }
        if (obstacle is not null)
            Console.WriteLine($"{page} was not compared: {obstacle}.");
    }

    private void Remake()
    {
        UIPageManager.OpenChangePage<Elsewhere>(nameof(Elsewhere), "samples/Elsewhere", false);
        stage.Frame();
        // All that is hidden ends, as after some seconds.
        UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.Time + 1000);
        UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.Time);
        stage.Frame();
        // The records still end with the page.
        UIPageManager.BackPage();
        stage.Frames(1.5);
    }

    private static List<string> Compare(Dictionary<string, string> before, Dictionary<string, string> after)
    {
        var lines = new List<string>();
        // A window that only one of them has was opened by what is not done again.
        var common = before.Keys.Select(PageOf).Intersect(after.Keys.Select(PageOf)).ToHashSet();
        before = before.Where(entry => common.Contains(PageOf(entry.Key))).ToDictionary();
        after = after.Where(entry => common.Contains(PageOf(entry.Key))).ToDictionary();
        foreach (var (place, said) in before)
        {
            if (IsScrolledAway(place, after))
                continue;
            if (!after.TryGetValue(place, out var now))
                lines.Add($"{Short(place)} said {said}, and is not there when made anew");
            else if (!OwnLife.Agree(place, said, now))
                lines.Add($"{Short(place)} said {said}, made anew it says {now}");
        }
        foreach (var (place, said) in after)
            if (!before.ContainsKey(place) && !IsScrolledAway(place, before))
                lines.Add($"{Short(place)} was not there, made anew it says {said}");
        // Words say more than pictures.
        return [.. lines.OrderBy(static line => !line.Contains('"'))];
    }

    /// <summary>Whether a list of the same page shows other rows than this one. How far a finger throws a list is up to its last moment.</summary>
    private static bool IsScrolledAway(string place, Dictionary<string, string> page)
    {
        var start = place.IndexOf("/Content/row ", StringComparison.Ordinal);
        if (start < 0 || !page.ContainsKey($"{place[..start]} {nameof(RecyclingList)}"))
            return false;
        var end = place.IndexOfAny(['/', ' '], start + "/Content/row ".Length);
        var row = place[..end];
        return !page.Keys.Any(other => other.StartsWith(row, StringComparison.Ordinal) && other[row.Length] is '/' or ' ');
    }

    private static string PageOf(string place) => place.Split('/', ' ')[0];

    /// <summary>The rows and the last names of a place.</summary>
    private static string Short(string place)
    {
        var names = place.Split(' ')[^1] is var kind ? place[..^(kind.Length + 1)].Split('/') : [];
        return string.Join('/',
            names.Where((name, index) => index >= names.Length - 2 || name.StartsWith("row ", StringComparison.Ordinal)));
    }

    /// <summary>What stays for a moment; the rest moves.</summary>
    private Dictionary<string, string> Steady()
    {
        var first = Reading.Take();
        stage.Frames(1.1);
        return Reading.Take().Where(entry => first.TryGetValue(entry.Key, out var said) && OwnLife.Agree(entry.Key, said, entry.Value))
            .ToDictionary();
    }
}
