using Engine;

namespace Tools.Tests;

/// <summary>Logs an error at the very last moment.</summary>
public sealed class Grumbler : Component
{
    protected override void OnQuit() => Log.Error("This ends badly.");
}
