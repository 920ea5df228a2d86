/*
 * Times the drawing of a home page and the scrolling of lists on an off-screen surface, with a
 * game loop that is stepped by hand. Run is an iterator, so each measurement happens only when the
 * caller asks for the next line, and the surface lives until the enumeration ends or is disposed.
 * The measurements share one scene and build on each other: the page must be stepped before it is
 * drawn, and hidden before the lists are scrolled. Best does all the timing.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Measures what frames cost: a page drawn, left alone and opened again, and long lists scrolled. Each time is the best of many.</summary>
public static class SceneBench
{
    private const string Home = "Prefabs/UI/HomePage/";
    private const int Width = 750, Height = 1334;

    /// <summary>One line for each; machines differ, so most are ratios.</summary>
    public static IEnumerable<string> Run(SceneObject root)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        var canvas = surface.Canvas;
        var renderer = new Renderer();
        var loop = new GameLoop(TimeProvider.System);
        // Draws only when something has changed, as otherwise a still frame would cost as much as
        // a full one.
        loop.Draw = () =>
        {
            if (renderer.IsOutdated)
                renderer.Draw(canvas, Width, Height);
        };

        var page = MakeHome(root);
        loop.Step();
        using var recorder = new SKPictureRecorder();
        // Records the same drawing once, so that replaying it gives Skia's share alone: 6 ms drawn
        // against 4 ms replayed reads as 1.50.
        renderer.Draw(recorder.BeginRecording(new SKRect(0, 0, Width, Height)), Width, Height);
        using var picture = recorder.EndRecording();
        var replayed = Best(() => canvas.DrawPicture(picture));
        var drawn = Best(() => renderer.Draw(canvas, Width, Height));
        yield return $"home page of {page.Below<LayoutRect>(withInactive: false).Count()} nodes: drawn in {drawn:0.0} ms, {drawn / replayed:0.00} times what Skia takes to replay it";

        var graphics = page.Below<Graphic>().ToArray();
        var full = Best(() =>
        {
            foreach (var graphic in graphics)
                graphic.Redraw();
            loop.Step();
        });
        yield return $"a frame in which nothing changed: {Best(loop.Step) / full:0.00%} of one in which everything did ({full:0.0} ms)";

        // The page is hidden again before each turn and outside the time; otherwise only the first
        // turn would open anything.
        var opened = Best(() =>
        {
            page.Active = true;
            loop.Step();
        }, () => page.Active = false);
        yield return $"a cached page opened: {opened:0.0} ms";

        page.Active = false;
        var (few, many) = (Scroll(root, loop, 100), Scroll(root, loop, 10_000));
        yield return $"a list of 10,000 rows scrolled: {many / few:0.00} times one of 100 ({few:0.0} ms a frame)";
    }

    /// <summary>The home page as it looks in use.</summary>
    private static SceneObject MakeHome(SceneObject root)
    {
        var home = new SceneObject("Home", root);
        (home.Rect.AnchorMin, home.Rect.AnchorMax, home.Rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        var page = Put("UIHomePage", home, 1);
        page.Find("HomeDefaultStyle")!.Active = false;
        Put("UIHomeMenuItem", page.FindBelow("Menu")!, 3);
        Put("UIOneGameItem", page.FindBelow("HotTwoHalfWidthPanel")!, 2);
        Put("UISecondGameItem", page.FindBelow("HotThreeHalfWidthPanel")!, 3);
        Put("UIGameEntry", page.FindBelow("HotMoreHalfWidthPanel")!, 60);
        Put("UIHomeNormalWidget", page.FindBelow("Bottom")!, 1);
        Put("UIHeadInforPopup", home, 1);
        return home;
    }

    /// <summary>
    /// Makes count - 1 clones in the loop and returns the last one, so that even a count of 0 makes
    /// one.
    /// </summary>
    private static SceneObject Put(string item, SceneObject parent, int count)
    {
        var template = (SceneObject)Assets.Load(Home + item)!;
        for (var i = 1; i < count; i++)
            template.Clone(parent);
        return template.Clone(parent);
    }

    /// <summary>Milliseconds a frame while a list of so many rows runs past.</summary>
    private static double Scroll(SceneObject root, GameLoop loop, int rows)
    {
        var row = (SceneObject)Assets.Load(Home + "UIOneGameItem")!;
        var node = new SceneObject("List", root);
        node.Rect.SizeDelta = new Vector2(Width, Height);
        var view = node.Add<ScrollView>();
        var list = node.Add<RecyclingList>();
        list.Count = () => rows;
        list.SizeOf = _ => row.Rect.SizeDelta.Y;
        list.RowFor = _ => list.Take<PlainRow>(row);
        list.Reload();
        // Dividing by the content's length keeps the distance alike for both lists: 0.002 at a
        // length of 20,000, but 0.00002 at 2,000,000.
        var step = new Vector2(0, 40 / list.ContentSize);
        var time = Best(() =>
        {
            view.Position -= step;
            loop.Step();
        });
        // Goes at once, so that the next list isn't measured with this one still in the scene.
        node.DestroyNow();
        return time;
    }

    /// <summary>
    /// Keeps the shortest of 200 turns, since compiling and interruptions only add time.
    /// </summary>
    private static double Best(Action act, Action? before = null)
    {
        var best = TimeSpan.MaxValue;
        for (var i = 0; i < 200; i++)
        {
            before?.Invoke();
            var start = TimeProvider.System.GetTimestamp();
            act();
            var taken = TimeProvider.System.GetElapsedTime(start);
            best = taken < best ? taken : best;
        }
        return best.TotalMilliseconds;
    }

    /// <summary>
    /// Adds nothing to its base, so filling rows with content is no part of the time.
    /// </summary>
    private sealed class PlainRow : ListRow;
}
