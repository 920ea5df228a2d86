using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>An adapter of which the app has one.</summary>
public abstract class RewardAdParser<T>(AdvertType type) : BaseRewardAdParser(type) where T : RewardAdParser<T>, new()
{
    public static T mInstance { get; } = new();

    /// <summary>Makes it known to the reward dispatcher.</summary>
    public static void Initialed() => AdRewardManager.RegisterAdParser(mInstance.mCurAdTypeEnum, mInstance);
}
