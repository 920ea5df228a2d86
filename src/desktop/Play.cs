using System.Runtime;
using Corvane;
using Device;
using Engine;
using Qel.Protocol.Http;
using Server;

namespace Desktop;

/// <summary>The game in its window, from start to end.</summary>
internal static class Play
{
    /// <summary>What the systems call a file that another program keeps to itself.</summary>
    private const int HeldByOther = 32, HeldByOtherOnLinux = 11, HeldByOtherOnMac = 35;

    public static int Run(string[] words)
    {
        if (words is ["--help" or "-h"])
        {
            Console.WriteLine(Options.Usage);
            return 0;
        }
        Options options;
        try
        {
            options = Options.Read(words);
        }
        catch (Fault fault)
        {
            Console.Error.WriteLine($"{fault.Message}\n{Options.Usage}");
            return 2;
        }
        try
        {
            Run(options);
            return 0;
        }
        catch (Exception error) when (error is Fault or InvalidDataException || IsOfDisk(error))
        {
            Console.Error.WriteLine($"Brenlo can't run. {error.Message}");
            return 1;
        }
    }

    /// <summary>Until the window closes. The action runs as soon as the game stands in it.</summary>
    public static void Run(Options options, Action? opened = null)
    {
        var folder = options.Server is { } other ? PlayerFolder.At(other, options.DataFolder) : options.DataFolder;
        using var claim = Claim(options.DataFolder, folder);
        CompileAhead();
        Preparation.Begin();
        // The server starts while the window opens and shows its first frame.
        var server = options.Server is null ? Task.Run(() => StartServer(options.DataFolder)) : null;
        var loop = new GameLoop(new WakefulTime());
        using var window = new Window("Brenlo", loop);
        using var signals = new Signals(Window.Close);
        using var session = server is null
            ? Session.Start(loop, options.Server!, isOnDesktop: true)
            : Session.Start(loop, server, isOnDesktop: true);
        // The app's plain lines belong to its diagnostic log, which a setting of the phone asks for.
        if (!((Phone)UnityActivity.current).Settings.Debug)
            Debug.S_LogLevel = Debug.LogLevel.Exception;
        // The player waits for the first page, and not for the icon.
        AsyncManager.Invoke(AsyncManager.WaitFor_Second_0_5, () => window.SetIcon(Assets.LoadSprite("UISprites/App/icon")!));
        opened?.Invoke();
        window.Run();
        SoundDevice.Close();
        if (server is { IsCompletedSuccessfully: true })
            ServerNote.Of(server.Result).Remove();
    }

    private static async Task<GameServer> StartServer(string folder)
    {
        var server = await Session.StartServer(folder, TimeProvider.System, useFreePorts: false);
        _ = WebRequest.Greet(server.Addresses.Bases[HostRole.Information]);
        var note = ServerNote.Of(server);
        try
        {
            note.Leave();
            if (note.Address.Port != ServerDefaults.Port(HostRole.Configuration))
                Console.WriteLine($"The usual ports are taken. Other players join this game with --server {note.Address.OriginalString}");
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Console.WriteLine($"Other players can't join this game. {error.Message}");
        }
        return server;
    }

    /// <summary>
    /// Half of a start is compiling. The runtime notes which methods a start needs, and the next time compiles them on another core before
    /// they are called.
    /// </summary>
    private static void CompileAhead()
    {
        try
        {
            ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(Machine.Folder("start")).FullName);
            ProfileOptimization.StartProfile("methods");
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            // The player may be kept elsewhere, and only waits a little longer.
        }
    }

    /// <summary>Makes the player's folder this game's own. Two games in one would write over each other's files.</summary>
    private static FileStream Claim(string dataFolder, string folder)
    {
        try
        {
            PlayerFolder.Take(dataFolder);
            PlayerFolder.Take(folder);
            var claim = File.Open(Path.Combine(folder, "playing"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            Machine.Describe(folder, Machine.Language);
            return claim;
        }
        catch (IOException error) when ((error.HResult & 0xFFFF) is HeldByOther or HeldByOtherOnLinux or HeldByOtherOnMac)
        {
            throw new Fault($"It is running already with the player in {folder}; --data DIR keeps a second one apart.");
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            throw new Fault($"The player's folder {folder} can't be written; --data DIR chooses another. {error.Message}");
        }
    }

    /// <summary>Whether a disk is full, or may not be written to.</summary>
    private static bool IsOfDisk(Exception error) => error is IOException or UnauthorizedAccessException;
}
