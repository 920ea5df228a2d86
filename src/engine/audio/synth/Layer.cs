namespace Engine.Synth;

internal enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,

    /// <summary>A plucked string.</summary>
    Pluck,
}

/// <summary>One of the sounds that add up to an instrument.</summary>
internal sealed record Layer(Wave Wave, float Ratio = 1, float Level = 1, float Decay = 0)
{
    /// <summary>A second sine that shakes the phase: frequency ratio, depth, and the seconds in which it dies away.</summary>
    public (float Ratio, float Depth, float Decay) Shake { get; init; }
}
