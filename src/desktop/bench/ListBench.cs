using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Measures lists, of which only the visible rows may cost anything.</summary>
internal static class ListBench
{
    private const string Row = "Prefabs/UI/HomePage/UIOneGameItem";

    public static double Scroll(Stage stage) => Bench.Compare(On(stage, 10_000), On(stage, 100));

    /// <summary>Moves a list of so many rows on by half a row and shows a frame.</summary>
    private static Action On(Stage stage, int count)
    {
        var template = (SceneObject)Assets.Load(Row)!;
        var height = template.Rect.SizeDelta.Y;
        var node = new SceneObject("List", stage.Root);
        node.Rect.SizeDelta = new Vector2(Screen.Width, 1000);
        var view = node.Add<ScrollView>();
        var list = node.Add<RecyclingList>();
        list.Count = () => count;
        list.SizeOf = _ => height;
        list.RowFor = _ => list.Take<PlainRow>(template);
        list.Reload();

        var at = 0;
        return () =>
        {
            at = (at + 1) % 100;
            view.Position = new Vector2(0, 1 - at * height / 2 / (list.ContentSize - 1000));
            stage.Frame();
            _ = stage.IsOutdated; // works out the layout
        };
    }

    private sealed class PlainRow : ListRow;
}
