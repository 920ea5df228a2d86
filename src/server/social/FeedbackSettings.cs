namespace Server.Social;

/// <summary>How much a player may send.</summary>
internal sealed record FeedbackSettings(int LongestText, int LargestPictureMegabytes, int MostPerDay);
