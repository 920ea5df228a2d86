using System.Collections.Concurrent;
using System.Reflection;

namespace Corvane;

/// <summary>
/// Brings what the device layer tells the app to the components that listen: a message names one of their methods and has one text.
/// It arrives on the main thread, at the beginning of a frame. This stands in the start scene.
/// </summary>
public sealed class DeviceMessages : Component
{
    private static readonly ConcurrentQueue<Action> Waiting = [];
    private static readonly List<Component> Listeners = [];

    /// <summary>From any thread.</summary>
    public static void Send(string method, string text = "") => Run(() => Deliver(method, text));

    /// <summary>Has the main thread do something in its turn among the messages; from any thread.</summary>
    public static void Run(Action action) => Waiting.Enqueue(action);

    /// <summary>From now on messages reach the component, as long as it lives.</summary>
    public static void Listen(Component listener) => Listeners.Add(listener);

    protected override void OnFrame()
    {
        while (Waiting.TryDequeue(out var message))
            message();
    }

    private static void Deliver(string name, string text)
    {
        Listeners.RemoveAll(static listener => !listener.Alive());
        foreach (var listener in Listeners)
            if (listener.GetType().GetMethod(name, BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly) is { } method)
            {
                Call(listener, method, text);
                return;
            }
        Debug.LogError("Nobody listens to the device's message " + name);
    }

    /// <summary>An error ends this message only.</summary>
    private static void Call(Component listener, MethodInfo method, string text)
    {
        try
        {
            method.Invoke(listener, BindingFlags.DoNotWrapExceptions, null, method.GetParameters().Length == 0 ? [] : [text], null);
        }
        catch (Exception error)
        {
            Debug.LogError(method.Name + ": " + error);
        }
    }
}
