using System.Numerics;
using Corvane.UI;
using Engine;

namespace Game.Tests.Resources;

public class AsyncImageTests : PictureWorld
{
    [Fact]
    public void A_picture_is_fetched_once_and_then_read_from_its_file()
    {
        TemplateFinisher.Register();
        new SceneObject("UICamera").Add<Camera>();
        foreach (var place in new[] { "UIChangePage", "UIPopWindow" })
            new SceneObject(place);
        UIPageManager.InitialedPageManager();
        Server.Answer = static path => path == "/a" ? new(PictureServer.Draw(30, 20)) : null;
        var (image, raw, shown) = (new SceneObject("image").Add<Image>(), new SceneObject("raw").Add<RawImage>(), 0);
        var placeholder = new Sprite(Texture.Blank(1, 1), new Area(0, 0, 1, 1), Vector2.Zero);

        AsyncImage.SetImage(Server.Url + "/none", image, placeholder, () => shown++);
        Pass(1);
        Assert.Same(placeholder, image.Sprite);
        Assert.StartsWith("获取URL失败", Assert.Single(Errors));
        AsyncImage.SetImage(Server.Url + "/a", image, placeholder, () => shown++);
        Pass(1);
        Assert.Equal((new Vector2(30, 20), Vector2.Zero), (image.Sprite!.Size, image.Sprite.Pivot));
        AsyncImage.SetImage(Server.Url + "/a", raw, null, () => shown++);
        Assert.Equal(30, raw.Texture?.Width);
        Assert.Equal(2, shown);
        Assert.Equal(["GET /none", "GET /a"], Server.Requests);
        Assert.Single(Errors);
    }
}
