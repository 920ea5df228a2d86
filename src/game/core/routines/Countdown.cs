namespace Corvane;

/// <summary>
/// A timer that its owner starts and stops: tells every second how long there is still to wait, and at last that the time is up.
/// </summary>
internal sealed class Countdown
{
    private int mTimerHashCode;

    /// <summary>Begins anew. The action gets whole seconds, first after one has passed; zero comes once, at the end.</summary>
    public void Start(long seconds, Action<TimeSpan> tick)
    {
        Stop();
        mTimerHashCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(1, seconds,
            (left, _) => tick(TimeSpan.FromSeconds(MathF.Ceiling(left))));
    }

    public void Stop() => TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerHashCode);
}
