using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Desktop.Tests;

/// <summary>The scripts in tests/journeys, each played by the pilot in a process of its own, several at once.</summary>
public class JourneyTests
{
    private static readonly SemaphoreSlim Free = new(Math.Max(2, Environment.ProcessorCount / 2));
    private static readonly Dictionary<string, Task<string>> Played =
        Directory.GetFiles(Folder(), "*.txt").ToDictionary(static file => Path.GetFileNameWithoutExtension(file), static file => Task.Run(() => Play(file)));

    public static TheoryData<string> Journeys => [.. Played.Keys.Order()];

    [Theory]
    [MemberData(nameof(Journeys))]
    public async Task Ends_as_it_should(string journey) => Assert.Equal("", await Played[journey]);

    /// <summary>What went wrong.</summary>
    private static async Task<string> Play(string file)
    {
        await Free.WaitAsync();
        try
        {
            using var pilot = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "brenlo.dll"), "pilot"])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            var output = pilot.StandardOutput.ReadToEndAsync();
            var errors = pilot.StandardError.ReadToEndAsync();
            await pilot.StandardInput.WriteAsync(await File.ReadAllTextAsync(file));
            pilot.StandardInput.Close();
            await pilot.WaitForExitAsync();
            await output;
            return pilot.ExitCode == 0 ? "" : await errors;
        }
        finally
        {
            Free.Release();
        }
    }

    private static string Folder([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "..", "journeys");
}
