namespace Qel.Protocol;

/// <summary>The rewards that the advert service itself pays for a video.</summary>
public enum WatchRewardType
{
    Reward = 2,
    ShopAddCoin = 4,
    Farme = 6,
    HomeReward = 8,
}
