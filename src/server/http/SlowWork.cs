namespace Server;

/// <summary>
/// What one request must hash, decode or draw. Nobody else could play meanwhile if that held the database, so the handler is broken off
/// where it asks for a result, the work is done outside, and the handler runs once more and finds it.
/// </summary>
internal sealed class SlowWork
{
    // Whoever floods the server with such requests leaves most processors to the others.
    private static readonly SemaphoreSlim Turns = new(Math.Max(1, Environment.ProcessorCount / 4));

    private readonly Dictionary<string, object?> results = [];

    /// <summary>The result of the work of this name, or the end of this run of the handler.</summary>
    public T Result<T>(string name, Func<T> work) =>
        results.TryGetValue(name, out var result) ? (T)result! : throw new Wanted(name, () => work());

    /// <summary>Runs a transaction until it has found all that it asks for.</summary>
    public async Task<T> Around<T>(Func<T> transaction)
    {
        while (true)
        {
            try
            {
                return transaction();
            }
            catch (Wanted wanted)
            {
                await Turns.WaitAsync();
                try
                {
                    results[wanted.Name] = await Task.Factory.StartNew(
                        wanted.Work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
                }
                finally
                {
                    Turns.Release();
                }
            }
        }
    }

    private sealed class Wanted(string name, Func<object?> work) : Exception
    {
        public string Name => name;

        public Func<object?> Work => work;
    }
}
