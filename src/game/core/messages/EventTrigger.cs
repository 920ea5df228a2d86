/*
 * Keeps one HandlerList per message number in a static dictionary. Registering wraps the delegate
 * in a HandlerRecord with its parameter count and appends it. Each TriggerMessage overload packs
 * its arguments into a Message struct for Raise, which has PassToAll walk the list and then
 * notifies Raised. The struct decides whether a record fits, by parameter count and exact delegate
 * type. Handlers may register, unregister and raise again during a walk, because the list counts
 * its open walks and compacts only after the outermost one. Nothing here takes a lock.
 */
namespace Corvane;

/// <summary>
/// The message bus: whoever raises a numbered message reaches all handlers of that number that take the same values,
/// the newest first, before the call returns. Main thread only.
/// </summary>
public static class EventTrigger
{
    /// <summary>
    /// The first registration of a number makes its list, which stays here even when it is emptied
    /// later.
    /// </summary>
    private static readonly Dictionary<int, HandlerList> S_Handlers = [];

    /// <summary>Hears every message with all its values, after its handlers. Scripts listen by it.</summary>
    internal static event Action<int, object?[]>? Raised;

    public static void RegisterMessageHandler(int enumValue, MessageHandler process) =>
        Register(enumValue, HandlerTypeEnum.None_Paramter, process);

    public static void RegisterMessageHandler<T>(int enumValue, MessageHandler<T> process) =>
        Register(enumValue, HandlerTypeEnum.One_Parameter, process);

    public static void RegisterMessageHandler<T, V>(int enumValue, MessageHandler<T, V> process) =>
        Register(enumValue, HandlerTypeEnum.Two_Parameter, process);

    public static void RegisterMessageHandler<T, V, W>(int enumValue, MessageHandler<T, V, W> process) =>
        Register(enumValue, HandlerTypeEnum.Three_Parameter, process);

    public static void RegisterMessageHandler<T, V, W, U>(int enumValue, MessageHandler<T, V, W, U> process) =>
        Register(enumValue, HandlerTypeEnum.Four_Parameter, process);

    /// <summary>Takes away the newest registration of this handler; false when there is none.</summary>
    public static bool UnRegisterMessageHandler(int enumValue, MessageHandler? process) => UnRegister(enumValue, process);

    public static bool UnRegisterMessageHandler<T>(int enumValue, MessageHandler<T>? process) => UnRegister(enumValue, process);

    public static bool UnRegisterMessageHandler<T, V>(int enumValue, MessageHandler<T, V>? process) => UnRegister(enumValue, process);

    public static bool UnRegisterMessageHandler<T, V, W>(int enumValue, MessageHandler<T, V, W>? process)
    {
        // Only logs; the null still goes on to UnRegister, which returns false for it.
        if (process is null)
            Debug.LogError("UnRegisterMessageHandler<T,V,W> Fail,Parameter is null");
        return UnRegister(enumValue, process);
    }

    public static bool UnRegisterMessageHandler<T, V, W, U>(int enumValue, MessageHandler<T, V, W, U>? process)
    {
        if (process is null)
            Debug.LogError("UnRegisterMessageHandler<T,V,W,U> Fail,Parameter is null");
        return UnRegister(enumValue, process);
    }

    /// <summary>Takes away all handlers of a message.</summary>
    public static bool UnRegisterAllMessageHandler(int enumValue)
    {
        if (S_Handlers.TryGetValue(enumValue, out var handlers))
            handlers.Clear();
        // True also when the number had no list to clear.
        return true;
    }

    public static void TriggerMessage(int enumValue) =>
        Raise(enumValue, new Message());

    /// <summary>
    /// T is the static type of the argument, not its runtime type: TriggerMessage(5, 1) raises with
    /// int, so a handler of message 5 that takes long or object is passed over without an error.
    /// </summary>
    public static void TriggerMessage<T>(int enumValue, T parameter1) =>
        Raise(enumValue, new Message<T>(parameter1));

    public static void TriggerMessage<T, V>(int enumValue, T parameter1, V parameter2) =>
        Raise(enumValue, new Message<T, V>(parameter1, parameter2));

    public static void TriggerMessage<T, V, W>(int enumValue, T parameter1, V parameter2, W parameter3) =>
        Raise(enumValue, new Message<T, V, W>(parameter1, parameter2, parameter3));

    public static void TriggerMessage<T, V, W, U>(int enumValue, T parameter1, V parameter2, W parameter3, U parameter4) =>
        Raise(enumValue, new Message<T, V, W, U>(parameter1, parameter2, parameter3, parameter4));

    private static void Register(int enumValue, HandlerTypeEnum type, Delegate? process)
    {
        if (!S_Handlers.TryGetValue(enumValue, out var handlers))
            S_Handlers[enumValue] = handlers = new HandlerList();
        // Appended without a check for duplicates: a handler registered twice is called twice per
        // raise and needs two removals.
        handlers.Add(new HandlerRecord(type, process));
    }

    private static bool UnRegister(int enumValue, Delegate? process) =>
        process is not null && S_Handlers.TryGetValue(enumValue, out var handlers) && handlers.Remove(process);

    private static void Raise<TMessage>(int enumValue, in TMessage message) where TMessage : struct, IMessage
    {
        if (S_Handlers.TryGetValue(enumValue, out var handlers))
            PassToAll(enumValue, handlers, message);
        // Values builds an array and boxes value types, work that is skipped while nothing
        // listens. The call lies outside the try in PassToAll, so an exception from a listener
        // reaches whoever raised the message.
        Raised?.Invoke(enumValue, message.Values);
    }

    private static void PassToAll<TMessage>(int enumValue, HandlerList handlers, in TMessage message) where TMessage : struct, IMessage
    {
        // Counting down from an index fixed at the start leaves out handlers added meanwhile. An
        // empty list gives -1: no step runs, but EndWalk still balances BeginWalk.
        for (var index = handlers.BeginWalk(); index >= 0; index--)
        {
            // Caught per handler, so one that throws keeps neither the older ones from their call
            // nor EndWalk from running. Without EndWalk, mWalks would stay above 0 and cleared
            // records would pile up.
            try
            {
                message.PassEvent(enumValue, handlers[index]);
            }
            catch (Exception exception)
            {
                Debug.LogError("PassEvent Exception enumvALUE={0}   E={1}", enumValue, exception);
            }
        }
        handlers.EndWalk();
    }

    /// <summary>The values of one raise. As a struct it costs no allocation, and each handler gets the values in their own types.</summary>
    private interface IMessage
    {
        /// <summary>Calls the handler if it takes exactly these values.</summary>
        void PassEvent(int enumValue, HandlerRecord record);

        object?[] Values { get; }
    }

    private readonly struct Message : IMessage
    {
        public object?[] Values => [];

        public void PassEvent(int enumValue, HandlerRecord record)
        {
            // A cleared record also has the type None_Paramter; it is its null function that fails
            // the pattern and gets it skipped.
            if (record.HandlerType == HandlerTypeEnum.None_Paramter && record.HandlerFunction is MessageHandler handler)
                handler(enumValue);
        }
    }

    private readonly struct Message<T>(T parameter1) : IMessage
    {
        public object?[] Values => [parameter1];

        public void PassEvent(int enumValue, HandlerRecord record)
        {
            if (record.HandlerType == HandlerTypeEnum.One_Parameter && record.HandlerFunction is MessageHandler<T> handler)
                handler(enumValue, parameter1);
        }
    }

    private readonly struct Message<T, V>(T parameter1, V parameter2) : IMessage
    {
        public object?[] Values => [parameter1, parameter2];

        public void PassEvent(int enumValue, HandlerRecord record)
        {
            if (record.HandlerType == HandlerTypeEnum.Two_Parameter && record.HandlerFunction is MessageHandler<T, V> handler)
                handler(enumValue, parameter1, parameter2);
        }
    }

    private readonly struct Message<T, V, W>(T parameter1, V parameter2, W parameter3) : IMessage
    {
        public object?[] Values => [parameter1, parameter2, parameter3];

        public void PassEvent(int enumValue, HandlerRecord record)
        {
            if (record.HandlerType == HandlerTypeEnum.Three_Parameter && record.HandlerFunction is MessageHandler<T, V, W> handler)
                handler(enumValue, parameter1, parameter2, parameter3);
        }
    }

    private readonly struct Message<T, V, W, U>(T parameter1, V parameter2, W parameter3, U parameter4) : IMessage
    {
        public object?[] Values => [parameter1, parameter2, parameter3, parameter4];

        public void PassEvent(int enumValue, HandlerRecord record)
        {
            if (record.HandlerType == HandlerTypeEnum.Four_Parameter && record.HandlerFunction is MessageHandler<T, V, W, U> handler)
                handler(enumValue, parameter1, parameter2, parameter3, parameter4);
        }
    }

    /// <summary>
    /// The handlers of one message, oldest first. While they are being called nothing moves: a removed one leaves an empty record
    /// until the outermost walk ends, so that each handler is called once, however the others come and go.
    /// </summary>
    private sealed class HandlerList
    {
        private readonly List<HandlerRecord> mRecords = [];
        /// <summary>
        /// Walks now open, more than 1 when a handler raises the same message again. While it is
        /// above 0, no index may shift.
        /// </summary>
        private int mWalks;
        /// <summary>
        /// Set when a removal during a walk left a cleared record, so that EndWalk scans the list
        /// only then.
        /// </summary>
        private bool mHasGaps;

        public HandlerRecord this[int index] => mRecords[index];

        public void Add(HandlerRecord record) => mRecords.Add(record);

        public bool Remove(Delegate process)
        {
            for (var index = mRecords.Count - 1; index >= 0; index--)
            {
                // Delegates are equal when target and method are, so a new delegate made from the
                // same method finds the registration. Cleared records hold null and do not match.
                if (!process.Equals(mRecords[index].HandlerFunction))
                    continue;
                RemoveAt(index);
                return true;
            }
            return false;
        }

        public void Clear()
        {
            // From the end, so that outside a walk each removal takes the last record and shifts
            // no other.
            for (var index = mRecords.Count - 1; index >= 0; index--)
                RemoveAt(index);
        }

        /// <summary>Gives the newest index to begin with; what is added from now on lies beyond it.</summary>
        public int BeginWalk()
        {
            mWalks++;
            return mRecords.Count - 1;
        }

        public void EndWalk()
        {
            mWalks--;
            // Example: of A, B, C the newest, C, removes B and adds D. Record 1 is cleared, the
            // walk skips it, calls A at 0 and ends, and the list becomes A, C, D. An inner walk
            // returns here and leaves the compacting to the outer one.
            if (mWalks > 0 || !mHasGaps)
                return;
            mRecords.RemoveAll(static record => record.HandlerFunction is null);
            mHasGaps = false;
        }

        private void RemoveAt(int index)
        {
            if (mWalks == 0)
            {
                mRecords.RemoveAt(index);
                return;
            }
            // Empties the record object inside its slot, so the indexes of open walks still hold
            // and a handler not yet reached gets no call.
            mRecords[index].ClearHandlerRecord();
            mHasGaps = true;
        }
    }
}
