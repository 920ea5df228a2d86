namespace Corvane;

/// <summary>Runs callbacks in every frame, and announces the back key. It stands in the start scene.</summary>
public sealed class AppModuleTickManager : SingleMono<AppModuleTickManager>
{
    /// <summary>Run every frame.</summary>
    public static List<Action?> mUpdateCallbackEvent { get; } = [];

    /// <summary>Run at every fixed step.</summary>
    public static List<Action?> mFixedUpdateCallbackEvent { get; } = [];

    /// <summary>Run after everything else in a frame.</summary>
    public static List<Action?> mLateUpdateCallbackEvent { get; } = [];

    /// <summary>Adds a callback, once.</summary>
    public static void AddUpdateCallback(Action? callback) => Add(mUpdateCallbackEvent, callback);

    public static void AddFixedUpdateCallback(Action? callback) => Add(mFixedUpdateCallbackEvent, callback);

    public static void AddLateUpdateCallback(Action? callback) => Add(mLateUpdateCallbackEvent, callback);

    public static void RemoveUpdateCallback(Action? callback) => Remove(mUpdateCallbackEvent, callback);

    public static void RemoveFixedUpdateCallback(Action? callback) => Remove(mFixedUpdateCallbackEvent, callback);

    public static void RemoveLateUpdateCallback(Action? callback) => Remove(mLateUpdateCallbackEvent, callback);

    /// <summary>Calls the callbacks of a list, the newest first. Those added meanwhile wait for the next run.</summary>
    public static void TriggerUpdateCallback(List<Action?>? callbacks)
    {
        if (callbacks is null)
            return;
        for (var index = callbacks.Count - 1; index >= 0; index--)
            Take(callbacks, index)?.Invoke();
    }

    protected override void OnFrame()
    {
        TriggerUpdateCallback(mUpdateCallbackEvent);
        if (Input.KeyPressed(Key.Escape) || Input.KeyPressed(Key.Return))
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnBackKey);
    }

    protected override void OnFixedStep() => TriggerUpdateCallback(mFixedUpdateCallbackEvent);

    protected override void OnLateFrame() => TriggerUpdateCallback(mLateUpdateCallbackEvent);

    // The lines to the game rooms come and go on a thread of their own, hence the locks.

    /// <summary>The callback at a place, if the list still reaches so far; an empty place goes.</summary>
    private static Action? Take(List<Action?> callbacks, int index)
    {
        lock (callbacks)
        {
            if (index >= callbacks.Count)
                return null;
            var callback = callbacks[index];
            if (callback is null)
                callbacks.RemoveAt(index);
            return callback;
        }
    }

    private static void Add(List<Action?> callbacks, Action? callback)
    {
        lock (callbacks)
            if (callback is not null && !callbacks.Contains(callback))
                callbacks.Add(callback);
    }

    // The entry stays, empty, until the next run: while a list runs none may move, or another would be called twice.
    private static void Remove(List<Action?> callbacks, Action? callback)
    {
        if (callback is null)
            return;
        lock (callbacks)
        {
            var index = callbacks.LastIndexOf(callback);
            if (index >= 0)
                callbacks[index] = null;
        }
    }
}
