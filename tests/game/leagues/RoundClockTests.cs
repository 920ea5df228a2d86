namespace Game.Tests.Leagues;

public sealed class RoundClockTests : AppWorld
{
    /// <summary>
    /// 20 seconds of bets, seen 5 seconds after they have arrived. The clocks differ by so much; up to some seconds that is the way.
    /// </summary>
    [Theory]
    [InlineData(0, 15)]
    [InlineData(3, 12)]
    [InlineData(3600, 15)]
    [InlineData(-7200, 15)]
    public void A_clock_that_is_wrong_moves_no_bets(long difference, long left)
    {
        var clock = new RoundClock();
        clock.Start(20, 1_000_000, 1_000_000 + difference);
        Time.Advance(TimeSpan.FromSeconds(5));
        Loop.Step();

        Assert.Equal(left, clock.Left);
    }
}
