namespace Qel.Brenlo;

/// <summary>The requests of the baseball league.</summary>
public static class MLBModuleManager
{
    /// <summary>The callback gets an error, or the rules.</summary>
    public static void RequestMLBRules(Action<HttpErrorResponse?, RuleResponseModel?> callback) =>
        LeagueRequests.Rules(RequestPaths.GetBaseballCupRulesUrl, callback);

    /// <summary>A page of past champions; the data manager gets the answer.</summary>
    public static void RequestMLBHistory(int limit, int page, bool isShowMask) =>
        LeagueRequests.History(RequestPaths.GetBaseballCupHistoryUrl, MLBDataMgr.Instance, limit, page, isShowMask);
}
