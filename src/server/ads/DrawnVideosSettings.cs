namespace Server.Ads;

/// <summary>Where and how seldom a video plays before a button does its work, and what it pays.</summary>
internal sealed record DrawnVideosSettings(
    List<int> Places, int Every, int PauseSeconds, int PerDay, int LoadSeconds, int LeastCoins, int MostCoins);
