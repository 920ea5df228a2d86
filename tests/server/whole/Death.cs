namespace Server.Tests.Whole;

/// <summary>A moment to kill the server in: it has just booked such a row.</summary>
/// <param name="IsStored">The transaction ends first, but nobody hears of it. Otherwise it is cut off in the middle.</param>
internal sealed record Death(string Reason, Entry Entry, bool IsStored = false)
{
    public string[] Control => ["die", Reason, $"{Entry}", $"{IsStored}"];
}
