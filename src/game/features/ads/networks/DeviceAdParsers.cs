/*
 * Binds seven networks to the device layer: none overrides anything, so starting, loading and
 * showing go through the calls of BaseRewardAdParser, which pass the AdvertType given here as a
 * number, and Initialed registers each one's single instance.
 */
namespace Qel.Brenlo;

// The networks that the device layer plays: they differ only by their number.

public sealed class GoogleRewardAdParser() : RewardAdParser<GoogleRewardAdParser>(AdvertType.Google);

public sealed class FBRewardAdParser() : RewardAdParser<FBRewardAdParser>(AdvertType.FaceBook);

public sealed class VungleRewardAdParser() : RewardAdParser<VungleRewardAdParser>(AdvertType.Vungle);

public sealed class ColonyAdParser() : RewardAdParser<ColonyAdParser>(AdvertType.AdColony);

public sealed class InMobiAdParser() : RewardAdParser<InMobiAdParser>(AdvertType.InMobi);

public sealed class TapJoyAdParser() : RewardAdParser<TapJoyAdParser>(AdvertType.TapJoy);

public sealed class AppodealRewardAdParser() : RewardAdParser<AppodealRewardAdParser>(AdvertType.Appodeal);
