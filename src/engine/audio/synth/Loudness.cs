namespace Engine.Synth;

/// <summary>Measures how loud a sound is to the ear (ITU-R BS.1770), not how far it swings.</summary>
public static class Loudness
{
    /// <summary>Decibels below the loudest possible: the mean over all stretches of 0.4 seconds, the quiet ones left out.</summary>
    public static float Of(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        const int step = AudioClip.SampleRate / 10;
        var parts = new double[Math.Max(4, (left.Length + step - 1) / step)];
        AddPower(left, parts, step);
        AddPower(right, parts, step);
        var stretches = Enumerable.Range(0, parts.Length - 3)
            .Select(i => (parts[i] + parts[i + 1] + parts[i + 2] + parts[i + 3]) / (4 * step)).ToArray();
        var usual = stretches.Average();
        var loud = stretches.Where(stretch => stretch >= usual / 10).Average();
        return (float)(-0.691 + 10 * Math.Log10(loud + 1e-12));
    }

    /// <summary>Sums up the samples' squares as the ear weighs them: deep tones count less, those above 1.5 kHz more.</summary>
    private static void AddPower(ReadOnlySpan<float> samples, double[] parts, int step)
    {
        var deep = new Filter();
        var bright = new Filter();
        deep.Tune(38, 0.5f);
        bright.Tune(1682, 0.707f);
        for (var i = 0; i < samples.Length; i++)
        {
            var (low, band, high) = bright.Next(deep.Next(samples[i]).High);
            var heard = low + 1.26f * band + 1.585f * high;
            parts[i / step] += heard * heard;
        }
    }
}
