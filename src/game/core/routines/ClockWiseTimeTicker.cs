namespace Corvane;

/// <summary>Counts up until it is unregistered.</summary>
internal sealed class ClockWiseTimeTicker(float spaceTime, Action<float, int> callback) : BaseTimeTicker(spaceTime, callback)
{
    public override void TimeTicked() => CallIfDue(m_CurrentTime);
}
