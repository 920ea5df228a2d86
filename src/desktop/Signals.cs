using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Whoever ends the program from outside gets a clean end too.</summary>
internal sealed class Signals : IDisposable
{
    /// <summary>A program that hangs is ended after so long all the same.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private static readonly PosixSignal[] Ends = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    private readonly PosixSignalRegistration[] registrations;

    /// <param name="end">Is called on another thread.</param>
    public Signals(Action end) =>
        registrations = Array.ConvertAll(Ends, signal => PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            end();
            Task.Delay(Patience).ContinueWith(static _ => Environment.Exit(1), TaskScheduler.Default);
        }));

    public void Dispose() => Array.ForEach(registrations, static registration => registration.Dispose());
}
