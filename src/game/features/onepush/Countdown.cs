using Corvane;

namespace Qel.Brenlo;

/// <summary>Tells every second how long there is still to wait, and at last that the time is up.</summary>
internal sealed class Countdown
{
    private int mTimerHashCode;

    /// <summary>Begins anew; the action gets whole seconds, the last time none.</summary>
    public void Start(long seconds, Action<TimeSpan> tick)
    {
        Stop();
        mTimerHashCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(1, seconds, (left, id) =>
        {
            if (id == mTimerHashCode)
                tick(TimeSpan.FromSeconds(MathF.Ceiling(left)));
        });
    }

    public void Stop()
    {
        if (mTimerHashCode != 0)
            TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerHashCode);
        mTimerHashCode = 0;
    }
}
