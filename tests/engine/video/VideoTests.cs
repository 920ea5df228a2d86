/*
 * Renders short films with the ffmpeg program, plays them through a VideoPlayer that shares its
 * scene object with a RawImage, and checks pictures, sound, errors and the end of the decoder.
 * Film writes the input into the test's temporary folder, Play starts the decoder, and Until gives
 * that separate process real time, with or without moving the game's clock. The expected picture
 * counts rest on the 30 pictures a second that Film asks for.
 */
using System.Diagnostics;
using System.Numerics;

namespace Engine.Tests;

/// <summary>The player against the real decoder.</summary>
public sealed class VideoTests : World
{
    private const string Planted = "planted-decoder";

    private readonly string folder = Directory.CreateTempSubdirectory("brenlo-video-").FullName;
    private readonly RawImage image;
    private readonly VideoPlayer player;

    public VideoTests()
    {
        var screen = new SceneObject("Video");
        image = screen.Add<RawImage>();
        player = screen.Add<VideoPlayer>();
    }

    [Fact]
    public void Pictures_follow_the_clock_the_right_way_up_and_the_sound_plays_muted_or_not()
    {
        Vector2? size = null;
        player.Started += pixels => size = pixels;
        player.IsMuted = true;
        player.Play(Film("color=red:1600x100[top]; color=blue:1600x100[bottom]; [top][bottom]vstack", 1));
        Until(() => size is not null, movesClock: false);

        // The film is 1600 by 200, two halves of 100 rows, and arrives at 0.8 of that size. The
        // halves then meet at row 80, so row 9 must be red and row 150 blue.
        Assert.Equal(new Vector2(1280, 160), size);
        using var picture = SkiaSharp.SKBitmap.Decode(image.Texture!.ToPng());
        Assert.True(picture.GetPixel(9, 9).Red > 200 && picture.GetPixel(9, 150).Blue > 200);
        var sound = image.Object.Get<AudioSource>()!;
        Assert.Equal((true, 0f, 1f), (sound.IsPlaying, sound.Volume, MathF.Round(sound.Clip!.Length)));
        player.IsMuted = false;
        Assert.Equal(1 / Mixer.Gain, sound.Volume);

        // One picture is there already, so 14 frames make 15. The clock then stands still while
        // the decoder delivers, and the count must not run on.
        Frames(14);
        Until(() => player.Pictures >= 15, movesClock: false);
        Assert.Equal(15, player.Pictures);
        Until(() => player.Pictures == 30);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_clock_that_has_outrun_the_decoder_can_wait_for_its_picture_but_not_past_the_end()
    {
        player.Play(Film("testsrc=s=64x64", 1));
        Frames(20);
        player.CatchUp(TimeSpan.FromSeconds(30));
        Assert.Equal(21, player.Pictures);

        // Sixty more frames lead far past the film's 30 pictures, so a wait without a limit has to
        // return at the end.
        Frames(60);
        player.CatchUp(Timeout.InfiniteTimeSpan);
        Assert.Equal(30, player.Pictures);
        Assert.NotNull(image.Texture);
    }

    [Theory]
    [InlineData("no video")]
    [InlineData("cut off")]
    [InlineData("enormous")]
    [InlineData("names another file")]
    [InlineData("no decoder")]
    public void What_cannot_be_played_leaves_no_picture_and_one_line(string fault)
    {
        var file = Film(fault == "enormous" ? "color=red:8192x2048" : "testsrc=s=64x64", 0.1);
        var bad = Path.Combine(folder, "bad.mp4");
        // The script names film.mp4, which does lie beside it, so following it would yield a
        // picture. The enormous film and the one for the missing decoder are copied whole.
        File.WriteAllBytes(bad, fault switch
        {
            "no video" => new byte[5000],
            "cut off" => File.ReadAllBytes(file)[..1500],
            "names another file" => "ffconcat version 1.0\nfile film.mp4\n"u8.ToArray(),
            _ => File.ReadAllBytes(file),
        });
        if (fault == "no decoder")
            PlantDecoder();

        player.Play(bad);
        Until(() => Errors.Count > 0);
        // Ten more frames give a second error or a late picture the chance to show up.
        Frames(10);

        Assert.Single(Errors);
        Assert.Null(image.Texture);
    }

    [Fact]
    public void The_decoder_ends_with_the_object_that_shows_the_video()
    {
        // Twenty seconds of film keep the decoder busy, so that its end below comes from the
        // inactive object and not from the end of the file.
        var file = Film("testsrc=s=320x320", 20);
        player.Play(file);
        Until(() => player.Pictures > 0);
        Assert.True(IsRead(file));

        image.Object.Active = false;

        Until(() => !IsRead(file));
        Assert.Empty(Errors);
    }

    public override void Dispose()
    {
        base.Dispose();
        // The program's name is static and would otherwise reach the next test. Deleting the
        // planted file does nothing where none was planted.
        VideoDecoder.Program = "ffmpeg";
        File.Delete(Planted);
        Directory.Delete(folder, true);
    }

    /// <summary>Names a decoder that only lies in the current folder, where anybody may have put it.</summary>
    private static void PlantDecoder()
    {
        VideoDecoder.Program = Planted;
        File.WriteAllText(Planted, "#!/bin/sh\n");
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(Planted, UnixFileMode.UserRead | UnixFileMode.UserExecute);
    }

    private static bool IsRead(string file) => Process.GetProcessesByName("ffmpeg").Any(process =>
    {
        try
        {
            // Finds the file's path among the arguments that Linux lists for the process. One that
            // ends between the listing and this read throws an IOException and counts as not
            // reading.
            return File.ReadAllText($"/proc/{process.Id}/cmdline").Contains(file, StringComparison.Ordinal);
        }
        catch (IOException)
        {
            return false;
        }
    });

    private string Film(string pictures, double seconds)
    {
        // The name is fixed, so a test calls this once. The length is passed in milliseconds: 0.1
        // becomes 100ms.
        var file = Path.Combine(folder, "film.mp4");
        using var encoder = Process.Start("ffmpeg",
            ["-v", "error", "-f", "lavfi", "-i", pictures, "-f", "lavfi", "-i", "sine", "-t", $"{seconds * 1000}ms", "-r", "30", "-preset",
                "ultrafast", file]);
        encoder.WaitForExit();
        return file;
    }

    /// <summary>The decoder takes real time.</summary>
    private void Until(Func<bool> isDone, bool movesClock = true) => Assert.True(SpinWait.SpinUntil(() =>
    {
        if (movesClock)
            Frames();
        else
            Loop.Step();
        return isDone();
    }, TimeSpan.FromSeconds(30)));
}
