/*
 * Puts the visible components on a node: AddPicture an Image, AddText a Text, and neither when the
 * element has nothing to show. Both start from the node's look and then read the attributes, so a
 * written value wins over the look. AddText also looks at the parent's word and layout group and
 * at the node's own pivot, so these must be settled before it runs.
 */
namespace Engine;

/// <summary>Adds what is seen on a node: its box or picture, and its text.</summary>
internal static class Graphics
{
    /// <summary>How dark a shade is that nothing fades in.</summary>
    private const float ShadeAlpha = 0.686f;

    /// <summary>What a button's label keeps free at its ends.</summary>
    private static readonly Edges LabelPadding = new(12, 0, 12, 0);

    public static void AddPicture(TemplateBuilder builder, Node node, string look)
    {
        // A plain box whose look paints nothing gets no image, unless one of these attributes asks
        // for it.
        var isPicture = node.Tag.Word is "image" or "shade" || node.Has("sprite") || node.Has("tint") || node.Has("filled");
        if (!isPicture && !Draws(node.Look))
            return;
        var image = builder.Make<Image>(node);
        if (node.Has("sprite"))
        {
            // A sprite takes the place of the look's painting, so only the look's top left corner
            // and first shadow are carried over to the image.
            image.Corner = node.Look.Corner.TopLeft;
            image.Shadow = node.Look.Shadows.FirstOrDefault();
        }
        else if (Draws(node.Look))
            image.Sprite = LookSprite.Of(look);
        else
            image.Corner = node.Look.Corner.TopLeft;
        // Set before the tint is read, so a written tint replaces this color, alpha included.
        if (node.Tag.Word == "shade")
            image.Color = Color.White.WithAlpha(ShadeAlpha);
        node.Read("sprite", path => image.Sprite = TemplateAssets.Sprite(path));
        node.Read("tint", text => image.Color = LookValue.Color(text));
        node.Read("filled", text => (image.Fill, image.FillAmount) = ReadFill(LookValue.Words(text)));
        node.Read("touch", yes => image.HitTarget = Values.Bool(yes));
    }

    public static void AddText(TemplateBuilder builder, Node node, Node? parent, IReadOnlyList<Look> worn)
    {
        if (node.Tag.Word != "text" && node.Tag.Text.Length == 0)
            return;
        var text = builder.Make<Text>(node);
        // Later looks go over earlier ones, and the node's own look goes on last.
        foreach (var look in worn)
            text.Wear(look);
        // Kept so that a node that names no look and has no text shadows of its own still shows
        // those from the worn looks. With a look attribute, what Wear leaves stays.
        var shadows = text.Shadows;
        text.Wear(node.Look);
        if (!node.Has("look") && node.Look.TextShadows.Count == 0)
            text.Shadows = shadows;
        text.Value = node.Tag.Text;
        text.Shrink = IsLabel(node, parent);
        // Follows IsLabel alone: the shrink attribute is read later and does not change the
        // padding.
        text.Padding = text.Shrink && node.Look.Padding == default ? LabelPadding : node.Look.Padding;
        if (node.Tag.Text is ['@', _, ..])
            builder.KeyedTexts.Add(new KeyedText(text, node.Tag.Text, node.Tag.At.File, node.Tag.At.Line));
        text.Align = node.Tag.Word == "text" ? Natural(node, parent) : TextAlign.Center;
        node.Read("wrap", yes => text.Wrap = Values.Bool(yes));
        node.Read("shrink", yes => text.Shrink = Values.Bool(yes));
        node.Read("shorten", yes => text.Shorten = Values.Bool(yes));
        node.Read("padding", edges => text.Padding = LookValue.Edges(edges));
        node.Read("align", words => text.Align = (TextAlign)Alignment.Read(words, Align.Center));
    }

    /// <summary>What stands on a button fits it in every language: its own text, or one that covers it.</summary>
    private static bool IsLabel(Node node, Node? parent) =>
        node.Tag.Word == "button" || (parent?.Tag.Word == "button" && parent.Object.Rect.Group is null && !node.Has("at"));

    /// <summary>A text stands to the side to which its row or column puts things, or at which it is anchored itself.</summary>
    private static TextAlign Natural(Node node, Node? parent)
    {
        // With "at" the node stands outside its parent's arrangement, so its own pivot decides.
        var isArranged = !node.Has("at") && parent?.Object.Rect.Group is not null;
        // Gives 0, 1 or 2 steps from TextAlign.Left. The remainder by 3 drops the row of the
        // group's Align and keeps its column; a pivot X of 0, 0.5 or 1 gives 0, 1 or 2.
        var side = isArranged ? (int)parent!.Object.Rect.Group!.Align % 3 : (int)(node.Object.Rect.Pivot.X * 2);
        return TextAlign.Left + side;
    }

    /// <summary>
    /// A look with only a corner, a padding or text values counts as painting nothing.
    /// </summary>
    private static bool Draws(Look look) => look.Fill is not null || look.Glow is not null || look.Picture.Length > 0
        || !look.Border.IsNone || !look.Edge.IsNone || look.Shadows.Count > 0 || look.InnerShadows.Count > 0;

    private static (Fill, float) ReadFill(string[] words)
    {
        if (words.Length is not (1 or 2))
            throw new FormatException($"\"{string.Join(' ', words)}\" is not a direction with a share, like \"right 0.5\"");
        // The capital makes the word match an enum name: "right 0.5" becomes Fill.Right with 0.5,
        // and "right" alone is filled wholly, with 1.
        var direction = char.ToUpperInvariant(words[0][0]) + words[0][1..];
        return ((Fill)Values.Read(typeof(Fill), direction, static (_, _) => null)!, words.Length == 2 ? LookValue.Number(words[1]) : 1);
    }
}
