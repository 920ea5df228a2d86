namespace Qel.Protocol;

/// <summary>How a free order was obtained.</summary>
public enum GetFreeType
{
    None = 0,
    VideoFree = 1, // for an advert
    CoinBuyFree = 2, // for coins
}
