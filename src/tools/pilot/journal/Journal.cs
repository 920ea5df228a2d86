using Corvane.UI;
using Engine;
using Qel.Brenlo;
using Server;

namespace Tools;

/// <summary>Reads what the server books and what the player is told, and prints both with their time when a script asks for it.</summary>
internal sealed class Journal(Stage stage)
{
    /// <summary>For so many frames a text has stood still when it is printed: numbers run up, and windows fill.</summary>
    private const int StillFrames = 6;

    private const int LongestText = 300;

    private readonly Dictionary<string, Passage> shown = [];
    private long lastBooking, changes;
    private List<InboxLetter> letters = [];

    public bool IsPrinted { get; set; }

    public Gains Gains { get; } = new(stage);

    /// <summary>The script goes on with this command.</summary>
    public void Note(string[] words)
    {
        Print($"> {string.Join(' ', words).Split('\n')[0]}");
        Gains.Note(words[0]);
    }

    /// <summary>Looks at the screen, once a frame.</summary>
    public void Read()
    {
        Gains.Look();
        if (!IsPrinted)
            return;
        var now = Screen().ToDictionary();
        foreach (var (place, words) in now)
        {
            if (!shown.TryGetValue(place, out var passage))
                shown[place] = passage = new();
            if (passage.Read(words))
                Print($"{place}: {(words.Length > LongestText ? words[..LongestText] + "…" : words)}");
        }
        foreach (var place in shown.Keys.Except(now.Keys).ToList())
        {
            shown.Remove(place);
            Print($"{place} has gone");
        }
    }

    /// <summary>Looks at what the server has written since the last look. Of a gift by the script nobody has to tell.</summary>
    public void ReadBooks(bool isGift = false)
    {
        if (stage.Controls is not { } controls || controls.Changes == changes)
            return;
        changes = controls.Changes;
        var bookings = controls.BookingsAfter(lastBooking);
        foreach (var booking in bookings)
        {
            lastBooking = booking.Id;
            Print($"{booking.Kind} {booking.Change:+0;-0}, now {booking.Rest}: {booking.Reason}{Owner(booking.Uid)}");
        }
        if (!isGift)
            Gains.Note(bookings);

        var kept = controls.Letters;
        foreach (var letter in kept.Except(letters))
        {
            Print($"inbox: {letter.Words}{Owner(letter.Uid)}");
            Gains.Note(letter);
        }
        // What a page has told in its place is taken back.
        foreach (var letter in letters.Except(kept))
        {
            Print($"inbox no longer: {letter.Words}{Owner(letter.Uid)}");
            Gains.Forget(letter);
        }
        letters = kept;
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

    private void Print(string line)
    {
        if (IsPrinted)
            Console.WriteLine($"{stage.Now:ddd HH:mm:ss.f} {line}");
    }

    /// <summary>What one place says.</summary>
    private sealed class Passage
    {
        private string? told, seen;
        private int frames;

        /// <summary>Looks at it, once a frame; true when it has said for a moment what it hadn't said before.</summary>
        public bool Read(string words)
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
