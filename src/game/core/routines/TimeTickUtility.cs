namespace Corvane;

/// <summary>The app's timers by id. They go by real time, so that a countdown is right after a pause in the background.</summary>
public sealed class TimeTickUtility : Single<TimeTickUtility>, IUpdateCountTick
{
    private readonly List<BaseTimeTicker> m_AllTimers = [];

    public uint TickPerUpdateCount => 1;

    /// <summary>Calls back every interval with the seconds since now and the timer's id, which is returned too and is never 0.</summary>
    public int RegisterTimer(float spaceTime, Action<float, int> callback) => Add(new ClockWiseTimeTicker(spaceTime, callback));

    /// <summary>Calls back every interval with the seconds left, and at the end once with 0.</summary>
    public int RegisterCountDownTimer(float spaceTime, float deadTime, Action<float, int> callback) =>
        Add(new CountDownTimeTicker(spaceTime, deadTime, callback));

    /// <summary>Ends a timer at once; it leaves the list with the next tick. An unknown id does nothing.</summary>
    public void UnRegisterTimer_Delay(int hashCode) => m_AllTimers.Find(timer => timer.m_HashCode == hashCode)?.DeleteTimer();

    /// <summary>Once a frame. What a callback registers starts with the next tick.</summary>
    public void UpdateTick(float currentTime)
    {
        m_AllTimers.RemoveAll(static timer => !timer.m_IsEnable);
        var count = m_AllTimers.Count;
        for (var index = 0; index < count; index++)
            if (m_AllTimers[index].m_IsEnable)
                m_AllTimers[index].TimeTicked();
    }

    private int Add(BaseTimeTicker timer)
    {
        m_AllTimers.Add(timer);
        return timer.m_HashCode;
    }
}
