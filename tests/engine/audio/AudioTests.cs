/*
 * Checks the audio source and the mixer without a sound device. Tone makes clips of a constant
 * level, so expected output is plain arithmetic, and Hear pulls frames out of the static Mixer by
 * hand. The mixer is shared by all sources, so sounds left over from an earlier test must fade out
 * before levels are compared.
 */
namespace Engine.Tests.Audio;

public class AudioTests : World
{
    private readonly AudioSource source = new SceneObject("source").Add<AudioSource>();

    /// <summary>A second of an even tone, loud enough to tell its sources apart.</summary>
    private static AudioClip Tone(short loud = 8000, float seconds = 1)
    {
        // Two samples make one frame, left and right. The cast comes before the doubling, so the
        // count stays even for odd lengths too.
        var samples = new short[(int)(seconds * AudioClip.SampleRate) * 2];
        Array.Fill(samples, loud);
        return new AudioClip("tone", samples);
    }

    private static float[] Hear(int frames)
    {
        var heard = new float[frames * 2];
        Mixer.Mix(heard);
        return heard;
    }

    [Fact]
    public void Without_a_device_a_clip_lasts_its_length_of_game_time()
    {
        source.Clip = Tone();
        source.Play();
        Frames(20);
        // 29 frames in all leave the clip playing and 31 end it. A restart here would have only 11
        // frames behind it at the last check.
        source.Play(); // goes on, no restart
        Frames(9);
        Assert.True(source.IsPlaying);
        Frames(2);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        Frames(100);
        Assert.True(source.IsPlaying);
        source.Object.Active = false;
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Sources_add_up_by_their_volume_and_stop_without_a_click()
    {
        var other = new SceneObject("other").Add<AudioSource>();
        Hear(5000); // what other tests left to fade out
        source.Clip = Tone();
        source.Volume = 0.5f;
        other.Clip = Tone(16000);
        other.Volume = 0.25f;
        source.Play();
        other.Play();

        // 8000 at half volume and 16000 at a quarter give 4000 each, so the sum is 8000, brought
        // to the float scale by 32768.
        Assert.Equal(8000 * Mixer.Gain / 32768, Hear(100)[^1], 3);

        other.Stop();
        other.Play();
        other.Stop(); // before any of it was heard
        var after = Hear(5000);
        Assert.True(Steps(after) < 0.01f);
        Assert.Equal(4000 * Mixer.Gain / 32768, after[^1], 3);

        source.Clip = null;
        Hear(5000);
        Assert.Equal(0, Hear(10).Max());
    }

    [Fact]
    public void A_clip_that_can_not_be_made_is_silent_and_reported_once()
    {
        source.Clip = new AudioClip("broken", 1, static () => throw new InvalidDataException("no samples"));
        source.Play();
        // The call of Hear stands in the condition for its effect: it keeps the mixer running
        // while the wait lasts, up to five seconds.
        SpinWait.SpinUntil(() => Hear(10).Length > 0 && !source.IsPlaying, 5000);

        Assert.False(source.IsPlaying);
        Assert.Equal(["The sound broken can't be made: no samples"], Errors);
    }

    /// <summary>
    /// Neighbours of one channel lie two samples apart, so the largest jump is sought between i and
    /// i - 2.
    /// </summary>
    private static float Steps(float[] samples) =>
        Enumerable.Range(2, samples.Length - 2).Max(i => MathF.Abs(samples[i] - samples[i - 2]));
}
