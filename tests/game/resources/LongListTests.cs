/*
 * Scrolls a recycling list of 500 rows with four net images each from end to end four times and
 * watches the memory. MakeList builds the scene, Row asks for its pictures whenever it is used for
 * another index, and ScrollTo moves the view, draws and counts the textures that are alive. The
 * set of textures is shared by the passes, so what one leaves behind counts in the next.
 */
using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Xunit.Abstractions;

namespace Game.Tests.Resources;

public class LongListTests(ITestOutputHelper output) : PictureWorld
{
    /// <summary>
    /// A picture takes 128 * 128 * 4 = 65,536 bytes once decoded, so 2000 of them make the 125 MB.
    /// </summary>
    private const int Pictures = 2000, InRow = 4, Side = 128;
    private const float RowHeight = 180;

    private sealed class Row : ListRow
    {
        public void Show(string url)
        {
            // The numbers run on from row to row: row 3 shows pictures 12 to 15.
            for (var i = 0; i < InRow; i++)
                Object.Children[i].Get<NetImage>()!.SetSpriteFromUrl($"{url}/{Index * InRow + i}", null, true, "UISprites/icons/picture");
        }
    }

    /// <summary>
    /// All pictures together would take 125 MB. Memory may only hold those in view and those that left it some seconds ago.
    /// </summary>
    [Fact]
    public void Memory_stays_flat_while_two_thousand_pictures_scroll_by_twice()
    {
        var picture = PictureServer.Draw(Side, Side);
        // The number follows the picture as four more bytes. With equal files, one texture could
        // serve several addresses and the count would say little.
        Server.Answer = path => new([.. picture, .. BitConverter.GetBytes(int.Parse(path[1..]))]); // no two files are alike
        var view = MakeList(out var list);
        using var surface = SKSurface.Create(new SKImageInfo(375, 667));
        var renderer = new Renderer();
        var textures = new HashSet<Texture>();

        // Tells how much memory is in use at the end of the way.
        long ScrollTo(float end)
        {
            var start = view.Position.Y;
            // 1000 frames for 500 rows, so half a row goes by per frame and none is jumped over.
            var frames = 2 * Pictures / InRow;
            var most = 0;
            var shown = new HashSet<Texture>();
            // Counting from 1 makes the last frame land exactly on the end, where the next pass
            // starts.
            for (var frame = 1; frame <= frames; frame++)
            {
                view.Position = new Vector2(0, float.Lerp(start, end, (float)frame / frames));
                Pass(1 / 30.0);
                shown.UnionWith(list.Rows.SelectMany(static row => row.Object.Below<NetImage>())
                    .Select(static image => image.Sprite?.Texture).OfType<Texture>());
                textures.UnionWith(shown);
                // Textures that have been freed are taken out before counting, so the peak holds
                // only living ones.
                textures.RemoveWhere(static texture => !texture.Alive());
                most = Math.Max(most, textures.Count);
                // Often enough for every row to be drawn.
                if (frame % 10 == 0)
                    renderer.Draw(surface.Canvas, 375, 667);
            }
            var used = Memory();
            // The shift comes after the multiplications: 500 textures are 32,768,000 bytes, shown
            // as 31 MB.
            var held = most * Side * Side * 4 >> 20;
            output.WriteLine($"{shown.Count} pictures shown, at most {most} in memory ({held} MB); the process takes {used} MB");
            Assert.InRange(shown.Count, Pictures - 50, Pictures);
            // At most a quarter of the pictures, 500, may be alive at a time.
            Assert.InRange(most, 1, Pictures / 4);
            return used;
        }

        output.WriteLine($"At first the process takes {Memory()} MB");
        long[] used = [ScrollTo(0), ScrollTo(1), ScrollTo(0), ScrollTo(1)];
        // Four passes show nearly 8000 pictures but make only 4000 requests, so coming back to a
        // picture does not always ask the server.
        Assert.Equal(2 * Pictures, Server.Requests.Count);
        // Compared with the end of the first pass, when all the machinery is loaded, the last may
        // take 60 MB more.
        Assert.InRange(used[^1], 0, used[0] + 60);
    }

    private ScrollView MakeList(out RecyclingList list)
    {
        var root = new SceneObject("root");
        root.Add<Camera>();
        root.Add<Canvas>();
        var template = new SceneObject("row") { Active = false };
        template.Rect.SizeDelta = new Vector2(750, RowHeight);
        for (var i = 0; i < InRow; i++)
        {
            var place = new SceneObject("picture", template).Add<NetImage>().Rect;
            place.SizeDelta = new Vector2(160);
            // Centres the four places at -270, -90, 90 and 270; at 160 wide they leave gaps of 20.
            place.Position = new Vector2((i - 1.5f) * 180, 0);
        }
        var node = new SceneObject("list", root);
        node.Rect.SizeDelta = new Vector2(750, 1334);
        var view = node.Add<ScrollView>();
        var rows = node.Add<RecyclingList>();
        // Count, size and maker of the rows must be set before Reload, which builds the list from
        // them.
        rows.Count = static () => Pictures / InRow;
        rows.SizeOf = static _ => RowHeight;
        rows.RowFor = _ =>
        {
            var row = rows.Take<Row>(template);
            row.Show(Server.Url);
            return row;
        };
        rows.Reload();
        list = rows;
        return view;
    }

    private static long Memory()
    {
        // The second collection frees what the finalizers of the first have let go; otherwise the
        // figure would include garbage.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        using var process = Process.GetCurrentProcess();
        return process.WorkingSet64 >> 20;
    }
}
