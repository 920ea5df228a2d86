namespace Qel.Brenlo;

/// <summary>Before many steps the server draws whether a video plays first.</summary>
internal static class AdvertGate
{
    /// <summary>Does something once the video that this place may ask for is over.</summary>
    public static void AfterDraw(AdvertHomeLocation place, Action action) =>
        WatchAdvertModuleManager.RequestGetAdvertDraw(place, action, 0);

    /// <summary>Has a button act after the draw of its place.</summary>
    public static void ClickedAfterDraw(this Button button, AdvertHomeLocation place, Action action) =>
        button.Clicked += () => AfterDraw(place, action);
}
