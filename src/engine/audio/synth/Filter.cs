namespace Engine.Synth;

/// <summary>A resonant filter of the second order; its corner may move while it runs.</summary>
internal struct Filter
{
    private float steep, damp, scale, first, second;

    public void Tune(float hertz, float peak)
    {
        steep = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, AudioClip.SampleRate * 0.45f) / AudioClip.SampleRate);
        damp = 1 / MathF.Max(peak, 0.1f);
        scale = 1 / (1 + steep * (steep + damp));
    }

    /// <summary>Goes on by one sample; gives what lies below, around and above the corner.</summary>
    public (float Low, float Band, float High) Next(float value)
    {
        var high = (value - (damp + steep) * first - second) * scale;
        var band = steep * high + first;
        var low = steep * band + second;
        first = steep * high + band;
        second = steep * band + low;
        return (low, band * damp, high);
    }
}
