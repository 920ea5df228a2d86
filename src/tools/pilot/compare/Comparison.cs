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

    /// <summary>Seconds after which a draw that is still being revealed hangs.</summary>
    private const double LongestReveal = 60;

    /// <summary>More lines than these say nothing new.</summary>
    private const int MostLines = 8;

    /// <summary>A page on which nothing happens, for the time in which the other one ends.</summary>
    private sealed class Elsewhere : UIBaseChangePage;

    /// <summary>Ends the script when the two say different things, unless it is to go on anyway.</summary>
    public void Check(bool goesOn)
    {
        var page = UIPageManager.CurUIBaseChangePage?.PageName;
        var (found, obstacle) = Look();
        // What differs once more on the page that has just been made is no fault of the old one: it moves, or is up to chance.
        if (found.Count > 0)
            foreach (var (place, _) in Look().Found)
                found.Remove(place);
        if (obstacle is not null)
            Console.WriteLine($"{page} was not compared: {obstacle}.");
        if (found.Count == 0 || goesOn)
            return;
        // Words say more than pictures.
        var lines = found.Values.OrderBy(static line => !line.Contains('"')).ToList();
        var more = lines.Count > MostLines ? $"\n  and {lines.Count - MostLines} more" : "";
        throw new Difference($"{page} says otherwise when it is made anew:\n  {string.Join("\n  ", lines.Take(MostLines))}{more}");
    }

    /// <summary>What differs, by its place, or why the two can't be compared.</summary>
    private (Dictionary<string, string> Found, string? Obstacle) Look()
    {
        stage.AwaitAnswers();
        stage.Frames(Rest);
        stage.Await(() => OwnLife.IsRevealing ? null : this, LongestReveal);
        var steps = trace.Steps();
        var free = steps.FindAll(static step => !step.IsBooked);
        var hasPhoneInFront = Nodes.Find("PhoneQuestion") is not null || Nodes.Find("PhoneAdvert") is not null;
        if (UIPageManager.CurUIBaseChangePage is null || UILoadingMaskPage.IsShowing || hasPhoneInFront)
            return ([], "the page is not at rest");
        if (free.Count > MostSteps || free.Exists(static step => OwnLife.IsChance(step.Place)))
            return ([], "too much was done on it");

        stage.StopWorld();
        // What the server has stored can't be done again. The page may show its traces, or have begun anew after it.
        var sinceBooked = steps[(steps.FindLastIndex(static step => step.IsBooked) + 1)..];
        var least = Least([[], sinceBooked, free]);
        stage.MoveWorld();
        stage.Frame();
        return (least ?? [], least is null ? "made anew it leads elsewhere" : null);
    }

    /// <summary>The fewest differences that any of these rows of steps leaves; none if no row leads back to the same page.</summary>
    private Dictionary<string, string>? Least(List<Trace.Step>[] rows)
    {
        var page = Moves.Pages()[0];
        var entries = stage.Entries;
        var start = Clock.Time;
        var before = Steady();
        Dictionary<string, string>? least = null;
        foreach (var steps in rows.DistinctBy(static steps => steps.Count))
        {
            Remake();
            trace.Repeat(steps);
            stage.Frames(1);
            // Once something was paid again, all the rest may differ.
            if (stage.Entries != entries)
                return null;
            if (Moves.Pages()[0] != page)
                continue;
            var found = Compare(before, Steady(), Clock.Time - start);
            if (least is null || found.Count < least.Count)
                least = found;
            if (found.Count == 0)
                break;
        }
        return least;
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

    private static Dictionary<string, string> Compare(Dictionary<string, string> before, Dictionary<string, string> after, float seconds)
    {
        var found = new Dictionary<string, string>();
        // A window that only one of them has was opened by what is not done again.
        var common = before.Keys.Select(PageOf).Intersect(after.Keys.Select(PageOf)).ToHashSet();
        foreach (var place in before.Keys.Union(after.Keys))
        {
            if (!common.Contains(PageOf(place)) || IsScrolledAway(place, before) || IsScrolledAway(place, after))
                continue;
            var (was, now) = (before.GetValueOrDefault(place), after.GetValueOrDefault(place));
            if (now is null)
                found[place] = $"{Short(place)} said {was}, and is not there when made anew";
            else if (was is null)
                found[place] = $"{Short(place)} was not there, made anew it says {now}";
            else if (!OwnLife.Agree(place, was, now, seconds))
                found[place] = $"{Short(place)} said {was}, made anew it says {now}";
        }
        return found;
    }

    /// <summary>
    /// Whether a list of the same page shows other rows than this one. How far a finger throws a list is up to its last moment.
    /// </summary>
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
        var names = place[..place.LastIndexOf(' ')].Split('/');
        var telling = names.Where((name, index) => index >= names.Length - 2 || name.StartsWith("row ", StringComparison.Ordinal));
        return string.Join('/', telling);
    }

    /// <summary>What stays for a moment; the rest moves.</summary>
    private Dictionary<string, string> Steady()
    {
        var first = Reading.Take();
        stage.Frames(1.1);
        return Reading.Take().Where(entry => first.TryGetValue(entry.Key, out var said) && OwnLife.Agree(entry.Key, said, entry.Value, 1))
            .ToDictionary();
    }
}
