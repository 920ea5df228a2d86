/*
 * Turns the messages of the advert networks into calls on their adapters. Each handler hands its
 * text to Pass, which reads the number, looks up the adapter in AdRewardManager and runs the
 * handler's step on it. The adapter updates its load state first; for a completed, closed or
 * clicked video AdRewardManager is told afterwards. OnCreated publishes Instance, through which
 * the Pangle and Unity adapters report too, and then registers the adapters that Pass finds.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// Hears every answer of an advert network, with the network's number as text, and passes it on. This stands in the start scene.
/// </summary>
[OfDevice]
public sealed class AdCallbackCenter : Component
{
    public static AdCallbackCenter Instance { get; private set; } = null!;

    public void OnRewardADInitialedSuccess(string adType) => Pass(adType, static parser => parser?.OnInitialedliziComplete(true));

    public void OnRewardADInitialedFail(string adType) => Pass(adType, static parser => parser?.OnInitialedliziComplete(false));

    public void OnRewardADLoadError(string adType) => Pass(adType, static parser => parser?.OnRewardAdLoadFailCallback());

    public void OnRewardADLoadSuccess(string adType) => Pass(adType, parser =>
    {
        // A number can be read and still have no adapter; Pass then hands on null.
        if (parser is null)
            Debug.LogError("A video was loaded for the unknown advert network {0}", adType);
        parser?.OnRewardAdLoadSuccessCallback();
    });

    public void OnOpenRewardAD(string adType) => Pass(adType, static parser => parser?.OnOpenRewardAdCallback());

    /// <summary>A video that failed on its way pays nothing.</summary>
    public void OnRewardADComplete(string adType) => Pass(adType, static parser =>
    {
        UILoadingMaskPage.HideMask(true);
        // Read before the adapter hears of the completion, because OnRewardADCompleteCallback
        // clears mIsRewardAdError. Read afterwards it would be false, and a video that had failed
        // would be paid for.
        var isFailed = parser is { mIsRewardAdError: true };
        parser?.OnRewardADCompleteCallback();
        if (!isFailed)
            AdRewardManager.S_Instance.GetWatchTypeReward();
    });

    public void OnRewardADLoadClose(string adType) => Pass(adType, static parser =>
    {
        // This clears the load state and may start loading the next videos before AdRewardManager
        // hears of the close.
        parser?.OnRewardADCloseCallback();
        AdRewardManager.S_Instance.OnRewardAdClose();
    });

    public void OnRewardClickAd(string adType) => Pass(adType, static parser =>
    {
        parser?.OnRewardADCloseCallback();
        AdRewardManager.S_Instance.OnClickAd();
    });

    protected override void OnCreated()
    {
        Instance = this;
        Object.IsKept = true;
        DeviceMessages.Listen(this);
        GoogleRewardAdParser.Initialed();
        FBRewardAdParser.Initialed();
        VungleRewardAdParser.Initialed();
        ColonyAdParser.Initialed();
        InMobiAdParser.Initialed();
        TapJoyAdParser.Initialed();
        AppodealRewardAdParser.Initialed();
        UnityAdParser.Initialed();
        PangleAdParser.Initialed();
        CustomerVideoAdParser.Initialed();
    }

    private static void Pass(string adType, Action<BaseRewardAdParser?> tell)
    {
        // The cast does not check that the enum has the number: "9999" still goes to the lookup,
        // while "abc" or null is logged and the step never runs.
        if (int.TryParse(adType, CultureInfo.InvariantCulture, out var type))
            tell(AdRewardManager.GetBaseRewardAdParserByType((AdvertType)type));
        else
            Debug.LogError("\"{0}\" is no advert network", adType);
    }
}
