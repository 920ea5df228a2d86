using Engine.Tests;

namespace Game.Tests.Core;

public class TimerTests : World
{
    private readonly List<float> mCalls = [];

    public override void Dispose()
    {
        TimeTickUtility.S_Instance.DisposeInstance();
        base.Dispose();
    }

    [Fact]
    public void A_countdown_calls_each_interval_and_once_at_its_end()
    {
        TimeTickUtility.S_Instance.RegisterCountDownTimer(1, 3, Note);
        Ticks(29);
        Assert.Empty(mCalls);
        Ticks(90);

        Assert.Equal(3, mCalls.Count);
        Assert.Equal(2, mCalls[0], 0.1f);
        Assert.Equal(1, mCalls[1], 0.1f);
        Assert.Equal(0, mCalls[2]);
    }

    [Fact]
    public void A_countdown_is_right_after_a_pause_in_the_background()
    {
        TimeTickUtility.S_Instance.RegisterCountDownTimer(1, 100, Note);
        Loop.SetFocus(false);
        Time.Advance(TimeSpan.FromSeconds(40));
        Loop.SetFocus(true);
        var late = 0;
        TimeTickUtility.S_Instance.RegisterCountDownTimer(1, 10, (_, _) => late++);
        Ticks(1);

        Assert.Equal(60, Assert.Single(mCalls), 0.1f);
        Assert.Equal(0, late);
    }

    [Fact]
    public void Timers_may_come_and_go_in_a_callback()
    {
        var timers = TimeTickUtility.S_Instance;
        var other = 0;
        var own = timers.RegisterTimer(0, (_, id) =>
        {
            mCalls.Add(id);
            timers.UnRegisterTimer_Delay(id);
            timers.UnRegisterTimer_Delay(other);
            timers.RegisterCountDownTimer(1, 0, (_, _) => mCalls.Add(-1));
        });
        other = timers.RegisterTimer(0, Note);
        timers.UnRegisterTimer_Delay(0);
        Ticks(1);
        Assert.Equal([own], mCalls);
        Ticks(3);
        Assert.Equal([own, -1], mCalls);
        Assert.NotEqual(0, own);
    }

    [Fact]
    public void A_callback_that_fails_keeps_the_later_timers_waiting_for_one_frame_only()
    {
        TimeTickUtility.S_Instance.RegisterTimer(1, static (_, _) => throw new InvalidOperationException());
        TimeTickUtility.S_Instance.RegisterTimer(1, Note);
        Frames(45);

        Assert.Throws<InvalidOperationException>(() => Ticks(1));
        Ticks(1);

        Assert.Equal(47 / 30f, Assert.Single(mCalls), 0.001f);
    }

    private void Note(float time, int id) => mCalls.Add(time);

    private void Ticks(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Frames();
            TimeTickUtility.S_Instance.UpdateTick(Clock.RealTime);
        }
    }
}
