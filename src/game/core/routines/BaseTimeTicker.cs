namespace Corvane;

/// <summary>A timer of <see cref="TimeTickUtility"/>.</summary>
internal abstract class BaseTimeTicker(float spaceTime, Action<float, int> callback)
{
    private static int s_LastHashCode;

    private readonly Action<float, int> m_CallbackAc = callback;
    private readonly float m_SpaceTime = spaceTime;
    private float m_StartTime;
    private float m_LastRecordTime;

    /// <summary>The timer's id, never 0.</summary>
    public int m_HashCode { get; private set; }

    public bool m_IsEnable { get; private set; }

    /// <summary>Seconds since it was started. They are read off the clock, so a pause before the start does not count.</summary>
    protected float m_CurrentTime => Clock.RealTime - m_StartTime;

    /// <summary>Gives it an id and starts it.</summary>
    public void InitialTimer()
    {
        m_HashCode = ++s_LastHashCode;
        m_IsEnable = true;
        m_StartTime = m_LastRecordTime = Clock.RealTime;
    }

    public void DeleteTimer() => m_IsEnable = false;

    /// <summary>Once a frame.</summary>
    public abstract void TimeTicked();

    protected void Call(float time) => m_CallbackAc(time, m_HashCode);

    /// <summary>Calls back if the interval has passed since the last time, even if that call failed.</summary>
    protected void CallIfDue(float time)
    {
        if (Clock.RealTime - m_LastRecordTime < m_SpaceTime)
            return;
        m_LastRecordTime = Clock.RealTime;
        Call(time);
    }
}
