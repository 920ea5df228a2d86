namespace Server.Ads;

/// <summary>How many videos are rewarded, and with what.</summary>
internal sealed record VideosSettings(int LeastSeconds, int PerDay, VideoOffer Home, VideoOffer Store, int ShortageCoins, VideoOffer Task);

/// <summary>Coins for a video, so many times a day and with a wait between.</summary>
internal sealed record VideoOffer(int Coins, int PerDay, int WaitSeconds);
