namespace Qel.Brenlo;

/// <summary>Requests of adverts and of their rewards.</summary>
public sealed class WatchAdvertModuleManager : Single<WatchAdvertModuleManager>
{
    public static string NoticeServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks for the adverts of a place. Those without a position pop up anywhere, the others are kept for the place.</summary>
    public static void RequestGetAdvert(AdvertLocation location, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfListOfAdvertResponseModel>(RequestPaths.GetAdvertUrl, (reply, error) =>
        {
            if (error is null && reply?.data is { Count: > 0 } adverts)
                UIAnyWherePopwinController.S_Instance.SetPopwindowContent(adverts.FindAll(AdvertDataMgr.IsAnyWhere));
            AdvertDataMgr.S_Instance.SaveAdvertResponse(location, reply, error);
        }, isShowMask, 0, ("location", $"{(int)location}"));

    /// <summary>Asks for the adverts of a page.</summary>
    public static void RequestGetUIPageAdvert(AdvertLocation location, bool isShowMask) => RequestGetAdvert(location, isShowMask);

    /// <summary>Asks which networks have videos.</summary>
    public static void RequestGetAdvert_Video(AdvertLocation location, bool isShowMask) => RequestGetAdvert(location, isShowMask);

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
        ServerRequests.Get<ResponseModelOfAdvertDrawResponse>(RequestPaths.GetAdvertDrawUrl, (reply, error) =>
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
                AdvertDataMgr.S_Instance.UploadAdverNewInfo((int)AdvertPageCode.ButtonClick, 1, 1,
                    network.id, AdvertTrackActionType.ClickButton, AdvertDataMgr.TrackTypeOf(network.type));
        }, ("location", $"{(int)location}"));
    }

    /// <summary>
    /// Claims the prize of a drawn video. The button's action runs once the player has seen it, or at once when there is none.
    /// </summary>
    public static void RequestGetAdvertReceive(long recordId, Action? callBack)
    {
        void Answer(ResponseModelOfAdvertReceiveResponse? reply, HttpErrorResponse? error)
        {
            if (error is null && reply?.data?.memberInfo is { items.Count: > 0 } member)
                APPFunctionJumpManager.S_Instance.EntryMultiplePrize(
                    member.items, OauthDataMgr.UpdateAccountLater(member) + callBack, false, AdvertHomeLocation.None, false);
            else if (error is not null || reply is not null)
                callBack?.Invoke();
        }

        ServerRequests.Post<ResponseModelOfAdvertReceiveResponse>(RequestPaths.GetAdvertReceiveUrl, Answer, ("recordId", $"{recordId}"));
    }

    /// <summary>Claims the coins or the frame of a watched video.</summary>
    public static void RequestAfterWatch(WatchRewardType type, int itemId, bool isShowMask) =>
        ServerRequests.Post<ResponseModelOfAfterWatchResponse>(RequestPaths.GetAfterWatchUrl, (reply, error) =>
        {
            ApplicationManager.LogDebug("type={0}", type);
            if (error is not null)
                Tell(error.message);
            else if (reply is { code: ServerRequests.Success, data: { } reward })
                ResponseAfterWatch(type, reward);
        }, isShowMask, 0, ("type", $"{(int)type}"), ("itemId", $"{itemId}"));

    /// <summary>Claims the coins of the video task.</summary>
    public static void RequestGetWatchAdvertAwardCoin(Action<WatchAdvertResponse?, HttpErrorResponse?>? callback, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfWatchAdvertResponse>(RequestPaths.GetWatchAdvertCoin, (reply, error) =>
        {
            MissionDataMgr.mGetWatchAdTime = DateTime_Ex.UtcNowToTimestamp_Second();
            if (reply?.data is { } reward)
            {
                ShowPrizes(reward.MemberInfo);
                OauthDataMgr.UpdateAccount(reward.MemberInfo, false, true);
            }
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetWatchAdvertAward, reply?.data, error);
            callback?.Invoke(reply?.data, error);
        }, isShowMask);

    /// <summary>Asks for the counts of the video task.</summary>
    public static void RequestGetWatchAdvertConfig() =>
        ServerRequests.Get<ResponseModelOfWatchAdvertResponse>(
            RequestPaths.GetWatchAdvertConfig, WatchAdvertDataMgr.S_Instance.SaveWatchAdvertResponse, isShowMask: false);

    /// <summary>Reports shows and clicks, and tells whether they arrived.</summary>
    public static void RequstTrackAdvert(string? info, Action<bool>? callback)
    {
        if (!string.IsNullOrEmpty(info))
            Track(RequestPaths.TrackAdvertUrl, ("info", info), (_, error) => callback?.Invoke(error is null));
    }

    /// <summary>Reports the whole queue of tracking items; those that join it meanwhile stay for the next time.</summary>
    public static void RequestTrackNewAdvert(string? list)
    {
        if (string.IsNullOrEmpty(list))
            return;
        var sent = AdvertDataMgr.S_Instance.mSaveTrackNewRequestData.ToHashSet();
        Track(RequestPaths.TrackAdvertNewUrl, ("list", list), (reply, _) =>
        {
            if (reply is { code: ServerRequests.Success, message: null or "" })
                AdvertDataMgr.S_Instance.mSaveTrackNewRequestData.RemoveAll(sent.Contains);
        });
    }

    /// <summary>Reports go at any moment, so a mask would swallow taps that have nothing to do with them.</summary>
    private static void Track(RequestPath path, (string Name, string Value) field, Action<ResponseEmpty?, HttpErrorResponse?> answer)
    {
        ApplicationManager.LogDebug("RequstTrackAdvert  -- url={0}", HttpProtocolUrls.HostOf(path) + path.Path);
        ServerRequests.Post(path, answer, isShowMask: false, 0, field);
    }

    private static void ResponseAfterWatch(WatchRewardType type, AfterWatchResponse reward)
    {
        ApplicationManager.LogDebug("看完广告刷新数据");
        if (type == WatchRewardType.Farme)
        {
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseWatchAd, reward.memberInfo);
            return;
        }
        OauthDataMgr.UpdateAccount(reward.memberInfo, false, true);
        ShowPrizes(reward.memberInfo);
        CommonDataMgr.UpdateWatchAdCount(reward.watchCount);
        if (type == WatchRewardType.HomeReward)
        {
            CommonDataMgr.CountHomeVideo();
            CommonDataMgr.UpdateWatchNextSecond(reward.NextSeconds);
        }
        else if (type == WatchRewardType.ShopAddCoin)
            CommonDataMgr.UpdateStoreWatchNextSecond(reward.NextSeconds);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseRequerstAfterWatch, type);
    }

    private static void ShowPrizes(AccountMemberInfo? member) =>
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(member?.items, null, true, AdvertHomeLocation.None, false);
}
