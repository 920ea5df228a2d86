using Corvane;
using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of adverts and of their rewards.</summary>
public sealed class WatchAdvertModuleManager : Single<WatchAdvertModuleManager>
{
    private const int S_ButtonPage = 15;

    public static string NoticeServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    public static void RequestGetAdvert(AdvertLocation location, bool isShowMask) { }

    /// <summary>Asks for the adverts of a page.</summary>
    public static void RequestGetUIPageAdvert(AdvertLocation location, bool isShowMask) { }

    /// <summary>Asks which networks have videos.</summary>
    public static void RequestGetAdvert_Video(AdvertLocation location, bool isShowMask)
    {
        if (isShowMask)
            UIPageHelpUtility.PushErrorMessage("@Coming_Videos");
    }

    /// <summary>
    /// Asks the server whether a video plays before a button's action. If none does, or nobody answers, the action runs; else it runs
    /// once the video has been watched and its prize taken.
    /// </summary>
    public static void RequestGetAdvertDraw(AdvertHomeLocation location, Action callBack, long adShiedBit)
    {
        if (CommonDataMgr.IsVerify())
        {
            callBack();
            return;
        }
        ServerRequests.Get<ResponseModelOfAdvertDrawResponse>(NoticeServerAddress, HttpProtocolUrls.GetAdvertDrawUrl, (reply, error) =>
        {
            var network = WatchAdvertDataMgr.S_Instance.GetLoadSuccessAdModel(adShiedBit);
            if (error is null && reply?.data is { recordId: >= 1 } draw)
            {
                WatchAdvertDataMgr.S_Instance.SetHomeAdvertLocation(location, draw.recordId, callBack);
                APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.ButtonTiggerAdvert, true, adShiedBit);
                return;
            }
            callBack();
            if (network is not null)
                AdvertDataMgr.S_Instance.UploadAdverNewInfo(S_ButtonPage, 1, 1, network.id, AdvertTrackActionType.ClickButton,
                    network.type == AdvertType.CustomerVideo ? AdvertTrackAdvertType.Customize : AdvertTrackAdvertType.Third);
        }, isShowMask: true, 0, ("location", $"{(int)location}"));
    }
}
