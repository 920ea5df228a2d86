namespace Qel.Brenlo;

/// <summary>What a room has yet to answer. A clock that is moved by hand stands still meanwhile.</summary>
internal sealed class OpenCommands
{
    private readonly List<(int Command, IDisposable Errand)> mOpen = [];

    public void Add(int command)
    {
        lock (mOpen)
            mOpen.Add((command, Outside.Begin()));
    }

    /// <summary>The oldest command of this number has had its answer.</summary>
    public void End(int command)
    {
        lock (mOpen)
        {
            var index = mOpen.FindIndex(open => open.Command == command);
            if (index < 0)
                return;
            mOpen[index].Errand.Dispose();
            mOpen.RemoveAt(index);
        }
    }

    /// <summary>No answer comes any more.</summary>
    public void EndAll()
    {
        lock (mOpen)
        {
            mOpen.ForEach(static open => open.Errand.Dispose());
            mOpen.Clear();
        }
    }
}
