using System.Collections.Concurrent;
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>Brings what the game rooms send to the main thread, in the order in which it came.</summary>
[OfDevice]
public sealed class AppObserver : SingleMono<AppObserver>
{
    private static readonly ConcurrentQueue<SocketDataPackage> mReceoveDataPackage = [];

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>Asking for the instance is enough.</summary>
    public void InitialedAppObserver() { }

    /// <summary>Hands a message to its handler in the next frame. For every thread.</summary>
    public static void RunUIAction(SocketDataPackage dataPackage) => mReceoveDataPackage.Enqueue(dataPackage);

    /// <summary>The same for a notice about the line.</summary>
    public static void RunUIAction(SocketClient socket, int commandID, JsonNode? data, string message, int code,
        SocketClient.SocketHandle handle) =>
        RunUIAction(new SocketDataPackage(socket, commandID, data, message, code, handle));

    protected override void OnFrame()
    {
        while (mReceoveDataPackage.TryDequeue(out var package))
            package.Handle?.Invoke(package.mData, package.mMessage, package.mCode);
    }
}
