namespace Engine;

/// <summary>
/// Counts what goes on beside the frames and ends by itself, such as requests, so that a clock of its own can wait for it.
/// </summary>
public static class Outside
{
    private static readonly object Gate = new();
    private static int running;

    /// <summary>
    /// Puts a request or a new line on its way: at once, unless somebody wants them one after the other, between the frames.
    /// </summary>
    public static Action<Action> Dispatch { get; set; } = static start => start();

    /// <summary>Something begins; disposing the result ends it.</summary>
    public static IDisposable Begin()
    {
        lock (Gate)
            running++;
        return new Errand();
    }

    /// <summary>How many things are on their way.</summary>
    public static int Running
    {
        get
        {
            lock (Gate)
                return running;
        }
    }

    /// <summary>Waits until no more than so many are running; false when nothing at all ended for so long.</summary>
    public static bool Settle(TimeSpan patience, int except = 0)
    {
        lock (Gate)
            while (running > except)
                if (!Monitor.Wait(Gate, patience))
                    return false;
        return true;
    }

    private sealed class Errand : IDisposable
    {
        private bool isOver;

        public void Dispose()
        {
            lock (Gate)
            {
                if (isOver)
                    return;
                isOver = true;
                running--;
                Monitor.PulseAll(Gate);
            }
        }
    }
}
