namespace Qel.Brenlo;

/// <summary>The requests of the basketball league.</summary>
public static class NBAModuleManager
{
    /// <summary>The callback gets an error, or the rules.</summary>
    public static void RequestNBARules(Action<HttpErrorResponse?, RuleResponseModel?> callback) =>
        LeagueRequests.Rules(RequestPaths.GeBasketballCupCupRulesUrl, callback);

    /// <summary>A page of past champions; the data manager gets the answer.</summary>
    public static void RequestNBAHistory(int limit, int page, bool isShowMask) =>
        LeagueRequests.History(RequestPaths.GetBasketballCupHistoryUrl, NBADataMgr.Instance, limit, page, isShowMask);
}
