using System.Diagnostics;
using Engine;
using SkiaSharp;

namespace Tools;

/// <summary>Paints every frame as the window does on the CPU, and notes what the frames cost on each page or window.</summary>
internal sealed class Timekeeper(Stage stage) : IDisposable
{
    /// <summary>Milliseconds from one frame to the next.</summary>
    public const double Frame = 1000 / 30.0;

    private readonly SKSurface surface = SKSurface.Create(
        new SKImageInfo((int)Screen.Size.X, (int)Screen.Size.Y, SKColorType.Bgra8888, SKAlphaType.Opaque));
    private readonly Dictionary<string, List<double>> costs = [];

    /// <summary>Runs a frame and paints it.</summary>
    public void Take(Action step)
    {
        var start = Stopwatch.GetTimestamp();
        step();
        if (stage.IsOutdated)
            stage.DrawChanges(surface.Canvas, Window.PatienceSince(start));
        var cost = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        var front = string.Join(" + ", Moves.Pages());
        if (!costs.TryGetValue(front, out var known))
            costs[front] = known = [];
        known.Add(cost);
    }

    /// <summary>A line a page, the one with the longest frame first.</summary>
    public string Report() => string.Concat(costs.Select(static page => new Cost(page.Key, page.Value.Max(), page.Value.Average() / Frame))
        .OrderByDescending(static cost => cost.Longest).Select(static cost => $"{cost}\n"));

    public void Dispose() => surface.Dispose();
}
