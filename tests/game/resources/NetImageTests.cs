/*
 * Puts the two kinds of net image, NetImage and NetImageComponent, through the same tests: default
 * picture, retry, reuse of a row and release of textures. Make builds either kind with the graphic
 * it draws on, and Show starts a load and notes its answer in mAnswers, whose order and number the
 * tests compare. Downloads, retries and releases go on only during Pass; what is in memory is
 * shown inside the call.
 */
using System.Numerics;

namespace Game.Tests.Resources;

public class NetImageTests : PictureWorld
{
    private const string Default = "UISprites/icons/picture";

    private readonly List<string> mAnswers = [];

    /// <summary>
    /// The hash of the path seeds the drawing, so different addresses get different pictures and
    /// the same one gets the same throughout a run. Paths that begin with "/none" fail.
    /// </summary>
    public NetImageTests() => Server.Answer = path => path.StartsWith("/none") ? null : new(PictureServer.Draw(64, 48, path.GetHashCode()));

    private void Show(INetImage image, string path, bool isSetDefaultSprite = true) =>
        image.SetSpriteFromUrl(Server.Url + path, (isSuccess, sprite) => mAnswers.Add($"{path} {isSuccess} {sprite?.Size}"),
            isSetDefaultSprite, Default);

    public static TheoryData<bool> Kinds => [false, true];

    private static (INetImage Shown, Image Graphic) Make(bool isComponent, SceneObject? parent = null)
    {
        var thing = new SceneObject("picture", parent);
        // A NetImage is found as an Image on its own object, whereas the component needs an Image
        // added before it.
        if (!isComponent)
            return (thing.Add<NetImage>(), thing.Get<Image>()!);
        var image = thing.Add<Image>();
        return (thing.Add<NetImageComponent>(), image);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void The_default_shows_until_the_picture_comes(bool isComponent)
    {
        var (shown, graphic) = Make(isComponent);
        Show(shown, "/a");
        Assert.Equal("picture", graphic.Sprite?.Name);
        Pass(1);
        Assert.Equal(new Vector2(64, 48), graphic.Sprite?.Size);
        // The address is cleared once its picture has come.
        Assert.Equal("", shown.LastUrl);

        // What is in memory shows inside the call.
        var sprite = graphic.Sprite;
        Show(shown, "/a");
        Assert.Same(sprite, graphic.Sprite);
        Show(shown, "/none");
        Pass(1);
        Assert.Equal("picture", graphic.Sprite?.Name);
        // Without the default the old picture is taken away at once, not kept until the answer.
        Show(shown, "/none", isSetDefaultSprite: false);
        Assert.Null(graphic.Sprite);
        Pass(1);
        Assert.Equal(["/a True <64, 48>", "/a True <64, 48>", "/none False ", "/none False "], mAnswers);

        // An empty address and a missing one differ. Empty gives Error, and the component does not
        // even call back; null gives BeginDownload, shows the default and answers false within the
        // call, for both kinds.
        Assert.Equal(NetImageDownloadState.Error, shown.SetSpriteFromUrl("", (isSuccess, _) => mAnswers.Add($"empty {isSuccess}")));
        Assert.Equal(NetImageDownloadState.BeginDownload,
            shown.SetSpriteFromUrl(null, (isSuccess, _) => mAnswers.Add($"absent {isSuccess}"), true, Default));
        Assert.Equal("picture", graphic.Sprite?.Name);
        Assert.Equal(isComponent ? ["absent False"] : ["empty False", "absent False"], mAnswers[4..]);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_picture_that_failed_is_asked_for_again_while_it_is_wanted(bool isComponent)
    {
        var (shown, graphic) = Make(isComponent);
        var isBroken = true;
        Server.Answer = path => isBroken ? null : new(PictureServer.Draw(64, 48, path.GetHashCode()));
        Show(shown, "/a");
        Pass(10, 0.25);
        // The failure is told only once, however often the picture is asked for in these ten
        // seconds.
        Assert.Equal(["/a False "], mAnswers);
        isBroken = false;
        Pass(10, 0.25);
        // Nobody called Show again: the image itself kept trying and answers a second time on
        // success.
        Assert.Equal(["/a False ", "/a True <64, 48>"], mAnswers);
        Assert.Equal(new Vector2(64, 48), graphic.Sprite?.Size);

        isBroken = true;
        Show(shown, "/old");
        Pass(1);
        isBroken = false;
        Show(shown, "/new");
        Pass(10, 0.25);
        // Once "/new" is wanted, "/old" is no longer retried for this image, so no later answer
        // comes for it although the server is well again.
        Assert.Equal(["/old False ", "/new True <64, 48>"], mAnswers[2..]);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_row_that_is_used_again_drops_what_comes_too_late(bool isComponent)
    {
        var (row, graphic) = Make(isComponent);
        var (gone, _) = Make(isComponent);
        Show(row, "/old");
        Show(gone, "/old");
        // Long enough to get the downloads going, but too short for an answer; the list below
        // holds only that of "/new".
        Pass(0.1);
        Show(row, "/new");
        ((Component)gone).Object.DestroyNow();
        Pass(1);
        // Neither the row that went on to another address nor the destroyed one may be called back
        // for "/old".
        Assert.Equal("/new True <64, 48>", Assert.Single(mAnswers));
        RuntimeNetImageMagr.GetRecordDownloadTextured2D(Server.Url + "/new", out _, out var sprite);
        Assert.Same(sprite, graphic.Sprite);

        // Nobody shows the old one, so it goes.
        Assert.True(RuntimeNetImageMagr.GetRecordDownloadTextured2D(Server.Url + "/old", out var old, out _));
        // Seven seconds without a holder are enough for the old texture to go, while the one in
        // use stays.
        Pass(7, 0.25);
        Assert.False(old.Alive());
        Assert.True(sprite.Alive());
    }

    [Fact]
    public void A_texture_goes_some_seconds_after_the_last_image_has_let_go()
    {
        var images = new[] { Make(false), Make(true) };
        foreach (var (shown, _) in images)
            Show(shown, "/a");
        Pass(1);
        // Both kinds share one sprite for one address, so its texture has two holders.
        Assert.Same(images[0].Graphic.Sprite, images[1].Graphic.Sprite);
        var texture = images[0].Graphic.Sprite!.Texture!;

        images[0].Shown.ReleaseTexture2d();
        Pass(10, 0.25);
        Assert.True(texture.Alive());
        // Destroying the object lets go just as ReleaseTexture2d does. The texture is still alive
        // 4 seconds later and gone after 7.
        images[1].Graphic.Object.DestroyNow();
        Pass(4, 0.25);
        Assert.True(texture.Alive());
        Pass(3, 0.25);
        Assert.False(texture.Alive());
    }

    /// <summary>Another address with the same picture takes the place of the first, whose image still shows it.</summary>
    [Fact]
    public void Equal_pictures_of_two_addresses_live_as_long_as_their_images()
    {
        var picture = PictureServer.Draw(64, 48, 1);
        Server.Answer = _ => new(picture);
        var (first, firstGraphic) = Make(false);
        var (second, secondGraphic) = Make(false);
        Show(first, "/same1");
        Pass(1);
        Show(second, "/same2");
        // Far longer than an unused texture lasts, so the first one lives only because its image
        // still holds it.
        Pass(10, 0.25);
        var textures = new[] { firstGraphic.Sprite!.Texture!, secondGraphic.Sprite!.Texture! };
        Assert.All(textures, static texture => Assert.True(texture.Alive()));
        first.ReleaseTexture2d();
        second.ReleaseTexture2d();
        Pass(7, 0.25);
        // Both must go, also the one whose place was taken by the second address.
        Assert.All(textures, static texture => Assert.False(texture.Alive()));
    }
}
