using Corvane.UI;
using Engine;
using Qel.Brenlo;
using Server;

namespace Tools;

/// <summary>Prints what the player is told beside what the server books, each with its time.</summary>
internal sealed class Journal
{
    /// <summary>For so many frames a text has stood still when it is read: numbers run up, and windows fill.</summary>
    private const int StillFrames = 6;

    private const int LongestText = 300;

    private readonly Stage stage;
    private readonly Dictionary<string, Passage> shown = [];
    private long lastBooking;
    private List<InboxLetter> letters;

    public Journal(Stage stage)
    {
        this.stage = stage;
        // What was booked before is no news.
        lastBooking = stage.Controls?.BookingsAfter(0) is [.., var booking] ? booking.Id : 0;
        letters = stage.Controls?.LettersAfter(0) ?? [];
    }

    /// <summary>Looks at the screen, once a frame.</summary>
    public void Read()
    {
        var now = Screen().ToDictionary();
        foreach (var (place, words) in now)
        {
            if (!shown.TryGetValue(place, out var passage))
                shown[place] = passage = new();
            if (passage.IsNew(words))
                Print($"{place}: {(words.Length > LongestText ? words[..LongestText] + "…" : words)}");
        }
        foreach (var place in shown.Keys.Except(now.Keys).ToList())
        {
            shown.Remove(place);
            Print($"{place} has gone");
        }
    }

    /// <summary>Looks at what the server has written since the last look.</summary>
    public void ReadBooks()
    {
        foreach (var booking in stage.Controls?.BookingsAfter(lastBooking) ?? [])
        {
            lastBooking = booking.Id;
            Print($"{booking.Kind} {booking.Change:+0;-0}, now {booking.Rest}: {booking.Reason}{Owner(booking.Uid)}");
        }
        var kept = stage.Controls?.LettersAfter(0) ?? [];
        foreach (var letter in kept.ExceptBy(letters.Select(IdOf), IdOf))
            Print($"inbox: {letter.Words}{Owner(letter.Uid)}");
        // What a page has told in its place is taken back.
        foreach (var letter in letters.ExceptBy(kept.Select(IdOf), IdOf))
            Print($"inbox no longer: {letter.Words}{Owner(letter.Uid)}");
        letters = kept;

        static long IdOf(InboxLetter letter) => letter.Id;
    }

    private static IEnumerable<KeyValuePair<string, string>> Screen()
    {
        if (UIPageManager.CurUIBaseChangePage is { } page)
            yield return new("page", page.PageName);
        var balances = Nodes.Shown<UIHeadContentItem>().Select(static item => Nodes.TextOf(item.Object)).ToList();
        if (balances.Count > 0)
            yield return new("top bar", string.Join(" | ", balances));
        foreach (var windows in Moves.Windows().GroupBy(static window => window.PageName))
            yield return new(windows.Key, string.Join(" + ", windows.Select(static window => Nodes.TextOf(window.transform!))));
    }

    private static string Owner(long uid) => uid == OauthDataMgr.Uid ? "" : $" (player {uid})";

    private void Print(string line) => Console.WriteLine($"{stage.Now:ddd HH:mm:ss.f} {line}");

    /// <summary>What one place says.</summary>
    private sealed class Passage
    {
        private string? told, seen;
        private int frames;

        /// <summary>Whether it has said for a moment what it hadn't said before.</summary>
        public bool IsNew(string words)
        {
            var lasting = OwnLife.WithoutClocks(words);
            frames = lasting == seen ? frames + 1 : 0;
            seen = lasting;
            if (frames != StillFrames || lasting == told)
                return false;
            told = lasting;
            return true;
        }
    }
}
