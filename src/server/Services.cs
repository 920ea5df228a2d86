using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>What every feature stands on.</summary>
internal sealed class Services : IDisposable
{
    private readonly int? seed;
    private readonly Action<string> log;

    public Services(ServerOptions options)
    {
        log = options.Log;
        DataFolder = options.Data;
        Settings = new Settings(options.Data, options.Settings);
        seed = options.Seed ?? Settings.Get<LuckSettings>().Seed;
        Texts = new Texts(options.Assets);
        Countries = new Countries(options.Assets);
        Files = new ServedFiles(options.Assets, options.Data);
        Items = new Items(this);
        Database = new Database(Path.Combine(options.Data, "server.db"));
        Clock = new Clock(options.Time, Database);
        Outbox = new Outbox(options.Data, Clock, Database);
        Ledger = new Ledger(Database, Clock);
        Links = new Links(this);
        Accounts = new Accounts(this);
        Logins = new Logins(this);
        Limits = new Limits(this);
        Videos = new Videos(this);
        Prizes = new Prizes(this);
        Frames = new Frames(this);
        Codes = new Codes(this);
        Messages = new Messages(this);
        News = new News(Database, Clock);
        Orders = new OrderBook(this);
        Secret = new Secret(Database, Clock, seed);
    }

    /// <summary>Where all lies that the server keeps.</summary>
    public string DataFolder { get; }

    public Clock Clock { get; }

    public Settings Settings { get; }

    public Texts Texts { get; }

    public Countries Countries { get; }

    public Database Database { get; }

    public Ledger Ledger { get; }

    public Accounts Accounts { get; }

    public Logins Logins { get; }

    public Limits Limits { get; }

    public Prizes Prizes { get; }

    public Frames Frames { get; }

    public Codes Codes { get; }

    public Messages Messages { get; }

    public News News { get; }

    public OrderBook Orders { get; }

    public Videos Videos { get; }

    public Secret Secret { get; }

    public Items Items { get; }

    public ServedFiles Files { get; }

    public Outbox Outbox { get; }

    public Inbox Inbox { get; } = new();

    public Links Links { get; }

    public Work Work { get; } = new();

    public Switches Switches { get; } = new();

    /// <summary>What features add to each other's replies.</summary>
    public List<Action<Player, object>> Fillers { get; } = [];

    /// <summary>Who hears of what players do.</summary>
    public List<Action<Player, Deed>> Listeners { get; } = [];

    /// <summary>How features settle what time has decided for a player.</summary>
    public List<Action<Player>> Arrears { get; } = [];

    /// <summary>Hears of requests whose fields make no sense.</summary>
    public Action<string> FieldRefused { get; set; } = static _ => { };

    /// <summary>Where everything listens; known once the server has started.</summary>
    public Addresses Addresses { get; set; } = null!;

    /// <summary>Brings the tables of the services up to date; those of the features follow.</summary>
    public void OpenTables()
    {
        Database.Migrate("Clock", Clock.Tables);
        Clock.Load();
        Database.Migrate("Ledger", Ledger.Tables);
        Database.Migrate("Accounts", Accounts.Tables);
        Database.Migrate("Logins", Logins.Tables);
        Database.Migrate("Limits", Limits.Tables);
        Database.Migrate("Codes", Codes.Tables);
        Database.Migrate("Prizes", Prizes.Tables);
        Database.Migrate("Videos", Videos.Tables);
        Database.Migrate("Copies", Copies.Tables);
        Database.Migrate("Stakes", Stakes.Tables);
        Database.Migrate("Messages", Messages.Tables);
        Database.Migrate("UnseenWins", News.Tables); // Saved games know it by this name.
        Database.Migrate("Luck", Secret.Tables);
        Secret.Load();
    }

    /// <summary>A source of chance of its own for each use, so that one feature does not change the luck of another.</summary>
    public Random Random(string use) =>
        new KeyedRandom(seed is null ? RandomNumberGenerator.GetBytes(32) : SHA256.HashData(Encoding.UTF8.GetBytes($"{seed} {use}")));

    /// <summary>Lets every feature add what it knows to a record about a player.</summary>
    public T Fill<T>(Player player, T record) where T : class
    {
        foreach (var fill in Fillers)
            fill(player, record);
        return record;
    }

    /// <summary>Lets every feature settle what has become due for a player since he was last here.</summary>
    public void CatchUp(Player player) => Database.Do(() =>
    {
        Clock.NoteNow();
        Arrears.ForEach(settle => settle(player));
    });

    /// <summary>The address of a file that the server gives out; empty stays empty.</summary>
    public string Url(string path) => path.Length == 0 ? "" : $"{Addresses.Files}/{path}";

    /// <summary>The address of a page for the browser: <c>Page("invite", language)</c>.</summary>
    public string Page(string name, Language language) => Url($"html/{name}_{$"{language}".ToLowerInvariant()}.htm");

    public void Log(string line) => log(line);

    /// <summary>Logs what went wrong, and gives what the player reads of it. Only a full disk is something that he can mend.</summary>
    public Refusal Fail(string request, Exception fault)
    {
        var isDiskFull = Database.IsDiskFull(fault);
        Log($"{request}: {(isDiskFull ? "The disk is full." : fault)}");
        return isDiskFull ? new("@Server_DiskFull") { Code = 500, Status = 500 } : Refusal.Plain(500);
    }

    /// <summary>Refusals are part of the game; only a field that the app should not have sent like that is told to its makers.</summary>
    public void Note(string request, Refusal refusal)
    {
        if (refusal.Field is { } field)
            FieldRefused($"{request}: the field \"{field}\" is missing or makes no sense.");
    }

    public void Dispose() => Database.Dispose();
}
