namespace Game.Tests;

/// <summary>The handlers of the app's messages, which outlive a test.</summary>
internal static class Listeners
{
    /// <summary>Takes all of them away, so that the next test's messages reach nothing of this one.</summary>
    public static void Forget()
    {
        foreach (var message in Enum.GetValues<UIEventUsage>())
            EventTrigger.UnRegisterAllMessageHandler((int)message);
    }
}
