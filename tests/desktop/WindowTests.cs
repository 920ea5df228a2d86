/*
 * Runs the real window on a virtual X display and judges it by the pixels shown there. Three tests
 * drive a Window inside this process, two of them with events pushed into SDL's queue, which
 * TakeEvents reads before the loop steps. The last starts the whole program as a process of its
 * own and plays it with a real mouse pointer. Scene, Input and the log are shared by the process,
 * so tests that build a scene clear it at their end.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using Microsoft.Extensions.Time.Testing;
using SDL;

namespace Desktop.Tests;

public class WindowTests
{
    /// <summary>
    /// Written as 0xRRGGBB, the form in which the display's indexer returns a pixel.
    /// </summary>
    private const int Red = 0xFF0000, Green = 0x00FF00, Blue = 0x0000FF;

    /// <summary>A pixel of the button, which stands in the middle of window and display; the mouse cursor covers the very middle.</summary>
    private const int X = VirtualDisplay.Width / 2 - 30, Y = VirtualDisplay.Height / 2;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Shows_the_page_takes_presses_and_redraws_only_what_changed(bool withGl)
    {
        var log = new List<string>();
        // Every line is collected, whatever its level, so a mere warning also fails the test at
        // its end.
        Log.Sink = (_, line) => log.Add(line);
        using var display = new VirtualDisplay();
        var time = new FakeTimeProvider();
        var loop = new GameLoop(time);
        using var window = new Window("Test", loop, withGl);
        AddButton();
        void Frame()
        {
            window.TakeEvents();
            time.Advance(TimeSpan.FromSeconds(1 / 30.0));
            loop.Step();
        }

        for (var i = 0; i < 5; i++)
            Frame();
        Assert.Equal(Green, display.Await(X, Y, Green));

        // Blue goes straight into the display's picture, behind the window's back. If an unchanged
        // frame were drawn again, green would cover it.
        display[X, Y] = Blue;
        for (var i = 0; i < 5; i++)
            Frame();
        Assert.Equal(Blue, display[X, Y]);

        // The window of 750 by 1334 stands in the middle of the display, at 125, 83. So 345, 667
        // in the window is 470, 750 on the display, the pixel that is watched.
        Click(345, 667);
        for (var i = 0; i < 3; i++)
            Frame();
        Assert.Equal(Red, display.Await(X, Y, Red));

        Assert.Empty(log);
        Scene.Clear();
    }

    [Fact]
    public void A_press_ends_without_a_click_when_another_window_takes_the_focus()
    {
        using var display = new VirtualDisplay();
        var loop = new GameLoop(TimeProvider.System);
        using var window = new Window("Test", loop);
        var image = AddButton();
        // A pushed event only counts once TakeEvents has read it and the loop has stepped, so each
        // event gets both before the next assertion.
        void Happen(SDL_EventType type)
        {
            Send(type, 345, 667);
            window.TakeEvents();
            for (var i = 0; i < 3; i++)
                loop.Step();
        }

        Happen(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN);
        Assert.Single(Input.Touches);
        Happen(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        Assert.Empty(Input.Touches);
        Happen(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP);
        // Still green: a click would have run the button's handler and turned it red.
        Assert.Equal(new Color(0, 1, 0, 1), image.Color);
        Scene.Clear();
    }

    [Fact]
    public void A_minimised_window_has_no_frames_until_it_is_back_and_lets_the_screen_sleep()
    {
        using var display = new VirtualDisplay();
        using var window = new Window("Test", new GameLoop(TimeProvider.System));
        var player = new SceneObject("Player").Add<Minimiser>();

        window.Run();

        // No "frame" stands between "away" and "back", which is the pause that the test is about.
        Assert.Equal(["frame", "frame", "away", "back", "frame", "quit"], player.Seen);
        Assert.True(player.CouldSleep);
        Assert.False(SDL3.SDL_ScreenSaverEnabled());
        Scene.Clear();
    }

    [Fact]
    public async Task The_program_is_played_by_mouse_into_a_game_keeps_its_secrets_to_itself_and_ends_cleanly_when_it_is_told_to()
    {
        using var display = new VirtualDisplay();
        var data = Directory.CreateTempSubdirectory().FullName;
        // The display is passed on explicitly, because SDL sets its variables in the native
        // environment, which .NET need not see when it starts a process.
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "brenlo.dll"), "--data", data])
        {
            Environment = { ["DISPLAY"] = display.Name, ["SDL_VIDEO_DRIVER"] = "x11" },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var game = Process.Start(start)!;
        // Both streams are read all the time, as a full pipe would block the game.
        _ = game.StandardOutput.ReadToEndAsync();
        var errors = game.StandardError.ReadToEndAsync();
        try
        {
            Assert.True(display.Await(X, Y, static color => color != 0, seconds: 120));

            PlayUntilTheFirstSpin(display, Path.Combine(data, "server"));

            // The same start information means the same data folder, so this one has to give up.
            // Its error stream ends only when it closes, and a minute without that fails the test.
            using var second = Process.Start(start)!;
            Assert.Contains("running already", await second.StandardError.ReadToEndAsync().WaitAsync(TimeSpan.FromMinutes(1)));

            VirtualDisplay.Terminate(game);
            await game.WaitForExitAsync().WaitAsync(TimeSpan.FromMinutes(1));
            // A clean end is exit code 0 and not a word on the error stream.
            Assert.Equal((0, ""), (game.ExitCode, await errors));
            const UnixFileMode others = UnixFileMode.GroupRead | UnixFileMode.OtherRead;
            foreach (var secret in new[] { "device", "preferences.json", "secrets", "secrets.key", "server" })
                Assert.True(OperatingSystem.IsWindows() || (File.GetUnixFileMode(Path.Combine(data, secret)) & others) == 0, secret);
        }
        finally
        {
            // Keeps the game from outliving a failed assertion; after a normal end there is
            // nothing left to kill.
            game.Kill();
        }
        Directory.Delete(data, true);
    }

    /// <summary>Goes by what the screen shows, and clicks again until it shows the next thing: a busy machine only takes longer.</summary>
    private static void PlayUntilTheFirstSpin(VirtualDisplay display, string server)
    {
        // The window's corner on the display: (1000 - 750) / 2 = 125 and (1500 - 1334) / 2 = 83.
        // Points below are measured from it.
        const int Left = (VirtualDisplay.Width - 750) / 2, Top = (VirtualDisplay.Height - 1334) / 2;
        // Gold has red above 240, green above 144 and blue below 160. 0xFFC040 passes, while white
        // fails by its blue.
        bool IsGold(int x, int y)
        {
            var color = display[Left + x, Top + y];
            return color >> 16 > 0xF0 && (color >> 8 & 0xFF) > 0x90 && (color & 0xFF) < 0xA0;
        }
        // Searches the raw files for the reason's text. The pattern also takes in files beside
        // server.db whose names begin with it.
        bool IsBooked(string reason) => Directory.GetFiles(server, "server.db*").Any(file => ReadShared(file).Contains(reason));
        void Until(string what, Func<bool> isThere, Func<(int X, int Y)?> aim)
        {
            for (var tries = 0; !isThere(); tries++)
            {
                // 200 rounds of 0.4 seconds are at least 80 seconds before it gives up.
                Assert.True(tries < 200, $"The real window never got to {what}.");
                // Without an aim the round only waits. For a new guest, rows 700 to 1190 are
                // searched; if the lowest gold is at 1000, the click goes to 526, 980. With no
                // gold the row is 0, which gives null.
                if (aim() is var (x, y))
                    display.Click(Left + x, Top + y);
                Thread.Sleep(400);
            }
        }

        // The lowest gold button agrees to the terms, and on the login page it is that for guests.
        Until("a new guest", () => IsBooked("@Server_Welcome"),
            () => Enumerable.Range(70, 50).LastOrDefault(row => IsGold(440, row * 10)) is > 0 and var row ? (526, row * 10 - 20) : null);

        // The tutorial goes on by a tap anywhere.
        // After it, this point is the tile of the slot machines, then one of them, then its big button.
        Until("a spin", () => IsBooked("@Server_Game_Slot"), static () => (400, 1160));
    }

    private static string ReadShared(string file)
    {
        // The game still has these files open, so sharing must allow its writes. Latin-1 turns
        // each byte into one character, so binary data cannot upset the search for plain text.
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite),
            System.Text.Encoding.Latin1);
        return reader.ReadToEnd();
    }

    /// <summary>
    /// Builds a green button of 100 by 60 in the middle of the canvas that turns red when clicked.
    /// The image is returned so that a test can read the colour without the display.
    /// </summary>
    private static Image AddButton()
    {
        var root = new SceneObject("Root");
        root.Add<Camera>();
        root.Add<Canvas>();
        var button = new SceneObject("Button", root);
        button.Rect.SizeDelta = new Vector2(100, 60);
        var image = button.Add<Image>();
        image.Color = new Color(0, 1, 0, 1);
        button.Add<Button>().Clicked += () => image.Color = new Color(1, 0, 0, 1);
        return image;
    }

    /// <summary>
    /// Both events are queued before the next TakeEvents, so press and release arrive together.
    /// </summary>
    private static void Click(float x, float y)
    {
        Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, x, y);
        Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, x, y);
    }

    /// <summary>
    /// SDL copies the event into its queue, so a pointer to this local is enough. The point is in
    /// the window's coordinates.
    /// </summary>
    private static unsafe void Send(SDL_EventType type, float x, float y)
    {
        var e = new SDL_Event { button = { type = type, button = (byte)SDLButton.SDL_BUTTON_LEFT, x = x, y = y } };
        SDL3.SDL_PushEvent(&e);
    }
}
