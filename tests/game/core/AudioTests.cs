/*
 * Checks background music, one-shot sounds, the music and sound switches, and the sound data
 * behind the paths. Music plays on the audio source of the manager's own object, while sounds play
 * on sources held by its children. The tests start playback through the manager or a controller,
 * let frames pass where a sound has to end, and then read the scene through Playing.
 */
using System.Text;
using Engine.Synth;

namespace Game.Tests.Core;

public class AudioTests : AppWorld
{
    private static AudioManager Manager => AudioManager.S_Instance;

    [Fact]
    public void Music_goes_on_when_asked_for_again_and_makes_way_for_another_track()
    {
        Assert.True(Manager.PlayBackgroundAudioSync(AudioPathDefine.CommonGlobalBGPath, 0.2f));
        // The source is fetched after the first play request and reused below, so the test also
        // shows that the same component carries the next track.
        var source = Manager.Object.Get<AudioSource>()!;
        var clip = source.Clip;
        Assert.True(Manager.PlayBackgroundAudioSync(AudioPathDefine.CommonGlobalBGPath, 0.5f));
        // Asking for the running track again keeps its clip and changes the volume, here from 0.2
        // to 0.5.
        Assert.Same(clip, source.Clip);
        Assert.Equal((true, true, 0.5f), (source.IsPlaying, source.Loop, source.Volume));

        Assert.True(Manager.PlayBackgroundAudioSync(AudioPathDefine.SicbobgPath, 0.2f));
        Assert.Equal("bg", source.Clip!.Name);
        // Stopping goes by clip name. "bg" has replaced "GlobalBG" by now, so this call must leave
        // the source playing.
        Manager.StopBackgroundAudio("GlobalBG", true);
        Assert.True(source.IsPlaying);
        Manager.StopBackgroundAudio("bg", true);
        Assert.Equal((false, null), (source.IsPlaying, source.Clip));
        Assert.False(Manager.PlayBackgroundAudioSync("", 1));
        Assert.False(Manager.PlayBackgroundAudioSync("Audio/Common/Missing", 1));
    }

    [Fact]
    public void Sounds_get_a_source_each_which_is_free_again_when_they_end()
    {
        foreach (var path in (string[])[AudioPathDefine.CommonCountDownPath, AudioPathDefine.CommonPlaceOrderPath,
            AudioPathDefine.SicboPlaceorderPath])
            Assert.True(Manager.PlayNormalAudioSync(path, 0.5f));
        // The number in a name is no running count: three sounds play, yet the names skip 2. Order
        // makes the comparison independent of the scene's order.
        Assert.Equal(["NormalAudio_0", "NormalAudio_1", "NormalAudio_3"], Playing().Order());

        // A repeated path is accepted, but the number of playing sources stays at three.
        Assert.True(Manager.PlayNormalAudioSync(AudioPathDefine.CommonPlaceOrderPath, 0.5f));
        Assert.Equal(3, Playing().Count());

        // These frames let the short sounds end. The looping one started next outlives a further
        // 100 frames, and the child count of 3 shows that it took a freed source instead of adding
        // a fourth.
        Frames(60);
        Assert.True(Manager.PlayNormalAudioSync(AudioPathDefine.SicboShakePath, 0.5f, isLoop: true));
        Frames(100);
        Assert.Single(Playing());
        Assert.Equal(3, Manager.Object.Children.Count);
    }

    [Fact]
    public void Switches_are_kept_and_obeyed()
    {
        AudioManager.mIsMusicOn = AudioManager.mIsSoundOn = false;
        // With its switch off, music is accepted but stays silent, whereas a sound is refused with
        // false.
        Assert.True(Manager.PlayBackgroundAudioSync(AudioPathDefine.CommonGlobalBGPath, 0.2f));
        Assert.False(Manager.PlayNormalAudioSync(AudioPathDefine.MatchGoalPath, 1));
        Assert.Empty(Playing());

        // Turning the switch on starts the music requested earlier, with no second play call.
        AudioManager.mIsMusicOn = true;
        Assert.Equal(["AudioManager"], Playing());

        // The switch values must outlive the manager's object, so they are read back after it is
        // destroyed.
        Manager.Object.DestroyNow();
        Assert.Equal((true, false), (AudioManager.mIsMusicOn, AudioManager.mIsSoundOn));
    }

    [Fact]
    public void An_owner_ends_its_own_sounds()
    {
        var owner = new AudioController();
        owner.PlayNormalAudioSync(AudioPathDefine.SlotSpinPath, 0.5f);
        owner.PlayNormalAudioSync(AudioPathDefine.SlotWinPath, 0.5f);
        AudioController.S_GlobalAudioController.PlayNormalAudioSync(AudioPathDefine.MatchGoalPath, 1);

        owner.StopAllAudios(false);

        // The sound left over is the one started through the global controller.
        Assert.Single(Playing());
        Assert.Empty(owner.mAllPlayAudioRecords);
    }

    [Fact]
    public void What_pages_repeat_is_written_as_a_loop_and_music_is_long()
    {
        string[] music =
        [
            AudioPathDefine.CommonGlobalBGPath,
            AudioPathDefine.VirtualCupBgPath,
            AudioPathDefine.SlotMachineBGPath,
            AudioPathDefine.SicbobgPath,
        ];
        string[] loops = [.. music, AudioPathDefine.RouleteWheelHighspeedPath, AudioPathDefine.SicboShakePath];

        // Reflection takes in the public fields of the path class, so a new path is checked
        // without a change here. It must be a static string, and a looping one has to be added to
        // the lists above.
        Assert.All(typeof(AudioPathDefine).GetFields().Select(static field => (string)field.GetValue(null)!), path =>
        {
            var score = Score.Read(Read(path), Read("Audio/instruments"));
            Assert.Equal(loops.Contains(path), score.IsLoop);
            Assert.True(music.Contains(path) ? score.Length > 55 : score.Length < 9, $"{path} lasts {score.Length} seconds");
        });

        static string Read(string path) => Encoding.UTF8.GetString(Assets.Open(path)!.Bytes);
    }

    /// <summary>
    /// The query is lazy and reads the scene when it is enumerated, so each call reflects the
    /// current frame.
    /// </summary>
    private static IEnumerable<string> Playing() =>
        Scene.All<AudioSource>().Where(static source => source.IsPlaying).Select(static source => source.Name);
}
