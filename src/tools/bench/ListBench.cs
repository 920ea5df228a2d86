/*
 * Scrolls two lists, of 10,000 and of 100 rows, by the same distance and gives the time of the
 * long one in that of the short one. Make builds both from one row template; the local Run moves
 * and draws them. A ratio near 1 means that rows out of sight cost nothing.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tools;

/// <summary>Measures lists, of which only the visible rows may cost anything.</summary>
internal static class ListBench
{
    private const string Row = "Prefabs/UI/HomePage/UIOneGameItem";
    private const float ViewHeight = 1000;

    public static double Scroll(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        var (many, few) = (Make(stage, 10_000), Make(stage, 100));
        var ratio = Bench.Compare(() => Run(many), () => Run(few), 50);
        many.Object.DestroyNow();
        few.Object.DestroyNow();
        return ratio;

        // Ten rows go past, half a row in each frame.
        void Run(RecyclingList list)
        {
            list.Object.Active = true;
            var view = list.Object.Get<ScrollView>()!;
            for (var frame = 1; frame <= 20; frame++)
            {
                // The position is a share of the scrollable length, counted down from 1, so half a
                // row must be divided by that length: at frame 20 both lists stand ten rows
                // further.
                view.Position = new Vector2(0, 1 - frame * list.SizeOf!(0) / 2 / (list.ContentSize - ViewHeight));
                stage.Frame();
                stage.Draw(surface.Canvas);
            }
            list.Object.Active = false;
        }
    }

    private static RecyclingList Make(Stage stage, int count)
    {
        var template = (SceneObject)Assets.Load(Row)!;
        var node = new SceneObject("List", stage.Root);
        node.Rect.SizeDelta = new Vector2(Screen.Width, ViewHeight);
        node.Add<ScrollView>();
        var list = node.Add<RecyclingList>();
        list.Count = () => count;
        list.SizeOf = _ => template.Rect.SizeDelta.Y;
        list.RowFor = _ => list.Take<PlainRow>(template);
        list.Reload();
        return list;
    }

    private sealed class PlainRow : ListRow;
}
