using Microsoft.Extensions.Time.Testing;

namespace Server.Tests;

public class IdleTests
{
    [Fact]
    public async Task A_server_that_nobody_visits_sets_no_timer()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-server-");
        var time = new CountingTime();
        try
        {
            ServerOptions options = new() { Data = folder.FullName, Assets = Repository.Assets, Time = time, UseFreePorts = true };
            await using var server = await GameServer.Start(options);

            Assert.True(server.WaitUntilDone(TimeSpan.FromSeconds(10)));
            Assert.Equal(0, time.Timers);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private sealed class CountingTime : FakeTimeProvider
    {
        private int timers;

        public int Timers => timers;

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            Interlocked.Increment(ref timers);
            return base.CreateTimer(callback, state, dueTime, period);
        }
    }
}
