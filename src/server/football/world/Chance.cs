namespace Server.Football;

/// <summary>An attack that may end in a goal. It begins at this second of the playing time.</summary>
internal sealed record Chance(int Second, Side Side, Chance.Ending End)
{
    /// <summary>What comes of it.</summary>
    public enum Ending
    {
        Miss,
        Goal,
        Disallowed,
    }
}
