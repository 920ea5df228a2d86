using System.Diagnostics;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace Tools;

/// <summary>
/// Measures a returning player's start, from the start of the process to the home page with all its pictures, beside that of a bare window.
/// Each is a process of its own: the game as players get it, the window as any program is that was simply built.
/// </summary>
internal static class StartBench
{
    /// <summary>What a program says once everything can be seen.</summary>
    public const string There = "There.";

    private const int Rounds = 5;

    private static readonly string Published = Path.Combine(AppContext.BaseDirectory, "brenlo-tools.dll");

    /// <summary>What the published program was made from: nothing of it is compiled ahead.</summary>
    private static readonly string Built = Path.Combine(AppContext.BaseDirectory, "../Release/net10.0/brenlo-tools.dll");

    /// <summary>The start in starts of a bare window. They take turns, and the quickest of each counts.</summary>
    public static double Ratio()
    {
        var home = Directory.CreateTempSubdirectory("brenlo-bench-").FullName;
        using var display = new HiddenDisplay();
        // The first start signs a guest in, the second notes what is to be compiled ahead.
        for (var i = 0; i < 2; i++)
            Time("game", home, display);
        var (game, window) = (TimeSpan.MaxValue, TimeSpan.MaxValue);
        for (var i = 0; i < Rounds; i++)
        {
            window = Bench.Min(window, Time("window", home, display));
            game = Bench.Min(game, Time("game", home, display));
        }
        Directory.Delete(home, true);
        return game / window;
    }

    /// <summary>The other side: a program that says when it is there, and ends.</summary>
    public static int Run(string what)
    {
        if (what == "game")
            Play.Run(new Options(), static () => new SceneObject("Arrival").Add<Arrival>());
        else
            ShowWindow();
        return 0;
    }

    /// <summary>One drawing and one text: the least that any program of this kind shows.</summary>
    private static void ShowWindow()
    {
        using var coin = SKSvg.CreateFromFile(Path.Combine(AssetFolder.Root, "UISprites/icons/coin.svg"));
        using var canvas = SKSurface.Create(new SKImageInfo(128, 128));
        canvas.Canvas.DrawPicture(coin.Picture);
        var loop = new GameLoop(TimeProvider.System);
        using var window = new Window("Bare", loop, withGl: true);
        var root = new SceneObject("Root");
        root.Add<Camera>();
        root.Add<Canvas>();
        root.Add<Text>().Value = "128,500";
        root.Add<FirstFrame>();
        window.Run();
    }

    private static TimeSpan Time(string what, string home, HiddenDisplay display)
    {
        var start = new ProcessStartInfo(Programs.Find("dotnet"), [what == "game" ? Published : Built, "start", what])
        {
            Environment = { ["XDG_DATA_HOME"] = home, ["DISPLAY"] = display.Name },
            RedirectStandardOutput = true,
        };
        var began = Stopwatch.GetTimestamp();
        using var program = Process.Start(start)!;
        string? line;
        do
            line = program.StandardOutput.ReadLine();
        while (line is not (null or There));
        var time = Stopwatch.GetElapsedTime(began);
        program.WaitForExit();
        return line is null ? throw new Fault($"The {what} did not start.") : time;
    }
}
