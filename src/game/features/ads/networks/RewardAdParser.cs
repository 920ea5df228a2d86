namespace Qel.Brenlo;

/// <summary>An adapter of which the app has one.</summary>
public abstract class RewardAdParser<T>(AdvertType type) : BaseRewardAdParser(type) where T : RewardAdParser<T>, new()
{
    public static T mInstance { get; private set; } = null!;

    /// <summary>Makes it, and has the reward dispatcher know it.</summary>
    public static void Initialed()
    {
        mInstance = new();
        AdRewardManager.RegisterAdParser(mInstance.mCurAdTypeEnum, mInstance);
    }
}
