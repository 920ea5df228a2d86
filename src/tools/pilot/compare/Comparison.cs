using System.Globalization;
using System.Runtime.CompilerServices;
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Tools;

/// <summary>
/// Has the current page made anew from fresh answers, does on it what was done on the old one, and tells what the old one said otherwise.
/// The world stands still meanwhile.
/// </summary>
internal sealed class Comparison(Stage stage, Hands hands, Trace trace)
{
    /// <summary>Whoever has done more on a page has left too many traces to follow.</summary>
    private const int MostSteps = 50;

    /// <summary>Presses before an order that it may undo.</summary>
    private const int LongestBet = 8;

    /// <summary>Seconds in which a page hears by itself of what others do.</summary>
    private const double Rest = 3;

    /// <summary>So often it may happen that the server pays something while the page comes to rest.</summary>
    private const int MostLooks = 4;

    /// <summary>Seconds after which a round or draw that is still being revealed hangs.</summary>
    private const int LongestReveal = 120;

    /// <summary>Seconds that most comparisons take.</summary>
    private const float Soon = 12;

    /// <summary>Long enough for the app to ask anew when it is back.</summary>
    private static readonly TimeSpan Absence = TimeSpan.FromSeconds(61);

    /// <summary>Seconds that a page has for its answers and its opening, before and after what is done on it.</summary>
    private const float Opening = 1.5f, Closing = 1;

    /// <summary>More lines than these say nothing new.</summary>
    private const int MostLines = 8;

    /// <summary>A page on which nothing happens, for the time in which the other one ends.</summary>
    private sealed class Elsewhere : UIBaseChangePage;

    private static bool TellsOfPast => UIPageManager.CurUIBaseChangePage is UIAllTransactionPage or UIOnePushchaseBetHistoryPage;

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
        throw new Fault($"{page} says otherwise when it is made anew:\n  {string.Join("\n  ", lines.Take(MostLines))}{more}");
    }

    /// <summary>What differs, by its place, or why the two can't be compared.</summary>
    private (Dictionary<string, string> Found, string? Obstacle) Look()
    {
        trace.Book();
        AwaitRest();
        var hasPhoneInFront = Nodes.Find("PhoneQuestion") is not null || Watching.IsOn;
        if (UIPageManager.CurUIBaseChangePage is null || UILoadingMaskPage.IsShowing || hasPhoneInFront)
            return ([], "the page is not at rest");
        if (Nodes.Shown<UIGuideBase>().Any(static guide => guide.IsRunningGuide()))
            return ([], "a tutorial runs");
        if (Nodes.Find("UIMultiplePrizeConfirmPage") is not null)
            return ([], "a prize is being shown");

        var rows = RowsOf(trace.Steps());
        var shortRows = rows.FindAll(static row => row.Count <= MostSteps && !row.Exists(static step => OwnLife.IsChance(step.Place)));
        if (shortRows.Count > 0 && OwnLife.IsEnding(shortRows.Max(SecondsOf) + 2 * (float)Rest))
            return ([], "a clock runs out meanwhile");

        StopWorld();
        // What was decided a moment ago the records learn now.
        if (TellsOfPast)
            ComeBack();
        var least = Least(shortRows, out var isCertain);
        stage.MoveWorld();
        stage.Frames(1);
        if (least is null)
            return ([], "made anew it leads elsewhere");
        isCertain &= shortRows.Count == rows.Count;
        return least.Count == 0 || isCertain ? (least, null) : ([], "what was done on it can't be done again");
    }

    /// <summary>Gives the page what a player would give it before he relies on what it says.</summary>
    private void AwaitRest()
    {
        stage.AwaitAnswers();
        stage.Frames(Rest);
        // A part whose request has failed rightly says so, and asks again when it is told to.
        if (Nodes.Find("onRetry") is { } retry && Aim.PointOf(retry, Aim.Tap) is { } point)
            hands.Hold(point, 0);
        stage.Frames(Rest);
        for (var look = 0; look < MostLooks; look++)
        {
            // What is being revealed now, or runs out within moments, looks different then.
            for (var seconds = 0; seconds < LongestReveal && (OwnLife.IsRevealing || OwnLife.IsEnding(Soon)); seconds++)
                stage.Frames(1);
            var isPaid = stage.BookedCoins is { } booked && booked != OauthDataMgr.UserConin;
            if (!isPaid && !(TellsOfPast && look == 0))
                return;
            ComeBack();
        }
    }

    /// <summary>When the app is back from the background, it hears what the server has paid by itself, and asks for records anew.</summary>
    private void ComeBack()
    {
        stage.Leave(Absence);
        stage.Frames(Rest);
    }

    /// <summary>
    /// What may bring a new page to the same state: all that was done, or only what came after a return to the page or an order, if it
    /// began anew then. What led away or was stored by the server can't be done again.
    /// </summary>
    private static List<List<Trace.Step>> RowsOf(List<Trace.Step> steps)
    {
        var lastReturn = steps.FindLastIndex(static step => step.LedAway);
        var lastOrder = steps.FindLastIndex(static step => step.IsBooked);
        // The sheet of a bet opens anew with its pick once another tab has closed it, and the new page begins on that tab.
        var lastPick = Math.Max(steps.FindLastIndex(static step => OwnLife.IsPick(step.Place)), 0);
        var rows = new[] { steps.Count, lastReturn + 1, lastOrder + 1, lastPick, 0 }.Select(start => steps[start..])
            // A bet takes its pick and its stake along, one on the last order's panel all that was done there.
            .Append([.. steps.Where((step, index) => index > lastOrder || !OwnLife.IsOfBet(step.Place, steps[lastOrder].Place))])
            .Concat(Enumerable.Range(1, LongestBet).Where(length => length <= lastOrder)
                .Select(length => steps[..(lastOrder - length)].Concat(steps[lastOrder..]).ToList()));
        return [.. rows.Select(static row => row.FindAll(static step => !step.LedAway && !step.IsBooked))
            // What was paid long after a step may have been an earlier bet's win.
            .Append(steps.FindAll(static step => !step.LedAway && !step.IsOrder))
            // What was paid just after one may have been for the one before it.
            .Append([.. steps.Where((step, index) => !step.LedAway && (index + 1 == steps.Count || !steps[index + 1].IsBooked))])
            .DistinctBy(static row => string.Join(' ', row.Select(RuntimeHelpers.GetHashCode)))];
    }

    /// <summary>The rooms tell of the present moment, and not only in a second or three.</summary>
    private void StopWorld()
    {
        stage.StopWorld();
        if (stage.BookedCoins is null)
            return;
        foreach (var room in new[] { "Treasure", "Match", "Match", "Match" })
        {
            stage.Control(["hurry", room]);
            stage.Frame();
        }
    }

    /// <summary>The fewest differences that any of these rows of steps leaves; none if one leads to another page.</summary>
    /// <param name="isCertain">Whether all steps could be done again.</param>
    private Dictionary<string, string>? Least(List<List<Trace.Step>> rows, out bool isCertain)
    {
        isCertain = true;
        var page = Moves.Pages()[0];
        var start = Clock.Time;
        var books = (stage.Entries, stage.BookedCoins);
        var attempts = rows.OrderBy(SecondsOf).ToList();
        var before = ReadAfter(attempts.ConvertAll(SecondsOf));
        Dictionary<string, string>? least = null;
        foreach (var (steps, said) in attempts.Zip(before))
        {
            Remake();
            isCertain &= trace.Repeat(steps);
            stage.Frames(Closing);
            // Once something was paid, again or at last, the rest may differ; and from another page there is no way back.
            if ((stage.Entries, stage.BookedCoins) != books || Moves.Pages()[0] != page)
                return null;
            var found = Compare(said, Steady(), Clock.Time - start);
            if (least is null || found.Count < least.Count)
                least = found;
            if (found.Count == 0)
                break;
        }
        return least;
    }

    private static float SecondsOf(List<Trace.Step> steps) => Opening + steps.Sum(static step => step.Seconds) + Closing;

    /// <summary>
    /// What the page says after so many seconds each, in rising order. What it plays by itself goes on as long as it will on the new one.
    /// </summary>
    private List<Dictionary<string, string>> ReadAfter(List<float> seconds)
    {
        var start = Clock.Time;
        var page = new Dictionary<string, string>();
        return seconds.ConvertAll(time =>
        {
            if (start + time < Clock.Time)
                return page;
            stage.Frames(start + time - Clock.Time);
            return page = Steady();
        });
    }

    private void Remake()
    {
        UIPageManager.OpenChangePage<Elsewhere>(nameof(Elsewhere), "samples/Elsewhere", false);
        stage.Frame();
        // All that is hidden ends, as after some seconds.
        UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.RealTime + 1000);
        UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.RealTime);
        stage.Frame();
        // The records still end with the page.
        UIPageManager.BackPage();
        stage.Frames(Opening);
    }

    private static Dictionary<string, string> Compare(Dictionary<string, string> before, Dictionary<string, string> after, float seconds)
    {
        var found = new Dictionary<string, string>();
        // A window that only one of them has was opened by what is not done again.
        var common = before.Keys.Select(PageOf).Intersect(after.Keys.Select(PageOf)).ToHashSet();
        // With a clock that has run out meanwhile its surroundings change.
        var ended = before.Where(entry => OwnLife.EndsWithin(entry.Value, seconds))
            .Select(static entry => SurroundingsOf(entry.Key)).ToList();
        foreach (var place in before.Keys.Union(after.Keys))
        {
            if (!common.Contains(PageOf(place)) || ended.Exists(place.StartsWith))
                continue;
            if (IsScrolledAway(place, before) || IsScrolledAway(place, after))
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
    /// Whether a list shows only rows before or after this one. How far a finger throws a list is up to its last moment.
    /// </summary>
    private static bool IsScrolledAway(string place, Dictionary<string, string> page)
    {
        const string row = "/Content/row ";
        var start = place.IndexOf(row, StringComparison.Ordinal);
        if (start < 0 || !page.ContainsKey($"{place[..start]} {nameof(RecyclingList)}"))
            return false;
        var list = place[..(start + row.Length)];
        var shown = page.Keys.Where(other => other.StartsWith(list, StringComparison.Ordinal)).Select(NumberOf).ToList();
        return shown.Count > 0 && (NumberOf(place) < shown.Min() || NumberOf(place) > shown.Max());

        int NumberOf(string other) => int.Parse(other[list.Length..].Split('/', ' ')[0], CultureInfo.InvariantCulture);
    }

    /// <summary>The row of a place, or what its node stands in.</summary>
    private static string SurroundingsOf(string place)
    {
        var row = place.LastIndexOf("/row ", StringComparison.Ordinal);
        return row >= 0 ? place[..(place.IndexOfAny(['/', ' '], row + "/row ".Length) + 1)] : place[..(place.LastIndexOf('/') + 1)];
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
