namespace Qel.Brenlo;

/// <summary>
/// On the text of a full-screen picture's skip button: counts down whenever it is shown, by game time, so not in the background.
/// </summary>
public sealed class SkipCountdown : Component
{
    private const int mAutoCancelTime = 5;

    private float showTimeRecord;
    private int mPreviousRecordSecond;

    /// <summary>The time is up.</summary>
    public event Action? Ended;

    /// <summary>What a skip button says while so many seconds are left.</summary>
    public static string TextOf(int seconds) => Say("@AdvertCancleTip", seconds);

    protected override void OnActivated()
    {
        showTimeRecord = Clock.Time;
        mPreviousRecordSecond = -1;
        OnFrame();
    }

    protected override void OnFrame()
    {
        var elapsed = Clock.Time - showTimeRecord;
        if (elapsed > mAutoCancelTime)
            Ended?.Invoke();
        else if (mPreviousRecordSecond != (int)MathF.Round(elapsed))
        {
            mPreviousRecordSecond = (int)MathF.Round(elapsed);
            Object.Get<Text>()!.Value = TextOf(mAutoCancelTime - mPreviousRecordSecond);
        }
    }
}
