/*
 * Turns the word of a template element into the components its node needs, by a table from word to
 * maker. Make runs the maker and then a flow attribute, which can add a row or column to it;
 * Finish comes later, since it links a scroll view to a child. Where a maker has defaults, it sets
 * them first and reads the attributes after, so what is written wins. Attributes go through
 * Node.Read, which turns a FormatException into a noted fault and lets the rest of the element go
 * on.
 */
using System.Numerics;

namespace Engine;

/// <summary>What each element adds to its node.</summary>
internal static class Elements
{
    /// <summary>A field's hint is paler than what is typed.</summary>
    private const float HintAlpha = 0.45f;

    /// <summary>
    /// Words that add nothing here still need an entry, because Make looks the word up by index and
    /// Words gives out the keys.
    /// </summary>
    private static readonly Dictionary<string, Action<TemplateBuilder, Node>> Makers = new()
    {
        ["page"] = Nothing,
        ["window"] = Nothing,
        ["widget"] = Nothing,
        ["box"] = Nothing,
        ["text"] = Nothing,
        ["row"] = static (builder, node) => Group(builder.Make<Row>(node), node, Align.Left),
        ["column"] = static (builder, node) => Group(builder.Make<Column>(node), node, Align.Top),
        ["grid"] = Grid,
        ["image"] = Nothing,
        ["shade"] = Nothing,
        ["spacer"] = Nothing,
        ["button"] = Button,
        ["switch"] = Switch,
        ["input"] = Input,
        ["scroll"] = Scroll,
        ["list"] = List,
    };

    /// <summary>The words of the language; others in small letters are fragments.</summary>
    public static IReadOnlyCollection<string> Words => Makers.Keys;

    /// <summary>Roots whose class translates their texts; every other root is an item, which does it by itself.</summary>
    public static bool IsPage(string word) => word is "page" or "window" or "widget";

    public static void Make(TemplateBuilder builder, Node node)
    {
        // A word that is not in the table throws here, outside Node.Read, so it would not become a
        // noted fault.
        Makers[node.Tag.Word](builder, node);
        node.Read("flow", text =>
        {
            // Tested before the lookup, since another key such as "button" would find its maker
            // and run it.
            if (text is not ("row" or "column"))
                throw new FormatException($"\"{text}\" is neither row nor column");
            Makers[text](builder, node);
        });
    }

    /// <summary>What can only be done once the children are there.</summary>
    public static void Finish(Node node)
    {
        // The first child alone becomes the content; without children Content stays as it was. A
        // "list" does not pass this test.
        if (node.Tag.Word == "scroll" && node.Object.Children.Count > 0)
            node.Object.Get<ScrollView>()!.Content = node.Object.Children[0].Rect;
    }

    private static void Nothing(TemplateBuilder builder, Node node) { }

    private static void Group(LayoutGroup group, Node node, Align align)
    {
        group.Align = align;
        // The look's values go in first and the attributes replace them: a look gap of 8 gives (8,
        // 8) until a written gap takes its place.
        group.Padding = node.Look.Padding;
        group.Gap = new Vector2(node.Look.Gap);
        node.Read("padding", text => group.Padding = LookValue.Edges(text));
        node.Read("gap", text => group.Gap = Values.Pair(text));
        node.Read("align", text => group.Align = Alignment.Read(text, align));
    }

    private static void Grid(TemplateBuilder builder, Node node)
    {
        var grid = builder.Make<Grid>(node);
        Group(grid, node, Align.TopLeft);
        node.Read("columns", text => grid.Columns = (int)LookValue.Number(text));
        node.Read("cell", text =>
        {
            var (width, height) = Extent.ParseBoth(text);
            // A side written without a length counts as 0.
            grid.CellSize = new Vector2(width.Length ?? 0, height.Length ?? 0);
        });
    }

    private static void Button(TemplateBuilder builder, Node node)
    {
        var button = builder.Make<Button>(node);
        // The key comes from the look that is painted: a LookSprite on the image names it,
        // otherwise the node's own look gives it. So the picture must be on the node before this
        // runs.
        button.Key = node.Object.Get<Image>()?.Sprite is LookSprite face ? Looks.Find(face.Look).Key : node.Look.Key;
        node.Read("off", yes => button.Interactable = !Values.Bool(yes));
        node.Read("wary", yes => button.Wary = Values.Bool(yes));
        node.Read("click", method => builder.CallOnClick(node, method));
    }

    private static void Switch(TemplateBuilder builder, Node node)
    {
        var toggle = builder.Make<Toggle>(node);
        node.Read("on", yes => toggle.On = Values.Bool(yes));
    }

    private static void Input(TemplateBuilder builder, Node node)
    {
        var field = builder.Make<InputField>(node);
        node.Read("kind", text => field.Kind = (InputKind)Values.Read(typeof(InputKind), text, static (_, _) => null)!);
        node.Read("limit", text => field.Limit = (int)LookValue.Number(text));

        // Needs the kind read above. Lines start at the top left and wrap; other kinds stand left
        // and don't.
        var isHigh = field.Kind == InputKind.Lines;
        var hint = "";
        var padding = node.Look.Padding;
        var align = isHigh ? TextAlign.TopLeft : TextAlign.Left;
        node.Read("hint", text => hint = text);
        node.Read("padding", text => padding = LookValue.Edges(text));
        // The casts go both ways, so Align and TextAlign must number their places alike.
        node.Read("align", words => align = (TextAlign)Alignment.Read(words, (Align)align));
        field.Label = builder.AddText(node, "");
        field.Hint = builder.AddText(node, hint);
        foreach (var text in new[] { field.Label, field.Hint })
        {
            text.Align = align;
            text.Padding = padding;
            text.Wrap = isHigh;
        }
        // Comes after AddText has made the hint, as it changes only the alpha of the color found
        // there.
        field.Hint.Color = field.Hint.Color.WithAlpha(HintAlpha);
    }

    private static void Scroll(TemplateBuilder builder, Node node)
    {
        var view = builder.Make<ScrollView>(node);
        var mask = builder.Make<Mask>(node);
        mask.Corner = node.Look.Corner.TopLeft;
        // The node is its own viewport and carries the mask too, so no further object is made for
        // either.
        view.Viewport = node.Object.Rect;
        // A wrong word throws before the assignment, so both directions keep the values they had.
        node.Read("along", text => (view.Horizontal, view.Vertical) = text switch
        {
            "x" => (true, false),
            "y" => (false, true),
            "both" => (true, true),
            _ => throw new FormatException($"\"{text}\" is none of x, y and both"),
        });
    }

    private static void List(TemplateBuilder builder, Node node)
    {
        // Makes the view and mask first, so a list also understands "along".
        Scroll(builder, node);
        var list = builder.Make<RecyclingList>(node);
        node.Read("gap", text => list.Gap = LookValue.Number(text));
    }
}
