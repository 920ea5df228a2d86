using System.Buffers.Binary;
using System.Diagnostics;
using SDL;

namespace Desktop.Tests;

/// <summary>An X display without a screen, whose picture lies in a file.</summary>
internal sealed class VirtualDisplay : IDisposable
{
    public const int Width = 1000, Height = 1500;

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Process server;

    public VirtualDisplay()
    {
        server = Process.Start(new ProcessStartInfo("Xvfb",
            $"-displayfd 1 -screen 0 {Width}x{Height}x24 -fbdir {folder} -nolisten tcp -noreset")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Name = $":{server.StandardOutput.ReadLine()}";
        SDL3.SDL_setenv_unsafe("DISPLAY", Name, 1);
        SDL3.SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "x11", 1);
    }

    /// <summary>What programs find it by, as ":99".</summary>
    public string Name { get; }

    /// <summary>What a pixel shows, as 0xRRGGBB; setting it paints over the picture, until something is drawn there.</summary>
    public int this[int x, int y]
    {
        get
        {
            using var picture = Open(x, y);
            Span<byte> pixel = stackalloc byte[4];
            picture.ReadExactly(pixel);
            return BinaryPrimitives.ReadInt32LittleEndian(pixel) & 0xFFFFFF;
        }
        set
        {
            using var picture = Open(x, y);
            Span<byte> pixel = stackalloc byte[4];
            BinaryPrimitives.WriteInt32LittleEndian(pixel, value);
            picture.Write(pixel);
        }
    }

    /// <summary>What the pixel shows once the server has caught up.</summary>
    public int Await(int x, int y, int color)
    {
        Await(x, y, shown => shown == color);
        return this[x, y];
    }

    /// <summary>Waits a while for a pixel to show what it should; false when it does not.</summary>
    public bool Await(int x, int y, Predicate<int> isRight, double seconds = 20)
    {
        for (var tries = 0; !isRight(this[x, y]); tries++)
        {
            if (tries > seconds * 50)
                return false;
            Thread.Sleep(20);
        }
        return true;
    }

    /// <summary>Presses the left mouse button at a point, as the display's own mouse would.</summary>
    public void Click(int x, int y)
    {
        var click = $"mousemove {x} {y} mousedown 1 sleep 0.1 mouseup 1";
        using var mouse = Process.Start(new ProcessStartInfo("xdotool", click) { Environment = { ["DISPLAY"] = Name } })!;
        mouse.WaitForExit();
    }

    public static void Terminate(Process process)
    {
        using var kill = Process.Start("kill", ["-TERM", $"{process.Id}"]);
        kill.WaitForExit();
    }

    public void Dispose()
    {
        // Asked to end, it takes its socket away.
        Terminate(server);
        server.WaitForExit();
        server.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// The file is a window dump: a head that tells its own size, the colours' number and the length of a line, then colours and pixels.
    /// </summary>
    private FileStream Open(int x, int y)
    {
        var file = new FileStream(Path.Combine(folder, "Xvfb_screen0"), FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite, 0);
        var head = new byte[100];
        file.ReadExactly(head);
        int Field(int index) => BinaryPrimitives.ReadInt32BigEndian(head.AsSpan(index * 4));
        const int headSize = 0, lineLength = 12, colors = 19, colorSize = 12;
        file.Position = Field(headSize) + Field(colors) * colorSize + (long)y * Field(lineLength) + x * 4;
        return file;
    }
}
