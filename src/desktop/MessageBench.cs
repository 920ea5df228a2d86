using Corvane;

namespace Desktop;

/// <summary>Measures the message bus as the app loads it: 300 messages, 600 handlers, two values each.</summary>
public static class MessageBench
{
    private const int FirstNumber = 1_000_000;
    private const int Messages = 300;
    private const int HandlersPerMessage = 2;
    private const int Rounds = 10_000;

    private static long received;

    /// <summary>One line: the cost of a call through the bus and of the same delegate called directly, and what a raise allocates.</summary>
    public static string Run()
    {
        MessageHandler<string, int> handler = Receive;
        Each(message =>
        {
            for (var i = 0; i < HandlersPerMessage; i++)
                EventTrigger.RegisterMessageHandler(message, handler);
        });

        Action<int> raise = static message => EventTrigger.TriggerMessage(message, "text", message);
        Action<int> call = message =>
        {
            for (var i = 0; i < HandlersPerMessage; i++)
                handler(message, "text", message);
        };
        // The first turn lets the runtime compile the loops for speed.
        Measure(raise);
        Measure(call);
        var (raised, bytes) = Measure(raise);
        var (called, _) = Measure(call);

        Each(static message => EventTrigger.UnRegisterAllMessageHandler(message));
        return $"message bus: {raised:0.0} ns a handler, called directly {called:0.0} ns; {bytes} bytes allocated";
    }

    private static (double Nanoseconds, long Bytes) Measure(Action<int> act)
    {
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var start = TimeProvider.System.GetTimestamp();
        for (var round = 0; round < Rounds; round++)
            Each(act);
        var end = TimeProvider.System.GetTimestamp();
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        return (TimeProvider.System.GetElapsedTime(start, end).TotalNanoseconds / Rounds / Messages / HandlersPerMessage, allocated);
    }

    private static void Each(Action<int> act)
    {
        for (var message = FirstNumber; message < FirstNumber + Messages; message++)
            act(message);
    }

    private static void Receive(int enumValue, string text, int value) => received += text.Length + value;
}
