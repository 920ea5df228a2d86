namespace Qel.Brenlo;

/// <summary>Requests about the player's matches and their jackpots.</summary>
public static class MatchInforModuleManager
{
    public static string MatchInforServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks which matches the player has bet on.</summary>
    public static void RequestGetMyTradeMatchInforList() =>
        ServerRequests.Get<ResponseModelOfMyTradeMatch>(RequestPaths.GetMatchInfoListUrl,
            static (response, error) => MatchInforDataMgr.SaveMyTradeMathInfor(error is null ? response : null), isShowMask: false);

    /// <summary>Asks for the pool of a match and the player's draws from it.</summary>
    public static void RequestGetMatchJackpotInfor(int matchid) =>
        ServerRequests.Get<ResponseModelOfJackpotResponse>(RequestPaths.GetMatchJackpotInforUrl, (response, error) =>
        {
            if (error is null)
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMatchJackpotInfor, matchid, response?.data);
            else
                Tell(error.message);
        }, ("id", $"{matchid}"));
}
