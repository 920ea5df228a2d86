using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A sound. One that must be made first is made beside the frames when it is first heard.</summary>
public sealed class AudioClip : EngineObject
{
    /// <summary>Samples a second and channel.</summary>
    public const int SampleRate = 44100;

    private readonly Lazy<Task<short[]>> samples;
    private bool isReported;

    /// <summary>Left and right in turns.</summary>
    public AudioClip(string name, short[] samples)
    {
        Name = name;
        Length = samples.Length / 2f / SampleRate;
        this.samples = new Lazy<Task<short[]>>(Task.FromResult(samples));
    }

    /// <summary>A sound of so many seconds that is yet to be made.</summary>
    public AudioClip(string name, float length, Func<short[]> make)
    {
        Name = name;
        Length = length;
        samples = new Lazy<Task<short[]>>(() => Task.Run(make));
    }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>All its samples as they lie in memory; it waits until they are made.</summary>
    public byte[] ToBytes() => MemoryMarshal.AsBytes(samples.Value.Result.AsSpan()).ToArray();

    /// <summary>The samples as soon as they are there; the first look starts making them.</summary>
    internal short[]? Samples
    {
        get
        {
            var task = samples.Value;
            if (task.IsFaulted && !isReported)
            {
                isReported = true;
                Log.Error($"The sound {Name} can't be made: {task.Exception.GetBaseException().Message}");
            }
            if (task.IsFaulted)
                return [];
            return task.IsCompleted ? task.Result : null;
        }
    }
}
