namespace Qel.Brenlo;

/// <summary>The tabs of the store.</summary>
public enum StoreType
{
    Coins = 0,
    AvatarFrame = 1,
}
