namespace Corvane;

/// <summary>Counts down; at 0 it calls back once more and ends.</summary>
internal sealed class CountDownTimeTicker(float spaceTime, float deadTime, Action<float, int> callback)
    : BaseTimeTicker(spaceTime, callback)
{
    /// <summary>The seconds left.</summary>
    private float m_DeadTime => deadTime - m_CurrentTime;

    public override void TimeTicked()
    {
        if (m_DeadTime > 0)
        {
            CallIfDue(m_DeadTime);
            return;
        }
        TimeTickUtility.S_Instance.UnRegisterTimer_Delay(m_HashCode);
        Call(0);
    }
}
