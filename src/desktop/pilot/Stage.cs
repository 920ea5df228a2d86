using System.Collections.Concurrent;
using System.Numerics;
using Corvane.UI;
using Engine;
using Microsoft.Extensions.Time.Testing;
using Qel.Brenlo;
using SkiaSharp;

namespace Desktop;

/// <summary>The game without a window: its time goes on only when a frame is asked for, and what it logs is kept.</summary>
internal sealed class Stage : IDisposable
{
    private readonly FakeTimeProvider time = new(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));
    private readonly ConcurrentQueue<string> errors = [];
    private readonly List<string> allowed = [];
    private readonly Renderer renderer = new();
    private readonly GameLoop loop;
    private bool isStuck;
    private (int Width, int Height) pixels = (750, 1334);

    public Stage()
    {
        Log.Sink = Hear;
        Host.DrawingFolder = Machine.Folder("drawings");
        TemplateFinisher.Register();
        Templates.Know(typeof(Stage).Assembly);
        Assets.Sources.Add(new AssetFolder(Path.Combine(AssetFolder.Root, "../tests/game")));
        loop = new GameLoop(time);
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        Root = new SceneObject("Stage");
        Root.Add<Camera>();
        Root.Add<Canvas>();
    }

    /// <summary>Where templates are put that are looked at alone.</summary>
    public SceneObject Root { get; }

    /// <summary>Takes a picture in every frame as long as it is set.</summary>
    public Film? Film { get; set; }

    /// <summary>Makes the screen as large as a window of so many pixels.</summary>
    public void Resize(int width, int height)
    {
        pixels = (width, height);
        Screen.Size = new Vector2(Screen.Width, Screen.Width * height / width);
    }

    /// <summary>Errors whose line holds this text don't end the script.</summary>
    public void Allow(string text) => allowed.Add(text);

    /// <summary>One frame of a thirtieth of a second. Game time waits for the server, which answers in real time.</summary>
    public void Frame()
    {
        isStuck = !Outside.Settle(isStuck ? TimeSpan.Zero : TimeSpan.FromSeconds(5));
        time.Advance(TimeSpan.FromSeconds(1.0 / loop.FrameRate));
        loop.Step();
        Film?.Turn(this);
        CheckLog();
    }

    public void Frames(double seconds)
    {
        for (var left = (int)Math.Ceiling(seconds * loop.FrameRate); left > 0; left--)
            Frame();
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

    /// <summary>Whether the screen would show anything new.</summary>
    public bool IsOutdated => renderer.IsOutdated;

    public void Draw(SKCanvas canvas) => renderer.Draw(canvas, pixels.Width, pixels.Height);

    /// <summary>Writes what the screen shows, or a part of it twice as large.</summary>
    public void Shoot(string file, Area? part = null)
    {
        using var picture = Picture(part, zoom: 2);
        Save(picture, file);
    }

    /// <summary>What the screen shows, or a part of it enlarged.</summary>
    public SKImage Picture(Area? part, int zoom)
    {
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
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3)) ?? throw new Fault("The picture could not be written.");
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    /// <summary>Ends the script when the game has logged an error that is not allowed.</summary>
    public void CheckLog()
    {
        var lines = new List<string>();
        while (errors.TryDequeue(out var line))
            if (!allowed.Exists(line.Contains))
                lines.Add(line);
        if (lines.Count > 0)
            throw new Fault("The game logged an error: " + string.Join('\n', lines.Distinct().Take(20)));
    }

    public void Dispose()
    {
        loop.Quit();
        Scene.Clear();
    }

    private void Hear(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
            errors.Enqueue(line);
        else if (level == LogLevel.Warning)
            Console.Error.WriteLine($"warning: {line}");
    }
}
