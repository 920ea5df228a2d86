using System.Diagnostics;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Paints every frame as the window does on the CPU, and notes what the frames cost on each page or window.</summary>
internal sealed class Timekeeper(Stage stage) : IDisposable
{
    private const double Frame = 1000 / 30.0;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo((int)Screen.Size.X, (int)Screen.Size.Y, SKColorType.Bgra8888, SKAlphaType.Opaque));
    private readonly Dictionary<string, List<double>> costs = [];

    /// <summary>Runs a frame and paints it.</summary>
    public void Take(Action step)
    {
        var start = Stopwatch.GetTimestamp();
        step();
        if (stage.IsOutdated)
            stage.DrawChanges(surface.Canvas);
        var cost = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        var front = string.Join(" + ", Moves.Pages());
        if (!costs.TryGetValue(front, out var known))
            costs[front] = known = [];
        known.Add(cost);
    }

    /// <summary>A line a page, the one with the longest frame first.</summary>
    public string Report() => string.Concat(costs.OrderByDescending(static page => page.Value.Max()).Select(static page =>
        $"{page.Value.Max(),5:0} ms the longest frame, {page.Value.Average() / Frame,4:0%} of a core in {page.Value.Count,5} frames: {page.Key}\n"));

    public void Dispose() => surface.Dispose();
}
