using Engine;

namespace Corvane;

/// <summary>A timer of <see cref="TimeTickUtility"/>.</summary>
internal abstract class BaseTimeTicker(float spaceTime, Action<float, int> callback)
{
    private static int s_LastHashCode;
    private float m_LastRecordTime = Clock.RealTime;

    /// <summary>The timer's id, never 0.</summary>
    public int m_HashCode { get; } = ++s_LastHashCode;

    public bool m_IsEnable { get; private set; } = true;

    public void DeleteTimer() => m_IsEnable = false;

    /// <summary>Once a frame.</summary>
    public abstract void TimeTicked();

    protected void Call(float time) => callback(time, m_HashCode);

    /// <summary>Calls back if the interval has passed since the last time.</summary>
    protected void CallIfDue(float time)
    {
        if (Clock.RealTime - m_LastRecordTime < spaceTime)
            return;
        Call(time);
        m_LastRecordTime = Clock.RealTime;
    }
}

/// <summary>Counts up until it is unregistered.</summary>
internal sealed class ClockWiseTimeTicker(float spaceTime, Action<float, int> callback) : BaseTimeTicker(spaceTime, callback)
{
    private readonly float m_StartTime = Clock.RealTime;

    public override void TimeTicked() => CallIfDue(Clock.RealTime - m_StartTime);
}

/// <summary>Counts down; at 0 it calls back once more and ends.</summary>
internal sealed class CountDownTimeTicker(float spaceTime, float deadTime, Action<float, int> callback) : BaseTimeTicker(spaceTime, callback)
{
    private readonly float m_EndTime = Clock.RealTime + deadTime;

    public override void TimeTicked()
    {
        var left = m_EndTime - Clock.RealTime;
        if (left > 0)
        {
            CallIfDue(left);
            return;
        }
        DeleteTimer();
        Call(0);
    }
}
