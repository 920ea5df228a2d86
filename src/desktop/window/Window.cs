using System.Numerics;
using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The game's window: shows what the scene shows, and hands on what the player does.</summary>
internal sealed unsafe class Window : IDisposable
{
    private const int Width = 750, Height = 1334;

    /// <summary>The start goes on from one frame to the next, so they come quickly.</summary>
    private const int FrameRateAtStart = 120;

    /// <summary>A frame that is younger than this waits for the pictures of a new page.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(40);

    /// <summary>While the game starts nothing moves yet, and a page that appears whole is worth a longer frame.</summary>
    private static readonly TimeSpan PatienceAtStart = TimeSpan.FromMilliseconds(500);

    private static readonly TimeSpan Start = TimeSpan.FromSeconds(4);

    /// <summary>Beside the portrait screen, when the window is wide.</summary>
    private static readonly SKColor Surround = new(0xFF0B0616);

    private readonly GameLoop loop;
    private readonly Renderer renderer = new();
    private SDL_Window* window;
    private readonly Painting painting;
    private readonly long opened = TimeProvider.System.GetTimestamp();
    private View view;
    private long frameBegan;
    private InputField? typing;
    private bool isClosing, isMinimised, mustPaint;

    private bool IsStarting => TimeProvider.System.GetElapsedTime(opened) < Start;

    /// <summary>Opens it. The loop's frames are drawn in it from now on.</summary>
    /// <param name="withGl">Draws with OpenGL, or on the CPU, in any case; without it whatever is quicker here.</param>
    public Window(string title, GameLoop loop, bool? withGl = null)
    {
        this.loop = loop;
        // Looking for a Wayland that is not there would print an error.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        // A click that brings the window to the front is meant for what it hits, too.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // Taskbars show the identifier of a program that isn't installed.
        SDL_SetAppMetadata(title, Host.Version, title);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new Fault($"There is no display to open a window on: {SDL_GetError()}");
        var triesGl = withGl ?? GlPainting.MayHaveHardware;
        painting = (triesGl ? OpenWithGl(title, evenInSoftware: withGl == true) : null) as Painting ?? OpenPlain(title);
        SDL_SetWindowAspectRatio(window, 0.4f, View.Widest);
        SDL_SetWindowMinimumSize(window, 240, 400);
        SDL_ShowWindow(window);
        Measure();
        loop.Draw = Paint;
        Host.GetClipboard = static () => SDL_GetClipboardText() ?? "";
        Host.SetClipboard = static text => SDL_SetClipboardText(text);
        Host.Quit = Close;
    }

    /// <summary>How long a frame that began at this timestamp may still wait for pictures.</summary>
    public static TimeSpan PatienceSince(long began) => new(Math.Max(0, (Patience - TimeProvider.System.GetElapsedTime(began)).Ticks));

    /// <summary>Frames until the window closes. While it is minimised there are none.</summary>
    public void Run()
    {
        var clock = TimeProvider.System;
        for (var due = clock.GetTimestamp(); !isClosing; due += clock.TimestampFrequency / (IsStarting ? FrameRateAtStart : loop.FrameRate))
        {
            // After a long frame the next one comes at once, but none are made up for.
            due = Math.Max(due, clock.GetTimestamp());
            WaitUntil(due);
            frameBegan = clock.GetTimestamp();
            if (!isMinimised && !isClosing)
                loop.Step();
            FollowTyping();
            FollowSleep();
        }
        loop.Quit();
    }

    /// <summary>Takes in what has happened since the last call, without waiting.</summary>
    public void TakeEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Take(e);
    }

    /// <summary>Ends <see cref="Run"/>; any thread may ask for it.</summary>
    public static void Close()
    {
        var e = new SDL_Event { quit = { type = SDL_EventType.SDL_EVENT_QUIT } };
        SDL_PushEvent(&e);
    }

    /// <summary>Shows the sprite wherever the system names the program.</summary>
    public void SetIcon(Sprite sprite)
    {
        const int size = 128;
        if (sprite.ToTexture(size, size) is not { } texture)
            return;
        using var pixels = SKBitmap.Decode(texture.ToPng(), new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        texture.DestroyNow();
        var surface = SDL_CreateSurfaceFrom(size, size, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    public void Dispose()
    {
        loop.Draw = null;
        painting.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    private GlPainting? OpenWithGl(string title, bool evenInSoftware)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8); // Skia clips with it
        Open(title, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window is not null && GlPainting.TryOn(window, evenInSoftware) is { } gl)
            return gl;
        if (evenInSoftware)
            Log.Warning($"OpenGL does not serve here: {SDL_GetError()}");
        if (window is not null)
            SDL_DestroyWindow(window);
        return null;
    }

    private CpuPainting OpenPlain(string title)
    {
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8); // or SDL would bring the pixels to the screen by OpenGL
        Open(title, 0);
        return window is not null ? new CpuPainting(window) : throw new Fault($"No window could be opened: {SDL_GetError()}");
    }

    /// <summary>As large as the design, or smaller where the display's height does not allow it.</summary>
    private void Open(string title, SDL_WindowFlags kind)
    {
        SDL_Rect free;
        var display = SDL_GetPrimaryDisplay();
        var scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        if (SDL_GetDisplayUsableBounds(display, &free))
            scale = Math.Min(scale, 0.92f * free.h / Height);
        kind |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        window = SDL_CreateWindow(title, (int)(Width * scale), (int)(Height * scale), kind);
    }

    private void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        view = View.In(width, height);
        Screen.Size = view.ScreenSize;
        mustPaint = true;
    }

    private void Paint()
    {
        if (!mustPaint && !renderer.IsOutdated)
            return;
        var isWhole = mustPaint || !painting.KeepsPicture;
        mustPaint = false;
        renderer.Patience = IsStarting ? PatienceAtStart : PatienceSince(frameBegan);
        painting.Show(view.WindowWidth, view.Height, canvas =>
        {
            if (isWhole && view.Width < view.WindowWidth)
                canvas.Clear(Surround);
            canvas.Save();
            canvas.Translate(view.Left, 0);
            if (isWhole)
                renderer.Draw(canvas, view.Width, view.Height);
            else
                renderer.DrawChanges(canvas, view.Width, view.Height);
            canvas.Restore();
        });
    }

    private void WaitUntil(long due)
    {
        SDL_Event e;
        while (isMinimised && !isClosing && SDL_WaitEvent(&e))
            Take(e);
        for (var left = Left(); left > 0 && !isClosing; left = Left())
            if (SDL_WaitEventTimeout(&e, left))
                Take(e);
        TakeEvents();

        int Left() => (int)((due - TimeProvider.System.GetTimestamp()) * 1000 / TimeProvider.System.TimestampFrequency);
    }

    private void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                isClosing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Measure();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                mustPaint = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                Minimise(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                Minimise(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Input.Cancel();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Press(PointAt(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Move(PointAt(e.button.x, e.button.y));
                Input.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Move(PointAt(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Turn(new Vector2(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Strike(e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Compose(e.edit.GetText() ?? "");
                break;
        }
    }

    private void Minimise(bool yes)
    {
        if (isMinimised == yes)
            return;
        isMinimised = yes;
        mustPaint = true;
        loop.SetFocus(!yes);
    }

    private void Strike(in SDL_KeyboardEvent e)
    {
        // A key that is held repeats for those who type, but goes back only once, and sends a form only once.
        var key = Keys.Read(e.scancode, e.key);
        if (e.repeat && (typing is null || (key == Key.Return && typing.Kind != InputKind.Lines)))
            return;
        if (key != Key.None)
            Input.Strike(key, Keys.Read(e.mod));
    }

    /// <summary>Switches the system's text input on while a field is typed in, and shows it where the cursor is.</summary>
    private void FollowTyping()
    {
        var field = Input.Typing.OrNull();
        if (field is not null)
        {
            var (x, y, width, height) = view.ToPixels(field.CursorArea);
            var density = SDL_GetWindowPixelDensity(window);
            var area = new SDL_Rect
            {
                x = (int)(x / density),
                y = (int)(y / density),
                w = (int)(width / density),
                h = (int)(height / density),
            };
            SDL_SetTextInputArea(window, &area, 0);
        }
        if (field is not null && typing is null)
            SDL_StartTextInput(window);
        else if (field is null && typing is not null)
            SDL_StopTextInput(window);
        typing = field;
    }

    /// <summary>The screen sleeps only when the game lets it, which it does in the background.</summary>
    private static void FollowSleep()
    {
        if (Host.SleepTimeout < 0)
            SDL_DisableScreenSaver();
        else
            SDL_EnableScreenSaver();
    }

    private Vector2 PointAt(float x, float y) => view.ToScreen(new Vector2(x, y) * SDL_GetWindowPixelDensity(window));
}
