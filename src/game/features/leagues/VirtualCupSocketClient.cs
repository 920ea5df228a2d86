namespace Qel.Brenlo;

/// <summary>The line to the room of the simulated cup.</summary>
public static class VirtualCupSocketClient
{
    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartVirtualCupSocket() { }
}
