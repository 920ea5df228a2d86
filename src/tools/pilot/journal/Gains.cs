using System.Globalization;
using System.Text.RegularExpressions;
using Corvane.UI;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;
using Server;

namespace Tools;

/// <summary>Watches whether each player is told once of all that he gets, by its amount or in a sum.</summary>
internal sealed partial class Gains(Stage stage)
{
    /// <summary>He knows of it: tutorials tell of the one, and what he has bought stood on the button.</summary>
    private static readonly HashSet<string> Known = ["Welcome gift", "Coin pack", "Gift with a coin pack"];

    /// <summary>In this time a page has shown how a round went. Until then a message tells it too.</summary>
    private static readonly TimeSpan LongestRound = TimeSpan.FromMinutes(1);

    private readonly List<Gain> gains = [];
    private readonly Dictionary<SceneObject, Telling> tellings = [];
    private readonly List<string> repeated = [];
    private Telling? promise;

    /// <summary>What the player of this moment doesn't know of yet. To guests cash is shown as "--".</summary>
    public IEnumerable<Gain> Untold => gains.Where(static gain => !gain.IsTold && gain.Booking.Uid == OauthDataMgr.Uid
        && !(gain.Booking.Kind == BusiType.Dollar && OauthDataMgr.CheckIsVisitor()));

    /// <summary>The server has booked something.</summary>
    public void Note(List<Booking> bookings)
    {
        var fresh = bookings.FindAll(static booking =>
            booking is { Change: > 0, Kind: BusiType.Coin or BusiType.Dollar } && !Known.Contains(booking.Reason));
        if (fresh.Count == 0)
            return;
        gains.AddRange(fresh.Select(booking => new Gain(booking, stage.Now)));
        foreach (var telling in tellings.Values)
            Tell(telling);
        if (promise is not null)
            Tell(promise);
        if (promise is { HasNews: true })
            promise = null; // It was kept.
    }

    /// <summary>The server has written to somebody's inbox.</summary>
    public void Note(InboxLetter letter)
    {
        // What shows at the moment may be swept away, and the message stays.
        var open = gains.FindAll(gain => gain.Booking.Uid == letter.Uid && (!gain.IsTold || stage.Now - gain.At < LongestRound));
        foreach (var gain in Named(letter.Words, open))
            gain.Letter = letter;
    }

    /// <summary>A message has gone. If the player hasn't deleted it, something else has to tell him.</summary>
    public void Forget(InboxLetter letter)
    {
        if (Nodes.Find(nameof(UIInBoxPopWindow)) is null)
            gains.FindAll(gain => gain.Letter == letter).ForEach(static gain => gain.Letter = null);
    }

    /// <summary>Another process of the game has gone on from here, and nobody knows what it has told.</summary>
    public void Forget() => gains.Clear();

    /// <summary>The script goes on with this command.</summary>
    public void Note(string command)
    {
        if (command == "back")
            foreach (var telling in tellings.Values)
                telling.IsSeen = true;
        // It sweeps away what shows, and nobody has closed that.
        if (command == "compare")
            tellings.Clear();
    }

    /// <summary>Looks at what is announced, once a frame.</summary>
    public void Look()
    {
        var showing = Announcements.Showing().ToHashSet();
        foreach (var node in showing)
        {
            if (!tellings.TryGetValue(node, out var telling))
                tellings[node] = telling = new(node.Name, OauthDataMgr.Uid);
            telling.Read(node);
            if (telling.IsFresh)
                Tell(telling);
        }
        foreach (var (node, telling) in tellings.Where(entry => !showing.Contains(entry.Key)).ToList())
        {
            tellings.Remove(node);
            telling.End();
            Tell(telling); // It may have been closed at once.
            repeated.AddRange(Repeated(telling));
            if (Announcements.IsPromise(telling.Name))
                promise = telling;
        }
    }

    /// <summary>Fails if the player doesn't know of something that he has got, or was told of it twice.</summary>
    public void Check()
    {
        if (stage.Controls is null)
            throw new Fault("Only the first player's script knows what is booked.");
        string[] faults =
        [
            .. Untold.Select(static gain => $"The player was never told of {gain}."),
            .. repeated, .. tellings.Values.SelectMany(Repeated),
        ];
        if (faults.Length > 0)
            throw new Fault(string.Join('\n', faults));
    }

    /// <summary>What somebody knew already when it was told him as news.</summary>
    private IEnumerable<string> Repeated(Telling telling)
    {
        if (telling.HasNews || !Announcements.IsNews(telling.Name))
            return [];
        var closed = gains.FindAll(gain => gain.Booking.Uid == telling.Uid && gain.Telling is { IsClosed: true });
        return Named(telling.Words, closed).Select(gain =>
            $"The player was told of {gain} by {gain.Telling!.Name}, and once more by {telling.Name}.");
    }

    private void Tell(Telling telling)
    {
        var own = gains.FindAll(gain => gain.Booking.Uid == telling.Uid);
        // News tells what is in the books already, and comes again until the player has closed it.
        var open = Announcements.IsNews(telling.Name)
            ? own.FindAll(gain => gain.Since <= telling.SaidAt && gain.Telling is not { IsClosed: true })
            : own.FindAll(gain => !gain.IsTold || gain.Telling == telling
                || (!gain.IsShown && telling.Since - gain.Since < LongestRound.TotalSeconds));
        var named = Named(telling.Words, open);
        if (named.Count == 0)
        {
            // A video has doubled what he was told of just now.
            var late = own.FindAll(gain => telling.Since - gain.Since < LongestRound.TotalSeconds && open.Exists(gain.IsLike));
            named = Named(telling.Words, late.TakeLast(2).ToList());
        }
        foreach (var gain in named)
        {
            gain.Telling = telling;
            telling.HasNews = true;
        }
    }

    /// <summary>Those whose amounts stand in a text, alone or in a sum.</summary>
    private static List<Gain> Named(string words, List<Gain> among)
    {
        var named = new List<Gain>();
        // "12,500" are coins, and "0.45" is cash.
        foreach (var numbers in Number().Matches(words).Select(static match => match.Value).GroupBy(static number => number.Contains('.')))
        {
            var kind = numbers.Key ? BusiType.Dollar : BusiType.Coin;
            var ofKind = among.FindAll(gain => gain.Booking.Kind == kind);
            var amounts = numbers.Select(static number => decimal.Parse(number, NumberStyles.Number, CultureInfo.InvariantCulture))
                .Select(number => (long)(numbers.Key ? number * 100 : number)).ToList();
            // A win and what a video has added stand side by side.
            var pairs = amounts.Zip(amounts.Skip(1), static (one, next) => one + next);
            named.AddRange(amounts.Concat(pairs).SelectMany(amount => Part(ofKind, amount)));
        }
        return [.. named.Distinct()];
    }

    /// <summary>The gains in a row that make up an amount: as few and as late as possible, but first those that no message tells.</summary>
    private static List<Gain> Part(List<Gain> among, long amount)
    {
        for (var count = 1; count <= among.Count; count++)
        {
            var parts = Enumerable.Range(0, among.Count - count + 1).Select(start => among.GetRange(start, count))
                .Where(part => part.Sum(static gain => gain.Booking.Change) == amount).ToList();
            if (parts.Count > 0)
                return parts.FindLast(static part => part.TrueForAll(static gain => gain.Letter is null)) ?? parts[^1];
        }
        return [];
    }

    [GeneratedRegex(@"\d[\d,]{0,15}(\.\d+)?")]
    private static partial Regex Number();
}
