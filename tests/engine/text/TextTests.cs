/*
 * Checks text from line breaking and tags through measuring, shrinking and shortening to drawn
 * pixels, mesh effects and clicks on links. Make builds a text on an object of a given size; Lines
 * reads back the broken lines, and Picture draws into a bitmap whose pixels can be examined. Most
 * tests look at Placed, the laid-out result, which must stay the same instance until the letters
 * change. Line tests use font size 20, at which a Chinese character is 20 units wide.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class TextTests : World
{
    private static T Make<T>(string value, float width = 300, float height = 100) where T : Text, new()
    {
        var node = new SceneObject("text");
        node.Rect.SizeDelta = new Vector2(width, height);
        var text = node.Add<T>();
        text.Value = value;
        return text;
    }

    private static Text Make(string value, float width = 300, float height = 100) => Make<Text>(value, width, height);

    /// <summary>The lines that the text is broken into, at a width of so many Chinese characters.</summary>
    private static string[] Lines(string value, float characters, TextAlign align = TextAlign.Center)
    {
        var text = Make(value, characters * 20);
        text.Align = align;
        text.FontSize = 20;
        text.Wrap = true;
        // Each line is a range within the plain text, from which the tags have been removed.
        return [.. text.Placed.Lines.Lines.Select(line => text.Placed.Lines.Text.Plain[line.Start..line.End])];
    }

    /// <summary>
    /// Draws the text into a bitmap of its own size; the caller disposes of it.
    /// </summary>
    private static SKBitmap Picture(Text text)
    {
        var size = text.Rect.Size;
        var picture = new SKBitmap((int)size.X, (int)size.Y);
        using var canvas = new SKCanvas(picture);
        // The text draws around its centre with y upwards, while a bitmap starts at the top left
        // with y downwards, hence the shift and the flip.
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(1, -1);
        text.Draw(canvas);
        return picture;
    }

    /// <summary>
    /// Widths count Chinese characters, so 4.5 means 90 units. At width 4, "你好世界，再见" may not begin
    /// a line with the comma, so 界 moves down with it. A Latin word stays whole if it fits, while
    /// eight W at width 3 are split between letters. Nine characters at width 8 become 5 and 4
    /// instead of 8 and 1.
    /// </summary>
    [Theory]
    [InlineData("one two  three", 4.5f, "one two", "three")]
    [InlineData("one\u00A0two three", 4.5f, "one\u00A0two", "three")]
    [InlineData("one\n\ntwo", 9, "one", "", "two")]
    [InlineData("你好，世界。再见", 4, "你好，世", "界。再见")]
    [InlineData("你好世界，再见", 4, "你好世", "界，再见")]
    [InlineData("看《书》吧", 2, "看", "《书", "》吧")]
    [InlineData("奖励Harbour金", 4, "奖励", "Harbour", "金")]
    [InlineData("well-known 2-1", 3.5f, "well-", "known", "2-1")]
    [InlineData("WWWWWWWW", 3, "WWW", "WWW", "WW")]
    [InlineData("请检查你的网络再试\n好", 8, "请检查你的", "网络再试", "好")]
    [InlineData("一期结束，新一期即将开始", 9, "一期结束，", "新一期即将开始")]
    [InlineData("Well done. Try it again", 8, "Well done.", "Try it again")]
    public void Lines_end_where_readers_expect_it(string value, float characters, params string[] lines) =>
        Assert.Equal(lines, Lines(value, characters));

    /// <summary>
    /// Thirteen characters at width 12 would leave one alone. Three go down to the last line,
    /// though a left-aligned text is not evened out as the centred ones above are.
    /// </summary>
    [Fact]
    public void No_word_is_left_alone_on_the_last_line() =>
        Assert.Equal(["有疑问或遇到问题请告", "诉我们"], Lines("有疑问或遇到问题请告诉我们", 12, TextAlign.Left));

    /// <summary>
    /// Cutting the emoji at index 1 leaves half of a surrogate pair, which is not valid Unicode by
    /// itself.
    /// </summary>
    [Fact]
    public void A_text_that_was_cut_inside_a_sign_still_wraps() => Assert.Equal(["😀"[1..] + "a", "b"], Lines("😀"[1..] + "a\nb", 9));

    /// <summary>
    /// A pair of known tags disappears if it is properly closed and nested. Unclosed or crossing
    /// pairs, a size that is no number and unknown tags such as &lt;b&gt; stay in the text.
    /// </summary>
    [Theory]
    [InlineData("a <color=#ff0000>b <size=40>c</size></color>", "a b c")]
    [InlineData("a <b>b</b> < c > d", "a <b>b</b> < c > d")]
    [InlineData("<color=>a</color>", "a")]
    [InlineData("<color=#ff0000>a", "<color=#ff0000>a")]
    [InlineData("<color=#ff0000>a<size=4>b</color></size>", "<color=#ff0000>a<size=4>b</color></size>")]
    [InlineData("<size=big>a</size>", "<size=big>a</size>")]
    [InlineData("a</color><color", "a</color><color")]
    public void Broken_and_unknown_tags_are_shown_as_they_stand(string value, string shown) =>
        Assert.Equal(shown, Make(value).Placed.Lines.Text.Plain);

    [Fact]
    public void Sizes_follow_from_letters_tags_and_width()
    {
        var text = Make("24,600 金币", 90);
        text.FontSize = 20;
        var width = text.PreferredWidth;
        // The preferred width is the plain sum of the letters' advances, and tags add nothing to
        // it.
        Assert.Equal(width, text.Value.Sum(c => Font.Of(400).Advance(c, 20)), 0.01f);
        Assert.Equal(width, Font.Of(400).Measure("<color=#ffffff>24,600</color> 金币", 20), 0.01f);
        Assert.True(Font.Of(400).Measure(text.Value, 20, FontStyle.Bold) > width + 2);
        Assert.True(Font.Of(400).Measure(" ", 20) > 0);

        var line = text.PreferredHeight;
        text.Wrap = true;
        // Wrapping leaves the preferred width as it was, but at 90 units the text takes two lines,
        // so the preferred height doubles.
        Assert.Equal(width, text.PreferredWidth);
        Assert.Equal(2 * line, text.PreferredHeight, 0.01f);
        text.Rect.SizeDelta = new Vector2(90, line * 1.5f);
        Assert.Equal(8, text.VisibleCharacters);
        // FitContent must override the height of one and a half lines set above.
        text.Object.Add<FitContent>().Height = true;
        Assert.Equal(2 * line, text.Rect.Size.Y, 0.01f);
    }

    [Fact]
    public void A_look_and_a_font_of_the_app_set_the_type()
    {
        var text = Make("24,600");
        var regular = text.PreferredWidth;
        text.Font = (Font)Assets.Load("Fonts/Oswald-BOLD_0")!;
        Assert.True(text.PreferredWidth > regular + 2);
        // The asset name leads to the same widths as the bold style of Font.Of(400), at the size
        // of 26 that a text has when none is set.
        Assert.Equal(text.PreferredWidth, Font.Of(400).Measure("24,600", 26, FontStyle.Bold));

        text.Look = "logo";
        Assert.Equal((84, 800), (text.FontSize, text.Font!.Weight));
        Assert.NotNull(text.Fill);
        text.Look = "note soft";
        // The fill that "logo" brought must not linger after a change to looks without one.
        Assert.Null(text.Fill);
        text.Padding = new Edges(10, 5, 10, 5);
        // PreferredWidth leaves out the padding; the wished width adds 10 on the left and 10 on
        // the right.
        Assert.Equal(text.PreferredWidth + 20, ((IWishSize)text).WishWidth);

        // Set after the look, so the copy must keep 30 and not fall back to the size that the look
        // gives.
        text.FontSize = 30;
        var copy = text.Object.Clone().Get<Text>()!;
        Assert.Equal((30, 800, text.Color), (copy.FontSize, copy.Font!.Weight, copy.Color));
    }

    [Fact]
    public void A_character_that_no_font_has_leaves_a_mark()
    {
        // A character beyond 16 bits, so it takes two chars in the string. The test asks for some
        // ink and not for a certain shape.
        using var picture = Picture(Make("\U00012000"));
        Assert.Contains(picture.Pixels, static pixel => pixel.Alpha > 0);
    }

    [Fact]
    public void A_text_is_shaped_again_only_when_its_letters_change()
    {
        var text = Make("24,600");
        var shaped = text.Placed.Lines;
        text.Color = new Color(1, 0, 0);
        text.Align = TextAlign.BottomRight;
        // Setting an equal string counts as no change, just like colour, alignment and position.
        text.Value = "24,600";
        text.Rect.Position = Vector2.One;
        Assert.Same(shaped, text.Placed.Lines);
        text.Value = "24,601";
        Assert.NotSame(shaped, text.Placed.Lines);
    }

    /// <summary>
    /// The box holds six characters. Seven fit at a scale of 6/7, about 0.86; fourteen would need
    /// about 0.43, below the bound of 0.75, so the name is cut and ends in an ellipsis.
    /// </summary>
    [Theory]
    [InlineData("Mira")]
    [InlineData("七个字的名字吗")]
    [InlineData("有十四个字的名字真的是太长了", "有十四个字的…")]
    public void A_name_becomes_a_little_smaller_and_then_ends_early(string name, string? shown = null)
    {
        var text = Make(name, 6 * 20);
        text.FontSize = 20;
        text.Shorten = true;
        Assert.Equal(shown ?? name, text.Placed.Lines.Text.Plain);
        Assert.True(text.Placed is { Fits: true, Scale: > 0.75f });
    }

    [Fact]
    public void Capitals_stand_in_the_middle_and_shrink_to_fit()
    {
        var text = Make("HEH", 400, 200);
        text.FontSize = 100;
        var (left, top, right, bottom) = Ink(text);
        // The bitmap has rows 0 to 199, so this compares the empty rows above the ink with those
        // below it.
        Assert.InRange(top - (199 - bottom), -1, 1);
        Assert.InRange(left - (399 - right), -3, 3);

        text.Shrink = true;
        // Size 100 is far too wide for 60 units, so Shrink has to act; the lower bound of 50
        // catches shrinking too much.
        text.Rect.SizeDelta = new Vector2(60, 200);
        (left, top, right, bottom) = Ink(text);
        Assert.InRange(right - left, 50, 60);
        Assert.InRange(top - (199 - bottom), -1, 1);

        static (int, int, int, int) Ink(Text text)
        {
            using var picture = Picture(text);
            // Pixel i lies at column i % width and row i / width. The alpha bound leaves out the
            // faint edges of smoothing.
            var inked = Enumerable.Range(0, picture.Width * picture.Height)
                .Select(i => (X: i % picture.Width, Y: i / picture.Width)).Where(at => picture.GetPixel(at.X, at.Y).Alpha > 127).ToList();
            return (inked.Min(at => at.X), inked.Min(at => at.Y), inked.Max(at => at.X), inked.Max(at => at.Y));
        }
    }

    [Fact]
    public void A_mesh_effect_sees_six_vertices_a_letter_and_colours_them()
    {
        var text = Make("I g", 100, 60);
        text.FontSize = 40;
        var effect = text.Object.Add<TopRedBottomBlue>();
        using var picture = Picture(text);
        // The space yields no vertices, so two letters give 2 * 6 = 12.
        Assert.Equal(12, effect.Seen.Count);
        var first = effect.Seen[..6];
        Assert.True(first[0].X < first[1].X && first[0].Y == first[1].Y && first[0].Y > first[4].Y);
        // The two triangles of a letter share a diagonal: vertices 0 and 5 are the same corner,
        // and so are 2 and 3.
        Assert.Equal([first[0], first[2]], [first[5], first[3]]);

        // Collected row by row from the top, so the first pixel belongs to the red end and the
        // last to the blue one. Smoothed edges are left out because their colours are blended.
        var solid = Enumerable.Range(0, 60).SelectMany(y => Enumerable.Range(0, 100).Select(x => (Y: y, Color: picture.GetPixel(x, y))))
            .Where(static at => at.Color.Alpha == 255).ToList();
        Assert.True(solid[0].Color.Red > 220 && solid[^1].Color.Blue > 220);
        // A blend of red and blue has no green, so any green would mean that the text's own colour
        // came through.
        Assert.DoesNotContain(solid, static at => at.Color.Green > 0);
    }

    [Fact]
    public void A_click_on_a_link_names_it_and_one_beside_it_goes_on()
    {
        var canvas = new SceneObject("canvas");
        canvas.Add<Camera>();
        canvas.Add<Canvas>();
        // The last bracket has no number before "#", so it stays plain text and is no link.
        var text = Make<LinkText>("Read [-2#the terms] or [-1#privacy] [-x#y]", 500);
        text.FontSize = 20;
        text.Object.SetParent(canvas);
        var clicked = new List<string>();
        text.LinkClicked += (name, number) => clicked.Add($"{name} {number}");
        // The button lies on the parent, so it gets the clicks that the text does not take for a
        // link.
        canvas.Add<Button>().Clicked += () => clicked.Add("below");

        var placed = text.Placed;
        foreach (var word in new[] { "terms", "privacy", "Read", "x#y" })
        {
            // Searched in the plain text, where the link marks are gone and the positions match
            // the placed letters.
            var at = placed.Lines.Text.Plain.IndexOf(word, StringComparison.Ordinal);
            var area = placed.Areas(at, at + word.Length).Single();
            // The middle of the word goes from the layout through the text's own space and the
            // world to the screen, where input is given.
            Input.Press(Camera.Main!.ToScreen(text.Rect.ToWorld(placed.ToOwn(area.MidX, area.MidY))));
            Input.Release();
            Frames(2);
        }
        Assert.Equal(["the terms 2", "privacy 1", "below", "below"], clicked);
    }

    private sealed class TopRedBottomBlue : MeshEffect
    {
        public List<Vector2> Seen { get; } = [];

        public override void Change(Mesh mesh)
        {
            Seen.Clear();
            Seen.AddRange(mesh.Vertices.Select(static vertex => vertex.Position));
            // The bounds span the whole mesh, so letters of different heights share one gradient.
            // They must differ, since the height is divided by their distance.
            var (low, high) = (Seen.Min(static at => at.Y), Seen.Max(static at => at.Y));
            for (var i = 0; i < mesh.Vertices.Count; i++)
            {
                var height = (Seen[i].Y - low) / (high - low);
                mesh.Vertices[i] = mesh.Vertices[i] with { Color = Color.Lerp(new(0, 0, 1), new(1, 0, 0), height) };
            }
        }
    }
}
