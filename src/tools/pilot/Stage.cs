using System.Collections.Concurrent;
using System.Diagnostics;
using Corvane;
using Corvane.Localization;
using Corvane.UI;
using Device;
using Engine;
using Qel.Brenlo;
using Server;

namespace Tools;

/// <summary>The game without a window: its time goes on only when a frame is asked for, and what it logs is kept.</summary>
internal sealed partial class Stage : IDisposable
{
    /// <summary>Real time after which a server that owes something counts as hung, however busy the machine is.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly StageTime time;
    private readonly Proofreader proofreader = new();
    private readonly ConcurrentQueue<string> errors = [];
    private readonly ConcurrentQueue<Action> requests = [];
    private readonly List<string> allowed = [];
    private readonly Renderer renderer = new();
    private readonly GameLoop loop;
    private (int Width, int Height) pixels = (750, 1334);
    private string? folder;
    private Session? session;
    private GameServer? server;
    private int frames;
    private string shownMessage = "";

    /// <summary>Whether a page has asked for something while there is no server.</summary>
    private bool asksNobody;

    public Stage(DateTimeOffset start)
    {
        time = new(start);
        Log.Sink = Hear;
        ApplicationManager.Caught = exception => errors.Enqueue(exception.ToString());
        loop = new GameLoop(time);
        Chance.Seed = 1;
        LocalizationManager.KeyMissed = static key =>
            Log.Error($"There is no text {key} in {LocalizationManager.CurLanguage}, asked for at {Caller()}.");
        Host.DrawingFolder = Machine.Folder("drawings");
        Host.Language = "en-US";
    }

    /// <summary>Whether there is anything to be seen.</summary>
    public bool HasBegun { get; private set; }

    public bool IsInterrupted { get; private set; }

    /// <summary>What the pages hang on.</summary>
    public SceneObject Root => Scene.Find(StartScene.UIRoot)!;

    /// <summary>The errors that nobody has heard of yet.</summary>
    public IEnumerable<string> Errors => errors.Distinct();

    /// <summary>Reads what the player is told as long as it is set.</summary>
    public Journal? Journal { get; set; }

    /// <summary>What the clock says.</summary>
    public DateTimeOffset Now => time.GetUtcNow();

    /// <summary>The server's, if it runs in this process.</summary>
    public Controls? Controls => server?.Controls;

    /// <summary>The coins that the server has in its books for the signed-in player; unknown in the process of another player.</summary>
    public long? BookedCoins => server?.Controls.CoinsOf(OauthDataMgr.Uid);

    /// <summary>How often the server has booked something for him.</summary>
    public long Entries => server?.Controls.EntriesOf(OauthDataMgr.Uid) ?? 0;

    /// <summary>The last short message, and when it began to show in seconds of the game; noticed within a third of a second.</summary>
    public (string Words, float Since) LastMessage { get; private set; }

    /// <summary>What the game asks the server, but for reports of what the player does.</summary>
    public Asked Asked { get; } = new();

    /// <summary>
    /// Starts the game with a fresh player and a server of its own, or an empty screen for single pages; the first call counts.
    /// </summary>
    public void Begin(bool withGame)
    {
        if (HasBegun)
            return;
        HasBegun = true;
        Templates.Know(typeof(Stage).Assembly);
        Assets.Sources.Add(new AssetFolder(Path.Combine(AssetFolder.Root, "../src/tools")));
        if (withGame)
            StartGame();
        else
            ClearScreen();
    }

    /// <summary>Switches the language; before anything has begun, that of the phone.</summary>
    public void Speak(string name)
    {
        if (!Enum.TryParse<LanguageType>(name, out var language))
            throw new Fault("The languages are en_US, zh_CN and zh_HK.");
        Host.Language = name.Replace('_', '-');
        if (!HasBegun)
            return;
        LanguageController.UpdateCurrentLanguage(language);
        Samples.Translate();
        Frame();
    }

    /// <summary>Errors whose line holds this text don't end the script.</summary>
    public void Allow(string text) => allowed.Add(text);

    /// <summary>Changes the server's world; without words, tells what can be changed.</summary>
    public string Control(string[] words)
    {
        if (Tools.Visit.Own is { } visit)
            return visit.Control(words);
        var controls = server?.Controls ?? throw new Fault("There is no server without the game.");
        if (words.Length == 0)
            return controls.Help + "\n";
        Journal?.ReadBooks();
        Obey(controls.Run, words);
        if (words is ["coins" or "cash", ..] or ["football", "orders", ..])
            Journal?.ReadBooks(isGift: true);
        return "";
    }

    /// <summary>Changes the phone or decides its questions; without words, tells how.</summary>
    public string ControlPhone(string[] words)
    {
        if (words.Length == 0)
            return Phone.Help + "\n";
        Obey(((Phone)UnityActivity.current).Control, words);
        return "";
    }

    /// <summary>Plays a script with this player, after a new start, or with the player of this name on a phone of his own.</summary>
    public void Visit(string player, string script)
    {
        SendInTurn();
        var own = server ?? throw new Fault("The game of this process has no server of its own.");
        var files = player == "me" ? folder! : Path.Combine(folder!, "players", player);
        new Visit(files, time.GetUtcNow(), time.LocalTimeZone.Id, ServerNote.Of(own)).Play(script, this);
        Journal?.ReadBooks();
        Journal?.Gains.Forget();
    }

    /// <summary>The node of this name, once it is there.</summary>
    public SceneObject Get(string name) => Await(() => Nodes.Find(name)) ?? throw new Fault($"There is no {name} on the screen.");

    /// <summary>Ends the script when the game has logged an error that is not allowed.</summary>
    public void CheckLog()
    {
        if (asksNobody)
            throw new Fault("This page asks the server. Begin with \"settled\", which starts the game.");
        var lines = new List<string>();
        while (errors.TryDequeue(out var line))
            if (!allowed.Exists(line.Contains))
                lines.Add(line);
        if (lines.Count > 0)
            throw new Fault("The game logged an error: " + string.Join('\n', lines.Distinct().Take(20)));
    }

    /// <summary>Has the next frame end the script; any thread may ask for it.</summary>
    public void Interrupt() => IsInterrupted = true;

    /// <summary>Ends the game as its window would, once the server has got what it sent; what it logs then counts too.</summary>
    public void Quit()
    {
        loop.Quit();
        SendInTurn();
        CheckLog();
    }

    public void Dispose()
    {
        Scene.Clear();
        session?.Dispose();
        if (folder is not null && Tools.Visit.Own is null)
            Directory.Delete(folder, true);
    }

    private void StartGame()
    {
        Outside.Dispatch = requests.Enqueue;
        if (Tools.Visit.Own is { } visit)
        {
            folder = visit.Folder;
            MoveTo(visit.Zone);
            Machine.Describe(folder, Host.Language);
            visit.Server.Tell();
            Phone.Start(loop);
            Frame();
            return;
        }
        folder = Directory.CreateTempSubdirectory("brenlo-pilot-").FullName;
        var starting = Task.Run(() => Session.StartServer(folder, new StillWorld(time), useFreePorts: true, seed: 1));
        Machine.Describe(folder, Host.Language);
        TemplateFinisher.Register();
        Assets.Load(PathDefine.UILoginBasePagePath); // while the server starts
        server = starting.GetAwaiter().GetResult();
        server.Controls.Asked = Asked.Note;
        server.Controls.FieldRefused = static line => Log.Error($"Server: {line}");
        session = Session.Start(loop, starting, isOnDesktop: false);
        server.Controls.FileMissed = static path => Log.Error($"The server has no {path}.");
        Frame();
    }

    private void ClearScreen()
    {
        // The usual ports may be those of a game that is being played on this machine.
        HttpProtocolUrls.KeepServers(new Uri("http://127.0.0.1:1"));
        TemplateFinisher.Register();
        LanguageController.UpdateCurrentLanguage(LanguageController.GetDefaultLanguage());
        UnityActivity.current = new Phone(loop);
        HttpProtocolUrls.InitailedHttpServerUrl();
        Outside.Dispatch = _ => asksNobody = true;
        StartScene.OpenUI().Add<AppModuleTickManager>();
        UIPageManager.InitialedPageManager();
    }

    /// <summary>File and line of the code that is using the text tables.</summary>
    private static string Caller() =>
        new StackTrace(true).GetFrames().Skip(2).Where(static frame => frame.GetMethod()?.DeclaringType != typeof(LocalizationManager))
        .Select(static frame => $"{Path.GetFileName(frame.GetFileName())}, line {frame.GetFileLineNumber()}").First();

    private static void Obey(Action<string[]> control, string[] words)
    {
        try
        {
            control(words);
        }
        catch (ArgumentException error)
        {
            throw new Fault(error.Message);
        }
    }

    private void LookForMessage()
    {
        var message = Nodes.Find(nameof(UIGenerateTextPopWindow));
        var words = message is null ? "" : Nodes.TextOf(message);
        if (words.Length > 0 && words != shownMessage)
            LastMessage = (words, Clock.Time);
        shownMessage = words;
    }

    private void Hear(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
            errors.Enqueue(line);
        else if (level == LogLevel.Warning)
            Console.Error.WriteLine($"warning: {line}");
        else if (line.StartsWith(LuaEnv.Said, StringComparison.Ordinal))
            Console.WriteLine(line);
    }
}
