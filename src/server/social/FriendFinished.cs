namespace Server.Social;

/// <summary>A friend whom he invited has done all his tasks.</summary>
internal sealed record FriendFinished : Deed;
