namespace Engine;

/// <summary>One run of a clip through the mixer.</summary>
internal sealed class Playback(AudioClip clip)
{
    /// <summary>Samples in which a sound that is stopped dies away, as if somebody had laid a hand on it.</summary>
    private const float FadeLength = AudioClip.SampleRate / 10f;

    // The sound thread reads what the frames write, and the other way round.
    private volatile float volume;
    private volatile bool loop, isStopped, hasEnded;

    private double place;
    private float fade = 1, shownVolume = -1;

    public float Volume { get => volume; set => volume = value; }
    public bool Loop { get => loop; set => loop = value; }
    public bool IsStopped { get => isStopped; set => isStopped = value; }

    /// <summary>True once there is nothing more to hear.</summary>
    public bool HasEnded { get => hasEnded; private set => hasEnded = value; }

    /// <summary>Adds the sound to what others play, left and right in turns. It waits for a clip that is still being made.</summary>
    public void Add(Span<float> sum)
    {
        // One that is stopped before its first sample stays silent, and does not fade.
        var isNew = shownVolume < 0;
        if (clip.Samples is not { } samples || (isNew && IsStopped))
        {
            HasEnded = IsStopped;
            return;
        }
        if (isNew)
            shownVolume = Volume;
        var at = (int)place * 2;
        for (var i = 0; i < sum.Length; i += 2)
        {
            if (at >= samples.Length && Loop && samples.Length > 0)
                at = 0;
            if (at >= samples.Length || fade <= 0)
            {
                HasEnded = true;
                return;
            }
            if (IsStopped)
                fade -= 1 / FadeLength;
            shownVolume += (Volume - shownVolume) * 0.005f;
            var gain = shownVolume * MathF.Max(fade, 0) / 32768;
            sum[i] += samples[at] * gain;
            sum[i + 1] += samples[at + 1] * gain;
            at += 2;
        }
        place = at / 2;
    }

    /// <summary>Goes on without being heard.</summary>
    public void Skip(float seconds)
    {
        place += seconds * AudioClip.SampleRate;
        var length = clip.Length * AudioClip.SampleRate;
        if (Loop && length > 0)
            place %= length;
        else if (place >= length - 1)
            IsStopped = true;
        HasEnded = IsStopped;
    }
}
