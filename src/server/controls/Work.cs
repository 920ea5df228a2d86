namespace Server;

/// <summary>Counts what is being done at the moment, so that a clock that is moved by hand can wait for it.</summary>
internal sealed class Work
{
    private readonly ManualResetEventSlim idle = new(true);
    private readonly Lock gate = new();
    private int count, held;

    /// <summary>How many pieces of work sleep while somebody waits for them.</summary>
    public int Held => Volatile.Read(ref held);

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

    /// <summary>
    /// Lets a piece of work sleep. Meanwhile it does not count, and it counts again the moment the clock has come so far.
    /// </summary>
    /// <param name="givenUp">Says that nobody waits for it any more.</param>
    public async Task Pause(TimeSpan time, TimeProvider clock, CancellationToken givenUp)
    {
        using var hold = CancellationTokenSource.CreateLinkedTokenSource(givenUp);
        Interlocked.Increment(ref held);
        hold.Token.Register(() => Interlocked.Decrement(ref held));
        var over = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        await using var timer = clock.CreateTimer(_ =>
        {
            Begin();
            hold.Cancel();
            over.SetResult();
        }, null, time, Timeout.InfiniteTimeSpan);
        End();
        await over.Task;
    }

    public bool WaitUntilDone(TimeSpan patience) => idle.Wait(patience);
}
