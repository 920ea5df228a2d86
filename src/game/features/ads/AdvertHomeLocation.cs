namespace Qel.Brenlo;

/// <summary>The places of the app at which a video may play before something happens.</summary>
public enum AdvertHomeLocation
{
    None = -1,
    ShopAvatarRewardTipClose = 88,
}
