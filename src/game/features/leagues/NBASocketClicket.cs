namespace Qel.Brenlo;

/// <summary>The line to the room of the basketball league.</summary>
public static class NBASocketClicket
{
    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartNBASocket() { }
}
