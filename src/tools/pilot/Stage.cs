using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Corvane;
using Corvane.Localization;
using Corvane.UI;
using Device;
using Engine;
using Qel.Brenlo;
using Server;
using SkiaSharp;

namespace Tools;

/// <summary>The game without a window: its time goes on only when a frame is asked for, and what it logs is kept.</summary>
internal sealed class Stage : IDisposable
{
    /// <summary>The screen is proofread once in so many frames.</summary>
    private const int ReadingFrames = 9;

    /// <summary>Real time after which a server that owes something counts as hung, however busy the machine is.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly StageTime time;
    private readonly StillWorld world;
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

    /// <summary>Whether a page has asked for something while there is no server.</summary>
    private bool asksNobody;

    public Stage(DateTimeOffset start)
    {
        time = new(start);
        world = new(time);
        Log.Sink = Hear;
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

    /// <summary>Takes a picture in every frame as long as it is set.</summary>
    public Film? Film { get; set; }

    /// <summary>Takes a picture of whatever is new as long as it is set.</summary>
    public Album? Album { get; set; }

    /// <summary>Paints and times every frame as long as it is set.</summary>
    public Timekeeper? Timekeeper { get; set; }

    /// <summary>How many frames' time each frame takes, in turn.</summary>
    public int[] Lengths { get; set; } = [1];

    public int NextLength => Lengths[frames % Lengths.Length];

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

    /// <summary>Makes the screen as large as a window of so many pixels.</summary>
    public void Resize(int width, int height)
    {
        if (width is < 1 or > Texture.LongestSide || height is < 1 or > Texture.LongestSide)
            throw new Fault("No window has this size.");
        pixels = (width, height);
        Screen.Size = new Vector2(Screen.Width, Screen.Width * height / width);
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
        Obey(controls.Run, words);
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
        Tools.Visit.To(own, player == "me" ? folder! : Path.Combine(folder!, "players", player), time.GetUtcNow()).Play(script, this);
    }

    /// <summary>One frame: a thirtieth of a second, unless some are dropped.</summary>
    public void Frame()
    {
        if (IsInterrupted)
            throw new OperationCanceledException();
        Pass(TimeSpan.FromSeconds((double)NextLength / loop.FrameRate));
        frames++;
        if (Timekeeper is { } timekeeper)
            timekeeper.Take(loop.Step);
        else
            loop.Step();
        Film?.Turn(this);
        Album?.Turn(this);
        if (frames % ReadingFrames == 0)
            proofreader.Look().ForEach(errors.Enqueue);
        CheckLog();
    }

    /// <summary>One frame that does not wait for any server.</summary>
    public void Hurry()
    {
        SendAll();
        time.Advance(TimeSpan.FromSeconds(1.0 / loop.FrameRate));
        loop.Step();
        CheckLog();
    }

    public void Frames(double seconds)
    {
        for (var left = (int)Math.Ceiling(seconds * loop.FrameRate); left > 0;)
        {
            left -= NextLength;
            Frame();
        }
    }

    /// <summary>Sends the game to the background, and brings it back after a time.</summary>
    public void Leave(TimeSpan span)
    {
        loop.SetFocus(false);
        Pass(span);
        loop.SetFocus(true);
        Frame();
    }

    /// <summary>Lets the clock jump between two frames.</summary>
    public void Skip(TimeSpan span)
    {
        Pass(span);
        Frame();
    }

    /// <summary>Moves the one clock of all players, and lets the server do what is due.</summary>
    public void Advance(TimeSpan span)
    {
        Tools.Visit.Own?.Advance(span);
        if (span < TimeSpan.Zero)
            time.SetBack(-span);
        else
            time.Advance(span);
        Settle();
    }

    /// <summary>What the server counts, once it has done what was due, beyond what this game counts.</summary>
    public Traffic Unmatched()
    {
        // The game first: when it has nothing on its way, it can give the server no more to do.
        var own = Traffic.OfGame();
        return (Tools.Visit.Own?.Unmatched() ?? Settle() ?? own with { Requests = 0 }) - own;
    }

    /// <summary>Lets frames pass until something is there; null when it does not come within the seconds.</summary>
    public T? Await<T>(Func<T?> look, double seconds = 10) where T : class
    {
        var found = look();
        for (var left = (int)(seconds * loop.FrameRate); found is null && left > 0; left--)
        {
            Frame();
            found = look();
        }
        return found;
    }

    /// <summary>Lets frames pass until the server owes no answer that a control has made slow.</summary>
    public void AwaitAnswers() => Await(() => server is { HeldRequests: > 0 } ? null : this, 30);

    /// <summary>The node of this name, once it is there.</summary>
    public SceneObject Get(string name) => Await(() => Nodes.Find(name)) ?? throw new Fault($"There is no {name} on the screen.");

    /// <summary>Whether the screen would show anything new.</summary>
    public bool IsOutdated => renderer.IsOutdated;

    public void Draw(SKCanvas canvas) => renderer.Draw(canvas, pixels.Width, pixels.Height);

    /// <summary>Paints only what differs from what was drawn last.</summary>
    public void DrawChanges(SKCanvas canvas) => renderer.DrawChanges(canvas, pixels.Width, pixels.Height);

    /// <summary>The same as the window does it, which waits only so long for new pictures.</summary>
    public void DrawChanges(SKCanvas canvas, TimeSpan patience)
    {
        renderer.Patience = patience;
        DrawChanges(canvas);
        renderer.Patience = Timeout.InfiniteTimeSpan;
    }

    /// <summary>Writes what the screen shows, or a part of it twice as large.</summary>
    public void Shoot(string file, Area? part = null)
    {
        using var picture = Picture(part, zoom: 2);
        Save(picture, file);
    }

    /// <summary>What the screen shows, or a part of it enlarged.</summary>
    public SKImage Picture(Area? part, int zoom)
    {
        foreach (var video in Scene.All<VideoPlayer>())
            video.CatchUp(Patience);
        var size = part is { } seen ? (Width: Math.Max((int)seen.Width * zoom, 1), Height: Math.Max((int)seen.Height * zoom, 1)) : pixels;
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        if (part is { } area)
        {
            surface.Canvas.Translate(-area.X * zoom, -(Screen.Size.Y - area.Top) * zoom);
            renderer.Draw(surface.Canvas, (int)Screen.Size.X * zoom, (int)Screen.Size.Y * zoom);
        }
        else
        {
            Draw(surface.Canvas);
        }
        return surface.Snapshot();
    }

    public static void Save(SKImage picture, string file)
    {
        using var pixels = picture.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))
            ?? throw new Fault("The picture could not be written.");
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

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

    /// <summary>The errors that nobody has heard of yet.</summary>
    public IEnumerable<string> Errors => errors.Distinct();

    /// <summary>The coins that the server has in its books for the signed-in player; unknown in the process of another player.</summary>
    public long? BookedCoins => server?.Controls.CoinsOf(OauthDataMgr.Uid);

    /// <summary>How often the server has booked something for him.</summary>
    public long Entries => server?.Controls.EntriesOf(OauthDataMgr.Uid) ?? 0;

    /// <summary>What the game asks the server, but for reports of what the player does.</summary>
    public Asked Asked { get; } = new();

    /// <summary>Has the server's clock stand still while the game's goes on.</summary>
    public void StopWorld() => world.Stop();

    /// <summary>Has the server make up for the time in which its clock stood still.</summary>
    public void MoveWorld() => world.GoOn();

    /// <summary>Has the next frame end the script; any thread may ask for it.</summary>
    public void Interrupt() => IsInterrupted = true;

    /// <summary>Ends the game as its window would; what it logs then counts too.</summary>
    public void Quit()
    {
        loop.Quit();
        SendAll();
        CheckLog();
    }

    public void Dispose()
    {
        Scene.Clear();
        session?.Dispose();
        if (folder is not null && Tools.Visit.Own is null)
            Directory.Delete(folder, true);
    }

    /// <summary>
    /// Waits until the server has done what was due, and tells what it counts then; nothing when it is that of another process.
    /// </summary>
    private Traffic? Settle()
    {
        if (server is null)
            return null;
        if (!server.WaitUntilDone(Patience))
            throw new Fault("The server does not come to an end with its work.");
        return Traffic.Of(server);
    }

    private void StartGame()
    {
        Outside.Dispatch = requests.Enqueue;
        if (Tools.Visit.Own is { } visit)
        {
            folder = visit.Folder;
            Machine.Describe(folder, Host.Language);
            visit.Meet();
            Phone.Start(loop);
            Frame();
            return;
        }
        folder = Directory.CreateTempSubdirectory("brenlo-pilot-").FullName;
        var starting = Task.Run(() => Session.StartServer(folder, world, useFreePorts: true, seed: 1));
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

    /// <summary>
    /// Moves the clock. What was asked before is answered at the old time, and what falls due has arrived before the next frame.
    /// </summary>
    private void Pass(TimeSpan span)
    {
        SendInTurn();
        Advance(span);
        AwaitQuiet();
    }

    /// <summary>Has all that the game has asked answered; one by one, so that the server always gets it in the same order.</summary>
    private void SendInTurn()
    {
        AwaitQuiet();
        while (requests.TryDequeue(out var start))
        {
            start();
            AwaitQuiet();
        }
    }

    /// <summary>Sends what the game has asked, and waits for no answer.</summary>
    private void SendAll()
    {
        while (requests.TryDequeue(out var start))
            start();
    }

    /// <summary>Game time stands still while anything is on its way, so no frame depends on how fast the machine is.</summary>
    private void AwaitQuiet()
    {
        var start = Stopwatch.GetTimestamp();
        var pause = new SpinWait();
        while (true)
        {
            var open = Unmatched();
            if (open == default)
                return;
            if (Stopwatch.GetElapsedTime(start) > Patience)
                throw new Fault($"Game and server wait for each other: {open}.");
            if (open.Requests < 0 && Outside.Running + open.Requests is >= 0 and var held)
                Outside.Settle(TimeSpan.FromMilliseconds(5), held);
            else
                pause.SpinOnce();
        }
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
