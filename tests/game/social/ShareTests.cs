/*
 * Makes share pictures and reads the saved files back as a phone would. AssertCodes checks the
 * size of a file, cuts out its two QR codes and has Read decode them. The posters and the
 * screenshot are written while Pass lets time run, so their files are looked at only afterwards.
 * Other tests cover pictures that can't be written or never arrive, and the age at which old ones
 * are deleted.
 */
using SkiaSharp;
using ZXing;
using ZXing.Common;
using ZXing.QrCode;

namespace Game.Tests.Social;

public sealed class ShareTests : SocialWorld
{
    [Theory]
    [InlineData(LanguageType.en_US)]
    [InlineData(LanguageType.zh_CN)]
    [InlineData(LanguageType.zh_HK)]
    public void Both_codes_can_be_read_from_every_saved_poster(LanguageType language)
    {
        Start();
        LanguageController.UpdateCurrentLanguage(language);
        // Brings views with different parameters to one shape, a function that takes the callback
        // for the finished file's path.
        Action<Action<string>>[] posters =
        [
            UIInviteNewUserRegisterShareView.ShareNewUserRegisterView,
            static done => UIInviteWithDrawShareView.ShareInviteWithDrawView(done, 12.5),
            static done => UIUserLevelShareView.ShareNewUserRegisterView(done, 3, true),
            UIUserLuckyShareView.ShareNewUserRegisterView,
            static done => UIUserEarningsShareView.ShareNewUserRegisterView(done, 0.05, true),
        ];
        foreach (var make in posters)
        {
            // Emptied for each poster, so that one which never reports its path can't pass with
            // the file of the one before.
            var file = "";
            make(path => file = path);
            Pass(0.2);
            AssertCodes(file, 1210);
        }
        Assert.Empty(Scene.All<UISharePoster>());
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_screenshot_is_shared_once_it_is_written_and_one_that_never_is_leaves_nothing()
    {
        Start();
        var file = Path.Combine(Host.DataFolder, "screen.png");
        // The file exists but is empty, like a screenshot still being written. After four seconds
        // the app must have given up, with no page and no loading mask left behind.
        File.WriteAllBytes(file, []);
        APPFunctionJumpManager.S_Instance.EntryShare(file);
        Pass(4);
        Assert.False(IsShown("UISystemScreenShotPage") || UILoadingMaskPage.IsShowing);

        APPFunctionJumpManager.S_Instance.EntryShare(file);
        // Still within the time that the app waits, so the picture written next is picked up.
        Pass(2.7);
        File.WriteAllBytes(file, Texture.Blank(300, 500).ToPng());
        Pass(1);
        // The recorded call reads ShareImage(path). The range cuts off the name with its opening
        // bracket and the closing bracket, which leaves the path.
        AssertCodes(Assert.Single(Calls,
            static call => call.StartsWith("ShareImage", StringComparison.Ordinal))["ShareImage(".Length..^1], 1334);
        Assert.Empty(Scene.All<HideContainer>());
        Assert.True(IsShown("displayScreenShotImage") && !UILoadingMaskPage.IsShowing);
    }

    [Fact]
    public void A_poster_that_cannot_be_saved_is_not_shared()
    {
        Start();
        // A file with the folder's name keeps the folder from being created, so saving has to
        // fail.
        File.WriteAllText(ConstDefine.S_ShareImageTopDirectory, "a file in the place of the folder");
        var isShared = false;
        UIInviteNewUserRegisterShareView.ShareNewUserRegisterView(_ => isShared = true);
        Pass(0.2);
        Assert.False(isShared);
        Assert.Empty(Scene.All<UISharePoster>());
    }

    [Fact]
    public void Pictures_stay_for_one_day()
    {
        ShareTool.DeleteAllShareTexture();
        var folder = Directory.CreateDirectory(ConstDefine.S_ShareImageTopDirectory).FullName;
        // One day is 86,400 seconds: a picture of exactly that age stays and one a second older
        // goes. The text file is older still but stays, as only pictures are deleted.
        foreach (var (name, age) in new[] { ("day.jpg", 86_400), ("older.jpg", 86_401), ("other.txt", 90_000) })
        {
            File.WriteAllText(Path.Combine(folder, name), "");
            File.SetLastWriteTimeUtc(Path.Combine(folder, name), DateTime_Ex.UtcNow.AddSeconds(-age));
        }
        ShareTool.DeleteAllShareTexture();
        Assert.Equal(["day.jpg", "other.txt"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
    }

    /// <summary>
    /// The codes stand side by side, the second beginning at 368 + 184 = 552. In a picture 1210
    /// high they are cut from 1004 to 1180, which leaves 30 pixels below. Both addresses end in
    /// en_us, whatever language the app is in.
    /// </summary>
    private static void AssertCodes(string file, int height)
    {
        using var picture = SKBitmap.Decode(file);
        Assert.Equal((750, height), (picture.Width, picture.Height));
        foreach (var (left, page) in new[] { (368, "app"), (552, "invite") })
            Assert.EndsWith($"/html/{page}_en_us.htm", Read(picture, SKRectI.Create(left, height - 206, 184, 176)));
    }

    /// <summary>Looks from nearer too, as a phone does: one address in a thousand can't be read at just one size.</summary>
    private static string? Read(SKBitmap picture, SKRectI place)
    {
        using var code = new SKBitmap();
        // The cut-out shares its pixels with the picture, so it can be used only while the caller
        // keeps that open. A place outside the picture gives false.
        Assert.True(picture.ExtractSubset(code, place));
        foreach (var size in new[] { 1, 2, 3 })
        {
            var info = new SKImageInfo(place.Width * size, place.Height * size);
            using var seen = code.Resize(info, new SKSamplingOptions(SKCubicResampler.Mitchell));
            // The reader wants one byte of brightness per pixel, and the green channel is enough
            // to tell dark from light.
            var light = new RGBLuminanceSource([.. seen.Pixels.Select(static pixel => pixel.Green)], seen.Width, seen.Height,
                RGBLuminanceSource.BitmapFormat.Gray8);
            if (new QRCodeReader().decode(new BinaryBitmap(new HybridBinarizer(light)))?.Text is { } text)
                return text;
        }
        return null;
    }
}
