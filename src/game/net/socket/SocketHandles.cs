namespace Qel.Brenlo;

/// <summary>Who waits for which command of a game room, for every thread.</summary>
public sealed class SocketHandles
{
    private readonly Lock mGate = new();
    private readonly Dictionary<int, List<SocketClient.HandleRequest>> mLists = [];

    /// <summary>Adds the handler of a request, which is called once.</summary>
    public void AddRequest(int command, SocketClient.HandleRequest handler)
    {
        lock (mGate)
            ListOf(command).Add(handler);
    }

    /// <summary>Adds a handler that stays. It stands there once, however often it is added.</summary>
    public void AddPush(int command, SocketClient.HandleRequest handler)
    {
        lock (mGate)
        {
            var list = ListOf(command);
            if (!list.Exists(known => known.Handle == handler.Handle))
                list.Add(handler);
        }
    }

    public void Remove(int command, SocketClient.SocketHandle handle)
    {
        lock (mGate)
            ListOf(command).RemoveAll(known => known.Handle == handle);
    }

    /// <summary>
    /// The handlers that a message of the command goes to, the newest first. Those of requests have had their answer with it.
    /// </summary>
    public SocketClient.HandleRequest[] Take(int command)
    {
        lock (mGate)
        {
            if (!mLists.TryGetValue(command, out var list))
                return [];
            var handlers = list.ToArray();
            Array.Reverse(handlers);
            list.RemoveAll(static handler => !handler.mIsPushMessage);
            return handlers;
        }
    }

    /// <summary>Nobody waits for an answer any more.</summary>
    public void ForgetRequests()
    {
        lock (mGate)
            foreach (var list in mLists.Values)
                list.RemoveAll(static handler => !handler.mIsPushMessage);
    }

    /// <summary>The commands with a request that fits.</summary>
    public List<int> Waiting(Func<SocketClient.HandleRequest, bool> fits)
    {
        lock (mGate)
            return [.. from entry in mLists
                   where entry.Value.Exists(handler => !handler.mIsPushMessage && fits(handler))
                   select entry.Key];
    }

    private List<SocketClient.HandleRequest> ListOf(int command) =>
        mLists.TryGetValue(command, out var list) ? list : mLists[command] = [];
}
