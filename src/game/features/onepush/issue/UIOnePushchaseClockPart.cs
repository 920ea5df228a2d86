namespace Qel.Brenlo;

/// <summary>A part of the issue page that counts down. Its texts are written once a second, not in every frame.</summary>
public abstract class UIOnePushchaseClockPart : UIOnePushchasePart
{
    private long mShownSecond;

    /// <summary>Shows the time now, and from then on until the part hides.</summary>
    protected void StartClock()
    {
        RegisterUpdateCallback(UpdateCallbackUsage.Update, true);
        mShownSecond = DateTime_Ex.UtcNowToTimestamp_Second();
        ShowTime();
    }

    protected abstract void ShowTime();

    protected sealed override void UpdateCall()
    {
        var second = DateTime_Ex.UtcNowToTimestamp_Second();
        if (second == mShownSecond)
            return;
        mShownSecond = second;
        ShowTime();
    }
}
