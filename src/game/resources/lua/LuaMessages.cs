namespace Corvane;

/// <summary>The messages of the app that scripts listen to.</summary>
internal static class LuaMessages
{
    private static readonly List<(int Message, LuaFunction Listener)> s_Listeners = [];

    /// <summary>Only from the first listener on does a message cost the packing of its values.</summary>
    public static void Listen(int message, LuaFunction listener)
    {
        if (s_Listeners.Count == 0)
            EventTrigger.Raised += Tell;
        s_Listeners.Add((message, listener));
    }

    public static void Clear()
    {
        s_Listeners.Clear();
        EventTrigger.Raised -= Tell;
    }

    private static void Tell(int message, object?[] values)
    {
        // A listener may bring others, which begin with the next message.
        var count = s_Listeners.Count;
        for (var index = 0; index < count && index < s_Listeners.Count; index++)
            if (s_Listeners[index].Message == message)
                s_Listeners[index].Listener.CallSafely(values);
    }
}
