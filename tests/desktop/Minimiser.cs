using Engine;
using SDL;

namespace Desktop.Tests;

/// <summary>
/// Minimises the window in its second frame, brings it back a while later, and then closes it. As the game does, it keeps the screen awake
/// while it is in front.
/// </summary>
public sealed class Minimiser : Component
{
    public List<string> Seen { get; } = [];

    /// <summary>Whether the screen was free to sleep while the window was minimised.</summary>
    public bool CouldSleep { get; private set; }

    protected override void OnCreated() => Host.SleepTimeout = -1;

    protected override void OnFrame()
    {
        Seen.Add("frame");
        if (Seen.Count == 2)
            Happen(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        if (Seen.Contains("back"))
            Window.Close();
    }

    protected override void OnFocus(bool gained)
    {
        Seen.Add(gained ? "back" : "away");
        CouldSleep = SDL3.SDL_ScreenSaverEnabled();
        Host.SleepTimeout = gained ? -1 : 0;
        if (!gained)
            _ = Task.Delay(200).ContinueWith(static _ => Happen(SDL_EventType.SDL_EVENT_WINDOW_RESTORED), TaskScheduler.Default);
    }

    protected override void OnQuit() => Seen.Add("quit");

    private static unsafe void Happen(SDL_EventType type)
    {
        var e = new SDL_Event { window = { type = type } };
        SDL3.SDL_PushEvent(&e);
    }
}
