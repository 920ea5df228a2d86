namespace Qel.Brenlo;

/// <summary>The line to the room of the baseball league.</summary>
public static class MLBSocketClicket
{
    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartMLBSocket() { }
}
