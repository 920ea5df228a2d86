namespace Engine;

/// <summary>Plays one clip at a time; all sources are mixed. It falls silent with its object.</summary>
public sealed class AudioSource : Component
{
    private AudioClip? clip;
    private float volume = 1;
    private bool loop;
    private Playback? playback;

    /// <summary>Another clip ends the one that plays.</summary>
    [Stored]
    public AudioClip? Clip
    {
        get => clip.OrNull();
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    [Stored]
    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (playback is not null)
                playback.Volume = value;
        }
    }

    [Stored]
    public bool Loop
    {
        get => loop;
        set
        {
            loop = value;
            if (playback is not null)
                playback.Loop = value;
        }
    }

    /// <summary>False once the clip has ended.</summary>
    public bool IsPlaying => playback is { HasEnded: false };

    /// <summary>On a playing source it goes on without a restart.</summary>
    public void Play()
    {
        if (IsPlaying || Clip is not { } sound || !IsActive)
            return;
        playback = new Playback(sound) { Volume = volume, Loop = loop };
        Mixer.Start(playback);
    }

    public void Stop()
    {
        if (playback is not null)
            playback.IsStopped = true;
        playback = null;
    }

    protected override void OnDeactivated() => Stop();
}
