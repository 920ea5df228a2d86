/*
 * Checks how assets are found, kept, drawn and decoded. The test class is itself an asset source:
 * Put stores a file in memory, and Assets calls Open to get it, next to the real asset folder.
 * Errors come from World's log, where a broken file must leave one line and a missing one none.
 * Assets and Host are static, so what a test loads or sets there has to be undone.
 */
using System.Text;
using SkiaSharp;

namespace Engine.Tests;

public sealed class AssetTests : World, IAssetSource
{
    /// <summary>
    /// A red drawing of 40 by 20 with a border of 6, the numbers that the tests below expect back.
    /// </summary>
    private const string Dot =
        "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 40 20' border='6'><rect width='40' height='20' fill='#f00'/></svg>";

    private readonly Dictionary<string, AssetFile> files = [];
    /// <summary>
    /// Counts only the calls to Open that found a file, which tells a real load from a kept asset.
    /// </summary>
    private int opened;

    /// <summary>
    /// Goes in at the head of a static list, so Dispose has to take it out again.
    /// </summary>
    public AssetTests() => Assets.Sources.Insert(0, this);

    [Fact]
    public void A_path_gives_the_same_thing_until_nothing_holds_it()
    {
        Put("Config/list", ".txt", "one");

        var first = Assets.Load("Config/list");
        Assert.Same(first, Assets.Load("Config/list"));
        // The asset is still held by a variable here, so unloading must spare it. One opening for
        // three loads confirms that.
        Assets.UnloadUnused();
        Assert.Same(first, Assets.Load("Config/list"));
        Assert.Equal(1, opened);
        Assert.Equal("one", Assert.IsType<TextAsset>(first).Text);

        // A destroyed asset must not be handed out again, so the next load makes a new one.
        first!.DestroyNow();
        Assert.NotSame(first, Assets.Load("Config/list"));
    }

    [Fact]
    public void Nothing_at_a_path_is_none_without_a_word()
    {
        Assert.Null(Assets.Load("Config/nobody"));
        Assert.Null(Assets.Load("styles/Close")); // exact case
        Assert.Null(Assets.Load("styles/../../README")); // only within the folder
        Assert.Null(Assets.Load(Path.Combine(AssetFolder.Root, "styles/close")));
        Assert.Empty(Errors);
    }

    [Fact]
    public void What_stands_within_itself_is_one_line_with_its_path()
    {
        // The sprite names itself as its picture. Loading has to come to an end and report that
        // once.
        Put("UISprites/mirror", ".sprite", "<sprite picture='UISprites/mirror'/>");

        Assets.Load("UISprites/mirror");
        Assert.StartsWith("UISprites/mirror.sprite", Assert.Single(Errors));
    }

    /// <summary>
    /// Assets are asked for without an extension, so a.png beside a.svg would make the path
    /// ambiguous.
    /// </summary>
    [Fact]
    public void No_two_files_answer_to_one_path() => Assert.DoesNotContain(
        Directory.EnumerateFiles(AssetFolder.Root, "*", SearchOption.AllDirectories)
            .GroupBy(static file => Path.ChangeExtension(file, null)), static files => files.Count() > 1);

    [Fact]
    public void What_loads_later_is_there_in_the_next_frame()
    {
        Put("Config/list", ".txt", "one");
        var request = Assets.LoadLater("Config/list");

        Assert.False(request.IsDone);
        Assert.Null(request.Asset);
        // The request is completed by a frame, not by the call, so callers have to wait at least
        // one.
        Frames();
        Assert.True(request.IsDone);
        Assert.NotNull(request.Asset);
    }

    [Fact]
    public void A_sprite_is_a_template_that_holds_it_and_can_be_cloned()
    {
        Put("UISprites/dot", ".svg", Dot);
        Put("UISprites/btn", ".sprite", "<sprite look='violet round'/>");

        var template = Assert.IsType<SceneObject>(Assets.Load("UISprites/dot"));
        var clone = template.Clone();

        // The name is the last part of the path; size and border come from the SVG's viewBox and
        // border.
        Assert.Equal(("dot", new(40, 20), new Edges(6)),
            (clone.Name, clone.Get<SpriteHolder>()!.Sprite!.Size, clone.Get<SpriteHolder>()!.Sprite!.Border));
        Assert.Equal(new(76, 76), Assets.LoadSprite("UISprites/btn")!.Size);
    }

    [Fact]
    public void A_drawing_is_shown_from_its_file_once_it_has_been_drawn()
    {
        Host.DrawingFolder = Directory.CreateTempSubdirectory().FullName;
        Put("UISprites/dot", ".svg", Dot);
        // Destroys the kept asset first; otherwise the second load would return it and never look
        // at the drawing's file. The pixel is the middle one.
        SKColor Show()
        {
            Assets.Load("UISprites/dot")!.DestroyNow();
            return SKBitmap.FromImage(Assets.LoadSprite("UISprites/dot")!.Picture(40, 20)!).GetPixel(20, 10);
        }
        Assert.Equal(SKColors.Red, Show());

        // Drawing has left exactly one file. It is repainted blue so that the colour tells the
        // source: blue comes from the file, red from a new drawing.
        var file = Assert.Single(Directory.GetFiles(Host.DrawingFolder));
        using (var blue = new SKBitmap(40, 20))
        {
            blue.Erase(SKColors.Blue);
            File.WriteAllBytes(file, blue.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        }
        Assert.Equal(SKColors.Blue, Show());

        File.WriteAllText(file, "damaged");
        // A file that cannot be read is passed over, and the SVG is drawn again.
        Assert.Equal(SKColors.Red, Show());

        Directory.Delete(Host.DrawingFolder, true);
        Host.DrawingFolder = "";
    }

    /// <summary>
    /// Broken markup, an enormous size, a wrong root element, undecodable bytes, an unknown look
    /// and a picture that does not exist.
    /// </summary>
    [Theory]
    [InlineData(".svg", "<svg viewBox='0 0 40 20'><rect")]
    [InlineData(".svg", "<svg width='1e30' height='2'/>")]
    [InlineData(".svg", "<html/>")]
    [InlineData(".png", "no picture")]
    [InlineData(".sprite", "<sprite look='goldd'/>")]
    [InlineData(".sprite", "<sprite picture='nobody'/>")]
    public void A_broken_sprite_is_a_placeholder_and_one_line_with_its_path(string extension, string text)
    {
        Put("UISprites/broken", extension, text);

        var sprite = Assets.LoadSprite("UISprites/broken");

        Assert.NotNull(sprite);
        var picture = sprite.Picture(50, 50)!;
        // The placeholder has to be visible, so its middle must not be fully transparent.
        Assert.NotEqual(0, SKBitmap.FromImage(picture).GetPixel(picture.Width / 2, picture.Height / 2).Alpha);
        Assert.StartsWith("UISprites/broken" + extension, Assert.Single(Errors));
    }

    [Fact]
    public void Pictures_are_read_whole_or_not_at_all()
    {
        using var surface = SKSurface.Create(new SKImageInfo(300, 200));
        surface.Canvas.Clear(SKColors.Red);
        using var image = surface.Snapshot();
        foreach (var format in new[] { SKEncodedImageFormat.Png, SKEncodedImageFormat.Jpeg })
        {
            var bytes = image.Encode(format, 90).ToArray();
            var texture = Texture.Decode(bytes);
            Assert.Equal((300, 200), (texture!.Width, texture.Height));
            // Cut to two thirds, the head is still whole and only pixels are missing; even so
            // there must be no half picture.
            Assert.Null(Texture.Decode(bytes[..(bytes.Length * 2 / 3)]));
            Assert.Null(Texture.Decode(bytes[..20]));
        }
        // A complete picture, but WebP is not among the formats taken.
        Assert.Null(Texture.Decode(image.Encode(SKEncodedImageFormat.Webp, 90).ToArray()));
        Assert.Null(Texture.Decode([]));
        Assert.Null(Texture.Decode(Encoding.UTF8.GetBytes("no picture")));
    }

    [Fact]
    public void A_picture_larger_than_any_here_is_refused()
    {
        // One pixel too long but only one high, so it is the side that is refused and not the
        // area.
        using var image = SKImage.Create(new SKImageInfo(Texture.LongestSide + 1, 1));

        Assert.Null(Texture.Decode(image.Encode(SKEncodedImageFormat.Png, 100).ToArray()));
    }

    [Fact]
    public void A_resized_picture_can_be_written_and_read_again()
    {
        using var image = SKImage.Create(new SKImageInfo(64, 32));
        var small = new Texture(image).Resize(16, 8);

        Assert.Equal((16, 8), (Texture.Decode(small.ToPng())!.Width, Texture.Decode(small.ToJpeg())!.Height));
    }

    /// <summary>
    /// Null tells Assets that this source has nothing at the path.
    /// </summary>
    public AssetFile? Open(string path)
    {
        var file = files.GetValueOrDefault(path);
        opened += file is null ? 0 : 1;
        return file;
    }

    public override void Dispose()
    {
        Assets.Sources.Remove(this);
        // With the source gone, Load can still return an asset kept from this test. Destroying it
        // stops a later test from getting it for the same path.
        foreach (var path in files.Keys)
            Assets.Load(path)?.DestroyNow();
        base.Dispose();
    }

    /// <summary>
    /// Stored under the bare path, while the file's name has the extension, which is how error
    /// lines begin. A second Put at a path replaces the first.
    /// </summary>
    private void Put(string path, string extension, string text) =>
        files[path] = new AssetFile(path + extension, extension, Encoding.UTF8.GetBytes(text));
}
