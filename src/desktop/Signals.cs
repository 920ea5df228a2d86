using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Whoever ends the program from outside gets a clean end too; who asks a second time gets it at once.</summary>
internal sealed class Signals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;
    private bool wasAsked;

    /// <param name="end">Is called on another thread.</param>
    public Signals(Action end) =>
        registrations = Array.ConvertAll([PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP], signal => PosixSignalRegistration.Create(signal, context =>
        {
            (context.Cancel, wasAsked) = (!wasAsked, true);
            end();
        }));

    public void Dispose() => Array.ForEach(registrations, static registration => registration.Dispose());
}
