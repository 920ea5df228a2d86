namespace Server.Draws;

/// <summary>What a real player has bought in one go, as it is stored.</summary>
/// <param name="Sold">How many units of the issue were gone before.</param>
/// <param name="At">Unix milliseconds.</param>
internal sealed record Order(long Uid, int Sold, int Units, long At);
