/*
 * Plays Pangle videos through Kit instead of the device calls of the base class. InitialedParser
 * has to come first, as it fixes the placement and the test mode that later loads use. LoadNextAds
 * leads to LoadRewardAd, and the kit's answer goes through AdCallbackCenter back to the load flags
 * of the base class. Once shown, a video is no longer held in rewardAd; its Played handler carries
 * it until Closed disposes of it.
 */
namespace Qel.Brenlo;

/// <summary>The Pangle network, through its kit. A video lives from its load until it closes or the next one is loaded.</summary>
[OfDevice]
public sealed class PangleAdParser() : RewardAdParser<PangleAdParser>(AdvertType.Pangle)
{
    private const string S_Plugin = "PangleBuildInPluginManager";

    private IPangleKit.IVideo? rewardAd;
    private string mRewardPlcementid = "";
    private bool mIsInitialed;
    private bool mIsTestMode = true;

    /// <summary>The device layer sets it; without one the network is switched off.</summary>
    public static IPangleKit? Kit { get; set; }

    public override bool TrySetAdTypeEnum() => Kit is not null && UnityActivity.CallJavaClass_Ret<bool>(S_Plugin, "IsOpenPangleAds");

    public override bool IsInitialed() => mAdInitialStateEnum == AdInitialStateEnum.InitialedSuccess || mIsInitialed;

    public override void InitialedParser(string adId)
    {
        // mIsInitialed turns true only when the kit reports success, so a failed start can be
        // tried again. After a success, the placement and mode in use stay as they are.
        if (mIsInitialed)
        {
            Debug.LogError("The Pangle kit has been started already");
            return;
        }
        mRewardPlcementid = adId;
        mIsTestMode = UnityActivity.CallJavaClass_Ret<bool>(S_Plugin, "IsTestPangleAdMode");
        var settings = ApplicationManager.AppDynamicConfigure;
        // The mode is read once per start, so the app id here and the slot id in LoadRewardAd
        // match: test app with test slot, or PangleAppId with the adId given.
        var appId = mIsTestMode ? settings.PangleTestAppId : settings.PangleAppId;
        Kit?.Initialize(appId, settings.PangleAppName, (isSuccess, _) => mIsInitialed = isSuccess);
        mAdInitialStateEnum = AdInitialStateEnum.InitialedSuccess;
    }

    public override void OpenAndShowAd() => ShowRewardAd();

    /// <summary>
    /// The record's adIdentifier plays no part here; the slot comes from the start. LoadNextAds has
    /// already kept the record for AdId.
    /// </summary>
    protected override void DoLoadNextAds(AdvertResponseModel advertResponse) => LoadRewardAd();

    private void LoadRewardAd()
    {
        // Only a video that was never shown is still held here, so one that is playing is not
        // disposed of.
        rewardAd?.Dispose();
        rewardAd = null;
        var slotId = mIsTestMode ? ApplicationManager.AppDynamicConfigure.PangleTestSlotId : mRewardPlcementid;
        var slot = new IPangleKit.Slot(slotId, SupportsDeepLink: true, 1080, 1920, "user123", "media_extra", IsHorizontal: true);
        Kit?.RequestPermissionIfNecessary();
        Kit?.LoadRewardVideoAd(slot, OnVideoLoaded, (code, message) =>
        {
            ApplicationManager.LogDebug("No Pangle video: {0} {1}", code, message);
            // This report clears mIsLoadingAd; without it LoadNextAds would go on taking records
            // without loading.
            AdCallbackCenter.Instance.OnRewardADLoadError(CurAdTypeValStr);
        });
    }

    /// <summary>The next video may be loaded while this one plays, so it is let go here and disposed of when it closes.</summary>
    private void ShowRewardAd()
    {
        if (rewardAd is null)
            Debug.LogError("No Pangle video is loaded");
        rewardAd?.Show();
        rewardAd = null;
    }

    private void OnVideoLoaded(IPangleKit.IVideo video)
    {
        // The handler captures its own video, since rewardAd may by then be null or the next one.
        // Played can be raised on any thread, hence the detour through DeviceMessages.
        video.Played += step => DeviceMessages.Run(() => OnPlayback(video, step));
        video.Downloading += static line => ApplicationManager.LogDebug("Pangle download: {0}", line);
        // Set before the report, whose listeners may want to show the video at once.
        rewardAd = video;
        AdCallbackCenter.Instance.OnRewardADLoadSuccess(CurAdTypeValStr);
    }

    private void OnPlayback(IPangleKit.IVideo video, IPangleKit.Playback step)
    {
        ApplicationManager.LogDebug("Pangle video: {0}", step);
        var center = AdCallbackCenter.Instance;
        // Completed leads to the reward and Skipped to the close handling. RewardVerified and
        // Closed are only logged here, though Closed also frees the video below.
        Action<string>? report = step switch
        {
            IPangleKit.Playback.Shown => center.OnOpenRewardAD,
            IPangleKit.Playback.BarClicked => center.OnRewardClickAd,
            IPangleKit.Playback.Skipped => center.OnRewardADLoadClose,
            IPangleKit.Playback.Completed => center.OnRewardADComplete,
            IPangleKit.Playback.Failed => center.OnRewardADLoadError,
            _ => null,
        };
        report?.Invoke(CurAdTypeValStr);
        if (step == IPangleKit.Playback.Closed)
            video.Dispose();
    }
}
