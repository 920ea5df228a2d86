namespace Qel.Brenlo;

/// <summary>The line to one game room.</summary>
public abstract class SocketClient
{
    /// <summary>Notes when the app went to the background.</summary>
    public static void OnAppFocusChange(bool isFocus) { }

    /// <summary>Closes all lines when the app ends.</summary>
    public static void StopAllSocket(bool isDisconnectServer) { }
}
