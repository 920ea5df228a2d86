namespace Corvane;

/// <summary>The app's timers by id. They go by real time, so that a countdown is right after a pause in the background.</summary>
public sealed class TimeTickUtility : Single<TimeTickUtility>, IUpdateCountTick
{
    private readonly OrderedDictionary<int, BaseTimeTicker> m_AllTimerCallback = [];
    private readonly List<BaseTimeTicker> m_AllDeadTimers = [];

    public uint TickPerUpdateCount => 1;

    /// <summary>Calls back every interval with the seconds since now and the timer's id, which is returned too and is never 0.</summary>
    public int RegisterTimer(float spaceTime, Action<float, int> callback) => Add(new ClockWiseTimeTicker(spaceTime, callback));

    /// <summary>Calls back every interval with the seconds left, and at the end once with 0.</summary>
    public int RegisterCountDownTimer(float spaceTime, float deadTime, Action<float, int> callback) =>
        Add(new CountDownTimeTicker(spaceTime, deadTime, callback));

    /// <summary>Ends a timer at once; it is forgotten with the next tick. An unknown id does nothing.</summary>
    public void UnRegisterTimer_Delay(int hashCode)
    {
        if (!m_AllTimerCallback.TryGetValue(hashCode, out var timer))
            return;
        timer.DeleteTimer();
        m_AllDeadTimers.Add(timer);
    }

    public void UpdateTick(float currentTime) => UpdateAllTickers();

    /// <summary>What a callback registers starts with the next tick.</summary>
    private void UpdateAllTickers()
    {
        foreach (var timer in m_AllDeadTimers)
            m_AllTimerCallback.Remove(timer.m_HashCode);
        m_AllDeadTimers.Clear();

        var count = m_AllTimerCallback.Count;
        for (var index = 0; index < count; index++)
            if (m_AllTimerCallback.GetAt(index).Value is { m_IsEnable: true } timer)
                timer.TimeTicked();
    }

    private int Add(BaseTimeTicker timer)
    {
        timer.InitialTimer();
        m_AllTimerCallback.Add(timer.m_HashCode, timer);
        return timer.m_HashCode;
    }
}
