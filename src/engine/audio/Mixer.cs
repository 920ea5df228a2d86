namespace Engine;

/// <summary>Adds up all sounds that play. A sound device asks it for samples; without one it keeps time with the frames.</summary>
public static class Mixer
{
    /// <summary>Programs play sounds at half their volume or less, so that many fit together. This brings them all up again.</summary>
    internal const float Gain = 2;

    private static readonly Lock Guard = new();
    private static readonly List<Playback> Playing = [];

    /// <summary>Set while a device takes the samples.</summary>
    internal static bool IsHeard { get; set; }

    internal static void Start(Playback playback)
    {
        lock (Guard)
            Playing.Add(playback);
    }

    /// <summary>Fills in the next samples, left and right in turns.</summary>
    public static void Mix(Span<float> samples)
    {
        samples.Clear();
        lock (Guard)
        {
            foreach (var playback in Playing)
                playback.Add(samples);
            Playing.RemoveAll(static playback => playback.HasEnded);
        }
        foreach (ref var sample in samples)
            sample = Soften(sample * Gain);
    }

    /// <summary>One frame has passed.</summary>
    internal static void Advance(float seconds)
    {
        if (IsHeard)
            return;
        lock (Guard)
        {
            foreach (var playback in Playing)
                playback.Skip(seconds);
            Playing.RemoveAll(static playback => playback.HasEnded);
        }
    }

    /// <summary>Many loud sounds at once come near the limit without ever reaching it.</summary>
    private static float Soften(float sample)
    {
        const float knee = 0.7f;
        var over = MathF.Abs(sample) - knee;
        return over <= 0 ? sample : MathF.CopySign(knee + (1 - knee) * MathF.Tanh(over / (1 - knee)), sample);
    }
}
