namespace Engine;

/// <summary>
/// Runs frames: fixed steps, input, start and frame hooks, routines and tweens, late hooks, drawing, end-of-frame waits, destroying.
/// </summary>
public sealed class GameLoop
{
    /// <summary>Seconds of game time between two fixed steps.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>The most game time that one frame may bring, so that a stall does not make everything jump.</summary>
    private const float LongestFrame = 1 / 3f;

    /// <summary>After so many seconds without a frame the machine has slept.</summary>
    private const float Sleep = 5 * 60;

    private float fixedTime;
    private bool hasFocus = true;
    private bool backFromPause;

    /// <summary>Starts the clock anew on this source of time.</summary>
    public GameLoop(TimeProvider time)
    {
        Clock.Begin(time);
        Input.Reset();
        Tween.Reset();
    }

    /// <summary>Frames a second.</summary>
    public int FrameRate { get; set; } = 30;

    /// <summary>Seconds from one frame to the next.</summary>
    public float FrameLength => 1f / FrameRate;

    /// <summary>Called in every frame after the late hooks; it draws if anything changed.</summary>
    public Action? Draw { get; set; }

    /// <summary>One frame, as long as the clock has gone on since the last.</summary>
    public void Step()
    {
        // Nobody tells when a lid is closed; who opens it again comes back all the same.
        if (hasFocus && !backFromPause && Clock.SinceFrame > Sleep)
        {
            SetFocus(false);
            SetFocus(true);
        }
        Clock.Advance(backFromPause ? FrameLength : LongestFrame);
        backFromPause = false;

        // Tweens get the begun step too, so that they move on evenly in frames that hold one or two steps.
        var begun = fixedTime;
        for (fixedTime += Clock.Delta; fixedTime >= FixedStep; fixedTime -= FixedStep)
        {
            Scene.RunFixedSteps();
            Routines.Run(Moment.FixedStep);
            Tween.Advance(FixedStep - begun, inFixedSteps: true);
            begun = 0;
        }
        Tween.Advance(fixedTime - begun, inFixedSteps: true);

        Input.Dispatch();

        Scene.RunStarts();
        Scene.RunFrames();

        Routines.Run(Moment.Frame);
        Tween.Advance(Clock.Delta, inFixedSteps: false);

        Scene.RunLateFrames();

        Draw?.Invoke();
        Mixer.Advance(Clock.Delta);

        Routines.Run(Moment.EndOfFrame);
        Scene.DestroyDying();
        Input.EndFrame();
        Preferences.Tick();
    }

    /// <summary>Tells everything that the program goes to the background or comes back; in between no frame is to run.</summary>
    public void SetFocus(bool gained)
    {
        if (hasFocus == gained)
            return;
        hasFocus = gained;
        backFromPause = gained;
        if (gained)
            Clock.EndPause();
        SoundDevice.Pause(!gained);
        Scene.RunFocus(gained);
        if (!gained)
            Preferences.Flush();
    }

    /// <summary>Tells everything that the program ends.</summary>
    public void Quit()
    {
        Scene.RunQuit();
        Preferences.Flush();
    }
}
