using System.Globalization;

namespace Server;

/// <summary>
/// Changes the server's world for tests, inside this process and never by an address. <see cref="Run"/> takes the same by
/// name, for the pilot's <c>server CONTROL</c>.
/// </summary>
public sealed class Controls
{
    private readonly Services services;
    private readonly SortedDictionary<string, (string Help, Action<string[]> Action)> table = new(StringComparer.Ordinal);

    internal Controls(Services services)
    {
        this.services = services;
        Disturbances = new Disturbances(services);
        Add("coins", "NUMBER: gives coins to the newest player", words => Give(Amount.Coins(Number(words, 0))));
        Add("cash", "CENTS: gives cash to the newest player", words => Give(Amount.Cents(Number(words, 0))));
        Add("review", "on|off: store-review mode, with the games of chance hidden", words => IsInReview = Switch(words));
        Add("settled", "on|off: players are old hands, who are offered no gift, tutorial or advert unasked",
            words => services.Switches.IsSettled = Switch(words));
        Add("store", "on|off: without the store, frames are won by videos", words => services.Switches.IsStoreClosed = !Switch(words));
        Add("upgrade", "on|off: the app is too old and must be replaced", words => NeedsUpgrade = Switch(words));
        Add("fail", "PATH [STATUS [TIMES]]: the next requests of a path or a file fail",
            words => Fail(Word(words, 0), (int)Number(words, 1, 500), (int)Number(words, 2, 1)));
        Add("lose", "PATH: the next request of a path, or with rooms the next command to a room, is carried out, but its answer gets lost",
            words => Disturbances.Lose(Word(words, 0)));
        Add("offline", "on|off: requests break off without an answer", words => Disturbances.IsOffline = Switch(words));
        Add("slow", "PATH SECONDS: the requests of a path wait so long, with * those of all, with rooms the commands to game rooms",
            words => Delay(Word(words, 0), TimeSpan.FromSeconds(Number(words, 1))));
    }

    /// <summary>Whether the app is told that its store is looking at it.</summary>
    public bool IsInReview
    {
        get => services.Switches.IsInReview;
        set => services.Switches.IsInReview = value;
    }

    /// <summary>Whether the app is told that it is too old to go on.</summary>
    public bool NeedsUpgrade
    {
        get => services.Switches.NeedsUpgrade;
        set => services.Switches.NeedsUpgrade = value;
    }

    /// <summary>Mails and short messages that would have gone out, oldest first.</summary>
    public IReadOnlyList<OutgoingMessage> Outbox => services.Outbox.Messages;

    /// <summary>Called with each of them as it goes out, on any thread.</summary>
    public Action<OutgoingMessage> MessageSent { set => services.Outbox.Sent = value; }

    /// <summary>Called with the path of each picture that is asked for and is not there, on any thread.</summary>
    public Action<string> FileMissed { set => services.Files.Missed = value; }

    /// <summary>
    /// Called with a line about each request whose fields make no sense, on any thread.
    /// From the app that is a fault, but anybody may send such.
    /// </summary>
    public Action<string> FieldRefused { set => services.FieldRefused = value; }

    /// <summary>The coins in a player's books.</summary>
    public long CoinsOf(long uid) => services.Ledger.Balance(uid, BusiType.Coin);

    /// <summary>
    /// How often any balance of a player has changed, but for the wins of bets, which stand under the same reason as the stakes.
    /// </summary>
    public long EntriesOf(long uid) => services.Database.One<long>($"""
        select count(*) from ledger where uid = {uid}
            and (change < 0 or reason not in (select reason from ledger where uid = {uid} and change < 0))
        """);

    /// <summary>As long as it is the same, nothing has been stored.</summary>
    public long Changes => services.Database.Changes;

    /// <summary>What was booked for anybody behind the booking with this id, in its order.</summary>
    public List<Booking> BookingsAfter(long id) =>
        services.Database.All<Booking>($"select id, uid, kind, change, rest, reason from ledger where id > {id} order by id")
            .ConvertAll(row => row with { Reason = services.Texts.Say(Language.en_US, row.Reason) });

    /// <summary>What stands in all inboxes, in the order in which it came.</summary>
    public List<InboxLetter> Letters =>
        services.Database.All<(long Id, long Uid, string Title, string Text, string Fillings)>(
            $"select id, uid, title, text, fillings from messages order by id")
            .ConvertAll(row => new InboxLetter(row.Id, row.Uid, $"{Say(row.Title, row.Fillings)}: {Say(row.Text, row.Fillings)}"));

    /// <summary>Called with method and path of each request that comes in, on any thread.</summary>
    public Action<HttpMethod, string> Asked { set => Disturbances.Asked = value; }

    internal Disturbances Disturbances { get; }

    /// <summary>A short message from a player's phone.</summary>
    public void ReceiveText(string text) => services.Inbox.Newest = text.Trim();

    /// <summary>Opens the link of a mail that has gone out, and gives what its page says.</summary>
    public string OpenLink(string link) => services.Links.Follow(new Uri(link));

    /// <summary>What <see cref="Run"/> understands, a line each.</summary>
    public string Help => string.Join('\n', table.Select(control => $"{control.Key} {control.Value.Help}".Replace(" :", ":")));

    /// <summary>Does what a line says: the name of a control and its words.</summary>
    /// <exception cref="ArgumentException">Says what is wrong with the line.</exception>
    public void Run(params string[] words)
    {
        if (words.Length == 0 || !table.TryGetValue(words[0], out var control))
            throw new ArgumentException($"There is no such control. These are:\n{Help}");
        try
        {
            control.Action(words[1..]);
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException)
        {
            throw new ArgumentException($"Say: {words[0]} {control.Help}", error);
        }
    }

    /// <summary>Gives coins to a player; without an id to the newest.</summary>
    public void GiveCoins(long number, long? uid = null) => Give(Amount.Coins(number), uid);

    /// <summary>The next requests of a path, as "/Common/Index", are refused with this status.</summary>
    public void Fail(string path, int status = 500, int times = 1) => Disturbances.Fail(path, status, times);

    /// <summary>The requests of a path wait so long from now on.</summary>
    public void Delay(string path, TimeSpan time) => Disturbances.Delay(path, time);

    internal void Add(string name, string help, Action<string[]> action)
    {
        if (!table.TryAdd(name, (help, action)))
            throw new ArgumentException($"There are two controls named \"{name}\".");
    }

    internal void Give(Amount amount, long? uid = null) => services.Database.Do(() =>
        (uid is { } known ? services.Accounts.Get(known) : services.Accounts.Newest).Receive(amount, "@Server_Gift"));

    private static string Word(string[] words, int position) =>
        words.ElementAtOrDefault(position) ?? throw new ArgumentException("A word is missing.");

    private static long Number(string[] words, int position, long? orElse = null) =>
        orElse is { } value && words.Length <= position ? value
        : long.TryParse(Word(words, position), CultureInfo.InvariantCulture, out var number) ? number
        : throw new ArgumentException($"\"{words[position]}\" is no number.");

    private string Say(string key, string fillings) => services.Messages.Say(Language.en_US, key, fillings);

    internal static bool Switch(string[] words) => Word(words, 0) switch
    {
        "on" => true,
        "off" => false,
        var word => throw new ArgumentException($"Say on or off, not \"{word}\"."),
    };
}
