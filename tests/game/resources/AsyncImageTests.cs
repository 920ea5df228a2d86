/*
 * Loads pictures through AsyncImage from a test server and checks the screen, the requests and the
 * files in the cache folder. The constructor sets up templates, the start scene and the page
 * manager. A download needs Pass to arrive, whereas a picture that has its file is handled inside
 * the call.
 */
using System.Numerics;

namespace Game.Tests.Resources;

public class AsyncImageTests : PictureWorld
{
    public AsyncImageTests()
    {
        TemplateFinisher.Register();
        Corvane.StartScene.OpenUI();
        UIPageManager.InitialedPageManager();
    }

    [Fact]
    public void Neither_an_enormous_file_nor_a_spoilt_one_stays()
    {
        var picture = PictureServer.Draw(30, 20);
        var folder = Host.DataFolder + "/ImageCache";
        // Begins with a proper picture and exceeds the longest file allowed by exactly that
        // picture's length, so only its size can be the reason to refuse it.
        Server.Answer = path => new(path == "/enormous" ? [.. picture, .. new byte[Texture.LongestFile]] : picture);
        var raw = new SceneObject("raw").Add<RawImage>();

        AsyncImage.SetImage(Server.Url + "/enormous", raw, null);
        AsyncImage.SetImage(Server.Url + "/a", raw, null);
        Pass(1);
        Assert.Contains("too many for a picture", Assert.Single(Errors));
        // The single file is that of "/a", so the enormous one was not kept. Cut to 200 bytes, it
        // must be deleted by the next call itself, with no time passed.
        File.WriteAllBytes(Assert.Single(FilesIn(folder)), picture[..200]);
        AsyncImage.SetImage(Server.Url + "/a", raw, null);
        Assert.Empty(FilesIn(folder));
    }

    [Fact]
    public void A_picture_is_fetched_once_and_then_read_from_its_file()
    {
        Server.Answer = static path => path == "/a" ? new(PictureServer.Draw(30, 20)) : null;
        var image = new SceneObject("image").Add<Image>();
        var raw = new SceneObject("raw").Add<RawImage>();
        var shown = 0;
        var placeholder = new Sprite(Texture.Blank(1, 1), new Area(0, 0, 1, 1), Vector2.Zero);

        AsyncImage.SetImage(Server.Url + "/none", image, placeholder, () => shown++);
        Pass(1);
        Assert.Same(placeholder, image.Sprite);
        Assert.StartsWith("获取URL失败", Assert.Single(Errors));
        AsyncImage.SetImage(Server.Url + "/a", image, placeholder, () => shown++);
        Pass(1);
        Assert.Equal((new Vector2(30, 20), Vector2.Zero), (image.Sprite!.Size, image.Sprite.Pivot));
        AsyncImage.SetImage(Server.Url + "/a", raw, null, () => shown++);
        // Already there without a Pass, since it comes from the file. The callback has run twice,
        // not for the failed address, and "/a" was requested once.
        Assert.Equal(30, raw.Texture?.Width);
        Assert.Equal(2, shown);
        Assert.Equal(["GET /none", "GET /a"], Server.Requests);
        Assert.Single(Errors);
    }
}
