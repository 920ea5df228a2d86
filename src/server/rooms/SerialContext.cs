/*
 * Chains steps from any thread into one queue, which at most one thread pool item drains at a
 * time. Run and Post both go through Add, whose counter decides when a drain must start. The
 * context is current during a drain, so an await inside a step normally posts its continuation
 * back as a later step.
 */
using System.Collections.Concurrent;

namespace Server;

/// <summary>
/// Lets the code of a room run one step at a time: commands, timers and whatever follows an <c>await</c>. A room therefore
/// needs no locks.
/// </summary>
internal sealed class SerialContext(Work work, Action<string> log) : SynchronizationContext
{
    private readonly ConcurrentQueue<Action> steps = [];
    /// <summary>
    /// Steps queued or still running; zero means that nobody drains.
    /// </summary>
    private int waiting;

    public override void Post(SendOrPostCallback callback, object? state) => Add(() => callback(state));

    public override void Send(SendOrPostCallback callback, object? state) =>
        throw new NotSupportedException("Nobody may wait for a room: it could be waiting for him.");

    /// <summary>Runs a step when its turn comes.</summary>
    public Task Run(Action step)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Add(() =>
        {
            try
            {
                step();
            }
            finally
            {
                // Also after a throw: the caller's task still succeeds, and the fault goes on to
                // the log in Drain.
                done.SetResult();
            }
        });
        return done.Task;
    }

    private void Add(Action step)
    {
        work.Begin();
        steps.Enqueue(step);
        // Counted only once queued, so the drain finds a step for each count. Only the change from
        // 0 to 1 starts one.
        if (Interlocked.Increment(ref waiting) == 1)
            ThreadPool.UnsafeQueueUserWorkItem(static context => context.Drain(), this, preferLocal: false);
    }

    private void Drain()
    {
        var outside = Current;
        SetSynchronizationContext(this);
        try
        {
            do
            {
                steps.TryDequeue(out var step);
                try
                {
                    step!();
                }
                catch (Exception fault)
                {
                    log($"A room went on after a fault: {fault}");
                }
                // The step stays counted until here, so one it adds itself makes 2 and starts no
                // second drain.
                work.End();
            }
            while (Interlocked.Decrement(ref waiting) > 0);
        }
        finally
        {
            SetSynchronizationContext(outside);
        }
    }
}
