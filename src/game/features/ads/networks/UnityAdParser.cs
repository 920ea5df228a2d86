/*
 * Plays videos through the engine's advert kit and listens to it itself. InitialedParser keeps the
 * placement, signs up as listener and starts the kit; loading, showing and the readiness check
 * then use that placement. The kit's answers come in through the IListener methods, which pass
 * them to AdCallbackCenter, and from there they reach the load flags of the base class and the
 * reward.
 */
namespace Qel.Brenlo;

/// <summary>The network behind the engine's own advert kit. It keeps the placement with which it was started.</summary>
[OfDevice]
public sealed class UnityAdParser() : RewardAdParser<UnityAdParser>(AdvertType.Unity), IEngineAdKit.IListener
{
    private const string S_Plugin = "UnityBuildInPluginManager";

    private string mRewardPlcementid = "";

    /// <summary>The device layer sets it; without one the network is switched off.</summary>
    public static IEngineAdKit? Kit { get; set; }

    public override bool TrySetAdTypeEnum() =>
        Kit is { IsSupported: true } && UnityActivity.CallJavaClass_Ret<bool>(S_Plugin, "IsOpenUnityAds");

    public override bool IsInitialed() => mAdInitialStateEnum == AdInitialStateEnum.InitialedSuccess || Kit is { IsInitialized: true };

    public override void InitialedParser(string adId)
    {
        // Goes on only with a kit that is there and not yet started; otherwise the kept placement
        // stays unchanged.
        if (Kit is not { IsInitialized: false } kit)
            return;
        mRewardPlcementid = adId;
        mAdInitialStateEnum = AdInitialStateEnum.InitialedSuccess;
        // Removing first keeps this from being listed twice when a start is repeated before the
        // kit is initialized. Listening begins before Initialize so that no early answer is
        // missed.
        kit.RemoveListener(this);
        kit.AddListener(this);
        var isTestMode = UnityActivity.CallJavaClass_Ret<bool>(S_Plugin, "IsTestUnityAdMode");
        kit.Initialize(ApplicationManager.AppDynamicConfigure.EngineAdsGameId, isTestMode, isLoadPerPlacement: true);
    }

    public override bool GetIsAdAvaliable() => Kit is { IsSupported: true, IsInitialized: true } kit && kit.IsReady(mRewardPlcementid);

    public override void OpenAndShowAd() => Kit?.Show(mRewardPlcementid);

    public void OnReady(string placementId)
    {
        // The kit names the placement that is ready; another one's video must not mark this
        // adapter as loaded.
        if (placementId == mRewardPlcementid)
            AdCallbackCenter.Instance.OnRewardADLoadSuccess(CurAdTypeValStr);
    }

    /// <summary>
    /// The message names no placement, so any error counts as a failed load. It sets
    /// mIsRewardAdError, and a Finished that follows without a new OnReady pays nothing.
    /// </summary>
    public void OnError(string message) => AdCallbackCenter.Instance.OnRewardADLoadError(CurAdTypeValStr);

    public void OnStart(string placementId) => ApplicationManager.LogDebug("The video of {0} has begun", placementId);

    public void OnFinish(string placementId, IEngineAdKit.ShowResult result)
    {
        // Only Finished can lead to a reward; Skipped and Failed both count as a close.
        if (result == IEngineAdKit.ShowResult.Finished)
            AdCallbackCenter.Instance.OnRewardADComplete(CurAdTypeValStr);
        else
            AdCallbackCenter.Instance.OnRewardADLoadClose(CurAdTypeValStr);
    }

    /// <summary>
    /// Loads the placement kept at the start, whatever adIdentifier the record has.
    /// </summary>
    protected override void DoLoadNextAds(AdvertResponseModel advertResponse) => Kit?.Load(mRewardPlcementid);
}
