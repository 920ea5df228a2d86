/*
 * Starts every journey script at once as a task, while a semaphore limits how many pilots run
 * together. A test later awaits the task under its journey's name, and gets null or a description
 * of the fault. Disposal waits for all tasks.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Desktop.Tests;

/// <summary>Plays the scripts in tests/journeys, each by the pilot in a process of its own, several at once.</summary>
public sealed class Journeys : IAsyncLifetime
{
    /// <summary>
    /// Counted from the start of the pilot, so waiting for a free place costs a journey nothing.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(15);

    /// <summary>
    /// Half the processors, but at least two: 16 processors allow 8 pilots, and 2 still allow 2.
    /// </summary>
    private readonly SemaphoreSlim free = new(Math.Max(2, Environment.ProcessorCount / 2));
    private readonly Dictionary<string, Task<string?>> played = [];

    public static IEnumerable<string> Names => Directory.GetFiles(Folder(), "*.txt").Select(static file => Path.GetFileNameWithoutExtension(file)).Order();

    /// <summary>What went wrong; none when it came to its end.</summary>
    public Task<string?> FaultOf(string journey) => played[journey];

    public Task InitializeAsync()
    {
        foreach (var name in Names)
            played[name] = Play(Path.Combine(Folder(), name + ".txt"));
        return Task.CompletedTask;
    }

    /// <summary>No pilot outlives the run, even if nobody asked for its journey.</summary>
    public Task DisposeAsync() => Task.WhenAll(played.Values);

    private async Task<string?> Play(string file)
    {
        // Stands before the try, so that a place is given back only if it was taken.
        await free.WaitAsync();
        try
        {
            using var pilot = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "brenlo.dll"), "pilot"])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            using var limit = new CancellationTokenSource(Patience);
            using var ending = limit.Token.Register(() => pilot.Kill(entireProcessTree: true));
            // Both streams are read while the pilot runs; otherwise a full pipe would stop it for
            // good.
            var output = pilot.StandardOutput.ReadToEndAsync();
            var errors = pilot.StandardError.ReadToEndAsync();
            await pilot.StandardInput.WriteAsync(await File.ReadAllTextAsync(file));
            // The end of the input tells the pilot that no more commands follow.
            pilot.StandardInput.Close();
            await Task.WhenAll(pilot.WaitForExitAsync(), output);
            // A killed pilot has an exit code as well, so the limit is asked first to name the
            // real cause.
            return pilot.ExitCode == 0 ? null : $"{(limit.IsCancellationRequested ? "It does not end." : $"Exit code {pilot.ExitCode}.")} {await errors}";
        }
        finally
        {
            free.Release();
        }
    }

    /// <summary>
    /// The compiler puts in this source file's path, so the scripts are found whatever the working
    /// directory is.
    /// </summary>
    private static string Folder([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "..", "journeys");
}
