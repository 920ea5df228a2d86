/*
 * Checks that WakefulTime measures a 20 ms sleep as at least 19 ms and at most 1 ms beyond the
 * system clock's enclosing span.
 */
namespace Engine.Tests;

public class WakefulTimeTests
{
    [Fact]
    public void ItsTimeStampsGoOnWithThoseOfTheSystem()
    {
        var time = new WakefulTime();
        var systemStart = TimeProvider.System.GetTimestamp();
        var start = time.GetTimestamp();
        Thread.Sleep(20);
        var passed = time.GetElapsedTime(start);

        Assert.InRange(passed.TotalMilliseconds, 19, TimeProvider.System.GetElapsedTime(systemStart).TotalMilliseconds + 1);
    }
}
