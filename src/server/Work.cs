namespace Server;

/// <summary>Counts what is being done at the moment, so that a clock that is moved by hand can wait for it.</summary>
internal sealed class Work
{
    readonly ManualResetEventSlim idle = new(true);
    readonly Lock gate = new();
    int count;

    public void Begin()
    {
        lock (gate)
            if (count++ == 0)
                idle.Reset();
    }

    public void End()
    {
        lock (gate)
            if (--count == 0)
                idle.Set();
    }

    /// <summary>Lets a piece of work sleep; meanwhile it does not count, and it counts again the moment the clock has come so far.</summary>
    public async Task Pause(TimeSpan time, TimeProvider clock)
    {
        var over = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        await using var timer = clock.CreateTimer(_ =>
        {
            Begin();
            over.SetResult();
        }, null, time, Timeout.InfiniteTimeSpan);
        End();
        await over.Task;
    }

    public bool WaitUntilDone(TimeSpan patience) => idle.Wait(patience);
}
