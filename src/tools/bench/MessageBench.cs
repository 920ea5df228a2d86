/*
 * Registers one handler twice for each of 300 message numbers and compares raising them through
 * EventTrigger with calling the delegate directly. Ratio also counts the bytes allocated by one
 * full pass, and any at all turn the result into infinity.
 */
using Corvane;

namespace Tools;

/// <summary>Measures the message bus as the app loads it: 300 messages, 600 handlers, two values each.</summary>
internal static class MessageBench
{
    private const int FirstNumber = 1_000_000;
    private const int Messages = 300;
    private const int HandlersPerMessage = 2;

    private static long received;

    /// <summary>A call through the bus in calls of the same delegate; endless if raising allocates.</summary>
    public static double Ratio()
    {
        MessageHandler<string, int> handler = Receive;
        Each(message =>
        {
            for (var i = 0; i < HandlersPerMessage; i++)
                EventTrigger.RegisterMessageHandler(message, handler);
        });
        // An uncounted pass, so that what is allocated only on first use stays out of the count
        // below.
        Each(Raise);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        Each(Raise);
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;

        // Both sides make 600 handler calls with equal values: one raise per message here, two
        // direct calls there.
        var ratio = Bench.Compare(static () => Each(Raise), () => Each(message =>
        {
            for (var i = 0; i < HandlersPerMessage; i++)
                handler(message, "text", message);
        }), 2000);
        Each(static message => EventTrigger.UnRegisterAllMessageHandler(message));
        return allocated == 0 ? ratio : double.PositiveInfinity;
    }

    private static void Raise(int message) => EventTrigger.TriggerMessage(message, "text", message);

    private static void Each(Action<int> act)
    {
        for (var message = FirstNumber; message < FirstNumber + Messages; message++)
            act(message);
    }

    private static void Receive(int enumValue, string text, int value) => received += text.Length + value;
}
