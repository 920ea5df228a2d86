namespace Engine;

/// <summary>Plays one clip at a time; all sources are mixed.</summary>
public sealed class AudioSource : Component
{
    [Stored] public AudioClip? Clip { get; set; }
    [Stored] public float Volume { get; set; } = 1;
    [Stored] public bool Loop { get; set; }

    /// <summary>False once the clip has ended.</summary>
    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>On a playing source it goes on without a restart.</summary>
    public void Play() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
}
