namespace Qel.Brenlo;

/// <summary>Buttons of windows that unfold and fold away.</summary>
internal static class WindowButtons
{
    /// <summary>
    /// Has a window's button send an order only while the window stands open: it can't close while it unfolds, and folds away behind the
    /// first order.
    /// </summary>
    public static void ClickedWhileOpen(this Button button, UIBasePopWindowTweenEffect window, Action action) => button.Clicked += () =>
    {
        if (window.IsOpen)
            action();
    };
}
