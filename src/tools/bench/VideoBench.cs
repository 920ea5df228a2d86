using System.Diagnostics;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tools;

/// <summary>Plays our own video advert over the whole screen, as fast as the decoder and the painting go.</summary>
internal static class VideoBench
{
    private const int Pictures = 150;

    /// <summary>The time that a picture takes, in thirtieths of a second.</summary>
    public static double Picture(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        var screen = new SceneObject("Video", stage.Root);
        screen.Rect.AnchorMin = Vector2.Zero;
        screen.Rect.AnchorMax = Vector2.One;
        screen.Rect.SizeDelta = Vector2.Zero;
        screen.Add<RawImage>();
        var player = screen.Add<VideoPlayer>();
        var watch = new Stopwatch();
        player.Started += _ => watch.Start();
        player.Play(Path.Combine(AssetFolder.Root, "Web/adverts/brenlo.mp4"));
        var painted = 0;
        while (player.Pictures < Pictures)
        {
            stage.Frame();
            stage.CheckLog();
            if (!stage.IsOutdated)
                continue;
            stage.DrawChanges(surface.Canvas);
            painted++;
        }
        screen.DestroyNow();
        return watch.Elapsed.TotalSeconds * 30 / painted;
    }
}
