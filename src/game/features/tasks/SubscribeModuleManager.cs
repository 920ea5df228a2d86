namespace Qel.Brenlo;

/// <summary>Requests of the reserved gift. The answers go to <see cref="SubscribeDataMgr"/>.</summary>
public static class SubscribeModuleManager
{
    /// <summary>Asks what the gift is, and whether it is reserved.</summary>
    public static void RequestSubscribeInfo(bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfGetSubscribeInfoResponse>(RequestPaths.GetSubscribeInfoUrl, static (reply, error) =>
        {
            Tell(error?.message);
            if (reply?.data is { } info)
                SubscribeDataMgr.SaveSubscribeInfoModel(info);
        }, isShowMask);

    /// <summary>Reserves it, after a video.</summary>
    public static void RequestUserSubscribe() =>
        ServerRequests.Get<UserSubscribeResponse>(RequestPaths.GetUserSubscribeUrl, static answer =>
        {
            if (answer.result == 1)
                Tell("@SubscribeSuccess");
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseUserSubscribe, answer);
        });

    /// <summary>Takes the gift if it is due; "0" means any. The home page asks quietly, and shows it when its turn comes.</summary>
    public static void RequestReceivePrize(bool isHome, string subscribeId) =>
        ServerRequests.Get<ResponseModelOfReceivePrizeResponse>(RequestPaths.GetReceivePrizeUrl, (reply, error) =>
        {
            if (!isHome)
                Tell(error?.message);
            if (reply?.data is not { } gift)
                return;
            SubscribeDataMgr.SaveReceiveSubscribePrize(gift);
            if (!isHome)
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseReceivePrize, gift);
            else if (gift.result == 1)
                UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.SubscribePrize,
                    nameof(HomeAutoPopWindoeWidgetUsage.SubscribePrize), PathDefine.UIMultiplePrizeConfirmPagePath, 0, null, true);
        }, isShowMask: !isHome, 0, ("subscribeId", subscribeId), KeptNews.Shown);
}
