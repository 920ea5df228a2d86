namespace Server;

/// <summary>Watched a rewarded video to its end.</summary>
internal sealed record WatchedVideo : Deed;
