namespace Engine;

/// <summary>A sound that is ready to be played.</summary>
public sealed class AudioClip : EngineObject
{
    /// <summary>Samples a second and channel.</summary>
    public const int SampleRate = 44100;

    /// <summary>Left and right in turns, from -1 to 1.</summary>
    public AudioClip(string name, float[] samples)
    {
        Name = name;
        Samples = samples;
    }

    internal float[] Samples { get; }

    /// <summary>Seconds.</summary>
    public float Length => Samples.Length / 2f / SampleRate;
}
