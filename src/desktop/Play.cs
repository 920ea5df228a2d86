using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>The game in its window, from start to end.</summary>
internal static class Play
{
    public static int Run(string[] words)
    {
        if (Options.Read(words) is not { } options)
        {
            Console.Error.WriteLine(Options.Usage);
            return 2;
        }
        // The server starts while the window opens and shows its first frame.
        var server = options.Server is null ? Task.Run(() => Session.StartServer(options.DataFolder, TimeProvider.System, useFreePorts: false)) : null;
        Machine.Describe(options.DataFolder, Machine.Language);
        var loop = new GameLoop(new WakefulTime());
        using var window = new Window("Brenlo", loop);
        if (Assets.LoadSprite("UISprites/App/icon") is { } icon)
            window.SetIcon(icon);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
        using var session = server is null ? Session.Start(loop, options.Server!, isOnDesktop: true) : Session.Start(loop, server, isOnDesktop: true);
        window.Run();
        SoundDevice.Close();
        return 0;
    }

    /// <summary>Whoever ends the program from outside gets a clean end too.</summary>
    private static void Close(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Window.Close();
    }
}
