namespace Qel.Brenlo;

/// <summary>Shows the terms when they are new.</summary>
public static class UIProtocolPopupWindow
{
    /// <summary>True when it opened; then the callback runs as soon as the player agrees.</summary>
    public static bool TryOpenProtocolPopPage(Action completeCallback) => false;
}
