namespace Qel.Brenlo;

/// <summary>The line to the room of the draws.</summary>
public static class TreasureSocketClient
{
    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartTreasureSocket() { }
}
