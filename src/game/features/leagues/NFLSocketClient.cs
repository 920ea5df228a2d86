namespace Qel.Brenlo;

/// <summary>The line to the room of the American football league.</summary>
public static class NFLSocketClient
{
    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartNFLSocket() { }
}
