namespace Qel.Brenlo;

/// <summary>What can be looked up about the draws without their room.</summary>
public static class TreasureModuleManager
{
    public static string mTreasureServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks for the pictures and texts that describe a product.</summary>
    public static void RequestGetGoods(int goodid) =>
        ServerRequests.Get<ResponseModelOfTreasureGoodsResponse>(
            RequestPaths.GetTreasureGoodsUrl,
            static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushGetProductDetail, error, reply?.data),
            ("id", $"{goodid}"));

    /// <summary>Asks for a page of a product's earlier issues.</summary>
    public static void RequestHistory(int pubId, int limit, int page)
    {
        AppsFlyerManager.AppsFlyCommonTrace(string.Format(AppsFlyerEventDefine.OnePush_HistoryViewX, page));
        RequestHistory(("id", $"{pubId}"), ("limit", $"{limit}"), ("page", $"{page}"));
    }

    /// <summary>Asks for one earlier issue by its number.</summary>
    public static void RequestHistory_Search(int pubId, int issue) => RequestHistory(("id", $"{pubId}"), ("issue", $"{issue}"));

    /// <summary>Asks for the rules.</summary>
    public static void RequestRuler(Action<HttpErrorResponse?, TreasureRuleModel?>? callback) =>
        ServerRequests.Get<ResponseModelOfTreasureRuleModel>(
            RequestPaths.GetTreasureRulersUrl, (reply, error) => callback?.Invoke(error, reply?.data));

    /// <summary>Asks for a page of the player's own purchases.</summary>
    public static void RequestProjects(int limit, int page, SuperTreasureState status, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfListOfTreasureProjectResponse>(
            RequestPaths.GetTreasureProjectsUrl,
            (reply, error) =>
            {
                if (error is not null && isShowMask)
                    Tell(error.message);
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseTreasureProjects, status, reply, error);
            },
            isShowMask, timeOut: 0,
            ("limit", $"{limit}"), ("page", $"{page}"), ("type", $"{(int)status}"));

    /// <summary>Asks for all that the winning number of an issue was worked out from.</summary>
    public static void RequestOpenDetail(int id) =>
        ServerRequests.Get<ResponseModelOfTreasureOpenDetailResponse>(
            RequestPaths.GetTreasureOpenDetailUrl,
            static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseTreasureOpenDetail, reply, error),
            ("id", $"{id}"));

    /// <summary>Asks who has just won a great prize; "0" says that this player can't reach the draws.</summary>
    public static void RequestTreasureSuperpirzeNotify(string opened) =>
        ServerRequests.Get<ResponseModelOfListOfSuperprizeNotifyResponse>(
            RequestPaths.GetTreasureSuperprizeNotify,
            static (reply, _) =>
            {
                if (reply is { code: ServerRequests.Success })
                    TreasureDataMgr.S_Instance.SaveSuperprizeNotifyResponse(reply.data);
            },
            isShowMask: false, timeOut: 0,
            ("opened", opened));

    private static void RequestHistory(params (string Name, string Value)[] fields) =>
        ServerRequests.Get<ResponseModelOfListOfTreasureHistoryResponse>(
            RequestPaths.GetTreasureHistoryUrl,
            static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetOnePushHistory, error, reply?.data),
            fields);
}
