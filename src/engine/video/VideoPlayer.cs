using System.Numerics;

namespace Engine;

/// <summary>
/// Plays an MP4 file once on the raw image of its object. What can't be played leaves the image empty and one line in the log.
/// </summary>
public sealed class VideoPlayer : Component
{
    /// <summary>As loud as it was recorded.</summary>
    private const float Volume = 1 / Mixer.Gain;

    private VideoDecoder? decoder;
    private AudioSource? sound;
    private Texture? picture;
    private double seconds;
    private double secondsSincePlay;
    private bool isMuted;

    /// <summary>The first picture is there, with so many pixels across and down.</summary>
    public event Action<Vector2>? Started;

    /// <summary>A muted video keeps its sound in step, so that it can be switched on at any time.</summary>
    public bool IsMuted
    {
        get => isMuted;
        set
        {
            isMuted = value;
            sound?.Volume = value ? 0 : Volume;
        }
    }

    /// <summary>How many pictures of the file have been shown or passed over.</summary>
    public int Pictures { get; private set; }

    /// <summary>Plays a file in place of the one before.</summary>
    public void Play(string file)
    {
        Stop();
        decoder = new VideoDecoder(file);
    }

    /// <summary>Ends the decoding and gives the picture's memory back.</summary>
    public void Stop()
    {
        decoder?.Dispose();
        sound?.Stop();
        Show(null);
        decoder = null;
        seconds = 0;
        secondsSincePlay = 0;
        Pictures = 0;
    }

    /// <summary>
    /// Waits for the picture that a decoder without any delay would show now: for a clock that runs faster than the real one.
    /// </summary>
    public void CatchUp(TimeSpan patience)
    {
        seconds = secondsSincePlay;
        ShowDue(patience);
    }

    protected override void OnFrame()
    {
        if (decoder is null)
            return;
        if (decoder.Fault is { } fault)
        {
            Log.Error($"A video can't be played: {fault}");
            Stop();
            return;
        }
        secondsSincePlay += Clock.Delta;
        if (Pictures > 0)
            seconds += Clock.Delta;
        ShowDue(TimeSpan.Zero);
    }

    protected override void OnDeactivated() => Stop();

    protected override void OnQuit() => Stop();

    private void ShowDue(TimeSpan patience)
    {
        var isFirst = Pictures == 0;
        // Half a picture ahead, so that frames of the video's own rate each get one. A slow frame passes some over.
        for (; Pictures <= seconds * VideoDecoder.PicturesPerSecond + 0.5 && decoder?.Take(patience) is { } next; Pictures++)
            Show(new Texture(next));
        if (isFirst && picture is not null)
            Begin(picture, decoder!.Sound);
    }

    private void Begin(Texture first, short[] samples)
    {
        sound ??= Object.Add<AudioSource>();
        sound.Clip?.Destroy();
        sound.Clip = new AudioClip("Video", samples);
        sound.Volume = isMuted ? 0 : Volume;
        sound.Play();
        Started?.Invoke(new Vector2(first.Width, first.Height));
    }

    private void Show(Texture? next)
    {
        picture?.Destroy();
        picture = next;
        Object.Get<RawImage>()?.Texture = next;
    }
}
