using System.Diagnostics;
using Engine;

namespace Tools;

/// <summary>A display for programs with a window: the one that is there, or where there is none a virtual one.</summary>
internal sealed class HiddenDisplay : IDisposable
{
    private readonly Process? server;

    public HiddenDisplay()
    {
        Name = Environment.GetEnvironmentVariable("DISPLAY") ?? "";
        if (Name.Length > 0 || !OperatingSystem.IsLinux())
            return;
        server = Process.Start(new ProcessStartInfo(Programs.Find("Xvfb"), "-displayfd 1 -screen 0 1000x1500x24 -nolisten tcp -noreset")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Name = $":{server.StandardOutput.ReadLine()}";
    }

    public string Name { get; }

    public void Dispose()
    {
        server?.Kill();
        server?.Dispose();
    }
}
