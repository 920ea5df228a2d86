/*
 * Checks the small components one at a time: colour gradients, text measuring, pointer listeners,
 * lists of children, screen strips and picture shapes. A test hangs nodes made by Node under the
 * root and then looks in one of three ways: it hands a hand-made Mesh to a component's Change,
 * draws the scene and samples pixels with White, or plays input and frames and compares what was
 * heard. Positions count from the middle of a 750 by 1334 screen with y upwards, and a plain node
 * is 300 by 100, so it covers 150 to each side and 50 up and down.
 */
using System.Numerics;

namespace Game.Tests.UI;

/// <summary>The small components that pages and templates use.</summary>
public class PartTests : SampleWorld
{
    private SceneObject Node(string name, SceneObject? parent = null)
    {
        // Without a parent the node goes under the root. Nodes added later lie above earlier ones,
        // which the click tests depend on.
        var node = new SceneObject(name, parent ?? Root);
        node.Rect.SizeDelta = new Vector2(300, 100);
        return node;
    }

    /// <summary>Whether the screen is white at places from its middle.</summary>
    private static bool[] White(params (int X, int Y)[] places)
    {
        using var picture = new SkiaSharp.SKBitmap(750, 1334);
        using var canvas = new SkiaSharp.SKCanvas(picture);
        new Renderer().Draw(canvas, 750, 1334);
        // Places have y upwards and pixels have it downwards, hence the minus: (0, 60) is read at
        // pixel (375, 607). Just the red channel is compared, which is enough for the white shapes
        // used here.
        return Array.ConvertAll(places, place => picture.GetPixel(375 + place.X, 667 - place.Y).Red > 200);
    }

    [Fact]
    public void A_gradient_colours_letters_by_their_height_in_the_whole_text()
    {
        var text = Node("title").Add<Text>();
        text.Color = new Color(0, 1, 0);
        var gradient = text.Object.Add<GradientPro>();
        Assert.Same(text, gradient.mTargetText);
        var mesh = new Mesh();
        // The mesh is still empty, as for a text without letters, and must pass without an error.
        gradient.Change(mesh);
        gradient.SetColor(new Color32(200, 100, 0), true);
        gradient.SetColor(new Color32(0, 100, 255, 55), false);

        foreach (var y in new[] { 10, 30, 20, 10 })
            mesh.Vertices.Add(new Vertex(new Vector2(0, y), new Color32(1, 2, 3), default));
        gradient.Change(mesh);
        // Heights run from 10 to 30, so 10 takes the lower colour, 30 the upper and 20 the half:
        // (200+0)/2 = 100, (100+100)/2 = 100, (0+255)/2 = 127 cut down, and (255+55)/2 = 155 for
        // alpha. The vertices' own (1, 2, 3) and the green of the text play no part.
        Assert.Equal([new(0, 100, 255, 55), new(200, 100, 0), new(100, 100, 127, 155), new(0, 100, 255, 55)],
            mesh.Vertices.Select(static vertex => vertex.Color));

        // Leaves the two vertices at height 10, so the text has no height to spread the colours
        // over. The upper colour is then used for both, rather than a division by zero.
        mesh.Vertices.RemoveRange(1, 2);
        gradient.Change(mesh);
        Assert.All(mesh.Vertices, static vertex => Assert.Equal(new Color32(200, 100, 0), vertex.Color));
    }

    [Fact]
    public void A_gradient_shows_only_while_it_is_switched_on()
    {
        var text = Node("title").Add<Text>();
        text.Value = "I";
        text.FontSize = 200;
        text.Align = TextAlign.Center;
        text.Color = Color.White;
        var gradient = text.Object.Add<GradientPro>();
        foreach (var isOn in new[] { true, false, true })
        {
            gradient.Enabled = isOn;
            // The two places lie near the top and the bottom of one large "I". With the gradient
            // on, the lower one is no longer white; switched off, the plain white text must come
            // back, so each switch has to rebuild the mesh.
            Assert.Equal([true, !isOn], White((0, 60), (0, -60)));
        }
    }

    [Theory]
    [InlineData(0, 255, 0, 255, 0)]
    [InlineData(90, 255, 255, 0, 0)]
    public void A_badge_is_tinted_from_one_colour_to_another(float angle, params int[] reds)
    {
        var mesh = new Mesh();
        foreach (var corner in new Vector2[] { new(0, 0), new(0, 1), new(1, 0), new(1, 1) })
            mesh.Vertices.Add(new Vertex(corner, new Color32(255, 255, 255), default));
        // The reds belong to the corners in the order above. At 0 degrees the first colour lies at
        // the top, so those with y = 1 have 255; at 90 degrees it lies on the left, so those with
        // x = 0 have it.
        new UIGradient { m_color1 = new Color(1, 0, 0), m_color2 = new Color(0, 0, 1), m_angle = angle }.Change(mesh);
        Assert.Equal(reds, mesh.Vertices.Select(static vertex => (int)vertex.Color.R));
    }

    [Fact]
    public void Names_are_cut_to_a_width()
    {
        var text = Node("name").Add<Text>();
        text.FontSize = 20;
        float Width(string part) => UIHelper.CalculateLengthOfText(text, part);

        const string name = "Wilhelmina";
        // A text that just fits stays whole. One unit less and it is cut, with the dots counted in
        // the width, so more letters must go than the missing unit alone would ask for.
        Assert.Equal(name, UIHelper.ControlTextLength(text, name, Width(name), "..."));
        var cut = UIHelper.ControlTextLength(text, name, Width(name) - 1, "...");
        Assert.Matches("^Wilh[a-z]*\\.\\.\\.$", cut);
        Assert.True(Width(cut) <= Width(name) - 1);
        Assert.Equal("Wil", UIHelper.ControlTextLength(text, name, Width("Wil") + 1, null));
        Assert.Equal("", UIHelper.StripLength(text, name, 0));
        // The smiley takes two chars in a string. The width allows not quite all of it, and the
        // cut must drop both halves; leaving one would give a broken character.
        Assert.Equal("a", UIHelper.StripLength(text, "a😀b", Width("a😀") - 2));
    }

    [Fact]
    public void Texts_are_measured_in_a_box_and_on_one_line_and_underlined()
    {
        const string words = "one two three four five six";
        // The box is 120 wide, yet the width given back is that of the unbroken line; only the
        // height tells of the wrapping, here about three to five lines.
        var boxed = Qel.Brenlo.GlobalTextHelper.GetContentPerfectSize(words, null, 30, 120, 0, FontStyle.Normal);
        var line = Qel.Brenlo.GlobalTextHelper.GetContentPerfectSize(words, null, 30, FontStyle.Normal);
        Assert.Equal(line.Width, boxed.Width);
        Assert.InRange(boxed.Height / line.Height, 2.9f, 5);

        var link = Node("link");
        var text = Node("Text", link).Add<Text>();
        text.Value = words;
        text.FontSize = 30;
        // Goes on the parent and finds the text below it; the line it makes hangs under the text
        // as "Textline". The widths need to agree to within 10, since a row of line characters
        // can't match every length exactly.
        link.Add<UICreatTextLine>();
        Frame();
        Assert.Equal(line.Width, text.Object.Find("Textline")!.Get<Text>()!.PreferredWidth, 10f);
    }

    [Fact]
    public void An_effect_shrinks_on_a_narrow_screen_and_takes_itself_away()
    {
        // At the same width the screen is taller by 1/0.8, so the effect must shrink to 0.8 to
        // keep its place on it.
        Screen.Size = new Vector2(750, 1334 / 0.8f);
        var effect = Node("effect");
        var sparks = Node("sparks", effect).Add<Emitter>();
        effect.Add<UIParticleScale>();
        effect.Add<AutoDestroy>();
        // The effect still lives after 0.4 seconds and is gone at 0.6; the scale is read in
        // between, while the node is there.
        Pass(0.4f);
        Assert.Equal(0.8f, sparks.Rect.Scale.X, 0.001f);
        Assert.True(effect.Alive());
        Pass(0.2f);
        Assert.False(effect.Alive());
    }

    [Fact]
    public void The_way_to_a_node_begins_at_the_root()
    {
        var (page, other) = (Node("page"), Node("other"));
        var label = Node("label", Node("row", page));
        // The path includes both ends, so a node that is its own root gives just its name. A root
        // that isn't above the node, or no node at all, gives an empty string instead of a partial
        // path.
        Assert.Equal(["page/row/label", "label", "", ""], new[] { (label, page), (label, label), (label, other), (null, page) }
            .Select(static way => UIHelper.GetPathToRoot(way.Item1, way.Item2!, "/")));
    }

    [Fact]
    public void A_listener_takes_what_is_asked_for_and_leaves_the_rest()
    {
        var heard = new List<string>();
        var card = Node("card");
        var wheel = Node("wheel", card);
        // The wheel lies on the card and is hit first, but it asks for drags alone. The click must
        // therefore pass up to the card, while the drag stops at the wheel.
        EventTriggerListener.Get(card).onClick = (node, _) => heard.Add($"{node.Name} click");
        EventTriggerListener.Get(wheel).onDrag = (node, e) => heard.Add($"{node.Name} drag {e.Delta.X}");
        Assert.Same(EventTriggerListener.Get(card), EventTriggerListener.Get(card));

        Input.Press(Middle);
        Pass(0.1f);
        Input.Release();
        Frame();
        Input.Press(Middle);
        Frame();
        Input.Move(Middle + new Vector2(40, 0));
        Frame();

        // Of the 40 units the pointer moves, the handler is told 30 in this frame.
        Assert.Equal(["card click", "wheel drag 30"], heard);
    }

    [Fact]
    public void A_pressed_node_is_selected_until_the_next_press()
    {
        var heard = new List<string>();
        var updates = 0;
        var listener = EventTriggerListener.Get(Node("card"));
        listener.onSelect = (node, _) => heard.Add(node.Name);
        listener.onUpdateSelect = (_, _) => updates++;
        listener.onMove = (_, direction) => heard.Add($"{direction.X} {direction.Y}");
        void Press(Vector2 at)
        {
            // Both keys fall into the same frame as the press, one before and one after it. They
            // go to what is selected once the press is done, so the order in which they were
            // struck decides nothing.
            Input.Strike(Key.Left);
            Input.Press(at);
            Input.Strike(Key.Up);
            Frame();
            Input.Release();
            Frame();
        }

        Press(Middle + new Vector2(0, 300));
        Press(Middle);
        Press(Middle);
        Press(Middle + new Vector2(0, 300));
        // The first press misses the card, as 300 up is outside its 50. The second selects it and
        // both keys arrive; the third brings the keys without a second "card"; the last deselects
        // it, and its keys reach nobody.
        Assert.Equal(["card", "-1 0", "0 1", "-1 0", "0 1"], heard);
        // Two presses leave the card selected and each lasts two frames, which makes 4.
        Assert.Equal(4, updates);
    }

    [Fact]
    public void A_container_gets_as_many_children_as_are_wanted()
    {
        var parent = Node("balls");
        var made = new List<string>();
        bool[] Match(int count)
        {
            UIDynamicListHelper.GetMatchUIItems(parent, count, "samples/Number", item => made.Add(item.Name));
            return [.. parent.Children.Select(static child => child.Active)];
        }

        // Three are made at first; for one, the spare two are switched off and kept. The callback
        // runs for newly made items alone, which is why made has "Number" three times and not
        // four.
        Assert.Equal([true, true, true], Match(3));
        Assert.Equal([true, false, false], Match(1));
        UIDynamicListHelper.GetMatchUIItems(parent, 5, index => index == 0
            ? "samples/Symbol"
            : "samples/none", (index, item) => made.Add($"{index} {item.Name}"));
        // With a path for each index, a missing template is logged and skipped. Of five wanted
        // just the Symbol is made, as a fourth child beside the Numbers, whose states stay as they
        // were.
        Assert.Equal("GetMatchUIItems Fail,Prefab Not Exit samples/none", Errors[^1]);
        Assert.Equal([true, false, false, true], parent.Children.Select(static child => child.Active));
        Assert.Equal(["Number", "Number", "Number", "0 Symbol"], made);
        Assert.DoesNotContain(true, Match(0));
    }

    [Fact]
    public void A_click_goes_through_to_the_next_thing_below()
    {
        var clicks = new List<string>();
        foreach (var name in new[] { "bottom", "button" })
            Node(name).Add<Button>().Clicked += () => clicks.Add(name);
        foreach (var name in new[] { "lower pass", "upper pass" })
        {
            var pass = Node(name);
            pass.Add<Image>();
            pass.Add<UIEventPass>();
        }
        void Tap()
        {
            Input.Press(Middle);
            Frame();
            Input.Release();
            Frame();
        }

        // The lower one hands on what it was handed, and nothing comes back.
        Tap();
        Assert.Equal(["button"], clicks);
        // This handler runs after the one that notes the click and throws each time. Two more taps
        // must still arrive, so a fault below may not leave a pass stuck.
        Scene.Find("button")!.Get<Button>()!.Clicked += static () => throw new InvalidOperationException();
        Tap();
        Tap();
        Assert.Equal(3, clicks.Count);
    }

    [Fact]
    public void The_pages_keep_clear_of_a_strip_at_the_top()
    {
        var screen = new SceneObject("screen").Add<Qel.Brenlo.CheckSwitchScreen>();
        // A report without a separator, with something that isn't a number, with zero or with
        // nothing in it leaves the view as it was.
        foreach (var report in new[] { "88", "0|x", "0|0", "" })
            screen.ScreenAdaptation(report);
        Assert.Equal(new Area(0, 0, 1, 1), Camera.Main!.Viewport);
        screen.ScreenAdaptation("0|88");
        Assert.Equal(1334 - 88, Root.Rect.Size.Y, 0.01f);
        var tall = Node("tall");
        tall.Rect.SizeDelta = new Vector2(100, 2000);
        tall.Add<Image>();
        // The strip of 88 puts the upper edge at 667 - 88 = 579 from the middle. The tall picture
        // reaches beyond it, so 570 is white and 590 is cut off.
        Assert.Equal([true, false], White((0, 570), (0, 590)));
        // The height of the strip is kept when the screen changes, and the root is worked out anew
        // from it.
        Screen.Size = new Vector2(750, 1000);
        Assert.Equal(1000 - 88, Root.Rect.Size.Y, 0.01f);
    }

    [Theory]
    [InlineData(ImageRectLayoutFill.ImageRectFillType.KeepAspect_LimitToParentRect, 40, 20)]
    [InlineData(ImageRectLayoutFill.ImageRectFillType.KeepAspect_LimitToParentFull, 200, 100)]
    [InlineData(ImageRectLayoutFill.ImageRectFillType.KeepAspect_LimitToParentScale, 300, 150)]
    public void A_picture_takes_its_size_from_its_parent(ImageRectLayoutFill.ImageRectFillType type, float width, float height)
    {
        var parent = Node("parent");
        parent.Rect.SizeDelta = type == ImageRectLayoutFill.ImageRectFillType.KeepAspect_LimitToParentFull
            ? new Vector2(150, 100)
            : new Vector2(300, 200);
        var picture = Node("picture", parent).Add<Image>();
        picture.Object.Add<ImageRectLayoutFill>();
        // There is no sprite yet and so no shape to keep; the node's own size must stay.
        Assert.Equal(new Vector2(300, 100), picture.Rect.Size);
        using var pixels = new SkiaSharp.SKBitmap(40, 20);
        picture.Sprite = new Sprite(Texture.Decode(pixels.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100).ToArray())!,
            new Area(0, 0, 40, 20), default);
        var fill = picture.Object.Get<ImageRectLayoutFill>()!;
        fill.FillType = type;
        fill.AutoFill();
        // The picture is 40 by 20, twice as wide as high. The first kind leaves it, since it fits
        // into 300 by 200; the second covers 150 by 100 and so grows to 200 by 100; the third
        // fills the width of 300 and gets half of it as height.
        Assert.Equal(new Vector2(width, height), picture.Rect.Size);
    }

    [Fact]
    public void Letters_shade_over_three_colours_cards_have_two_round_corners_and_frames_leave_the_window_free()
    {
        var letter = new Mesh();
        foreach (var corner in new Vector2[] { new(0, 2), new(2, 2), new(2, 0), new(2, 0), new(0, 0), new(0, 2) })
        {
            letter.Triangles.Add(letter.Vertices.Count);
            letter.Vertices.Add(new Vertex(corner, new Color32(255, 255, 255), default));
        }
        var gradient = new Gradient3Pro { MultiplyTextColor = true };
        gradient.Change(letter);
        // The two triangles have 6 indices. Three colours need vertices at half height, so the
        // letter is split at y = 1 into two halves of two triangles each, which makes 12.
        Assert.Equal(12, letter.Triangles.Count);
        Assert.All(letter.Vertices, static vertex => Assert.Equal(
            vertex.Position.Y switch { 2 => new Color32(254, 0, 0, 254), 1 => new(0, 0, 254, 254), _ => new(0, 254, 0, 254) },
                vertex.Color));

        var card = Node("card");
        card.Rect.Position = new Vector2(0, 300);
        card.Add<SimpleRoundedImage_OnlyTop>().Radius = 30;
        Node("card").Add<SimpleRoundedImage_OnlyBottom>().Radius = 30;
        // This card reaches from 250 to 350. Its upper corner place (-147, 346) is 27 and 26 away
        // from the arc's centre (-120, 320), about 37 and so outside the radius of 30; the lower
        // ones are square and stay white.
        Assert.Equal([false, false, true, true, true], White((-147, 346), (147, 346), (-147, 253), (147, 253), (0, 300)));
        Assert.Equal([true, true, false, false, true], White((-147, 46), (147, 46), (-147, -47), (147, -47), (0, 0)));

        var window = Node("window");
        window.Add<Mask>();
        window.Rect.Position = new Vector2(0, -300);
        var frame = Node("frame", window);
        frame.Rect.SizeDelta = new Vector2(340, 140);
        frame.Add<MaskImage>();
        // The window covers 150 to the side and the frame 170, so 160 is in the frame alone;
        // likewise 360 down lies between the window's 350 and the frame's 370. The mask image
        // draws just this border and leaves the middle empty.
        Assert.Equal([false, true, true], White((0, -300), (160, -300), (0, -360)));
    }
}
