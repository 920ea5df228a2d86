namespace Qel.Brenlo;

/// <summary>The line to the room of the dice game.</summary>
public static class SciboSocketClient
{
    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartSicboSocket() { }
}
