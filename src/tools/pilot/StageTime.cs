using Microsoft.Extensions.Time.Testing;

namespace Tools;

/// <summary>The one clock of a script. Like a computer's it can be set back, while time stamps only go on.</summary>
internal sealed class StageTime(DateTimeOffset start) : FakeTimeProvider(start)
{
    private TimeSpan takenBack;

    public override long GetTimestamp() => base.GetTimestamp() + takenBack.Ticks;

    public void SetBack(TimeSpan span)
    {
        takenBack += span;
        AdjustTime(GetUtcNow() - span);
    }
}
