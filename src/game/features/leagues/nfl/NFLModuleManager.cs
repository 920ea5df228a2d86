namespace Qel.Brenlo;

/// <summary>The requests of the American football league.</summary>
public static class NFLModuleManager
{
    /// <summary>The callback gets an error, or the rules.</summary>
    public static void RequestNFLRules(Action<HttpErrorResponse?, RuleResponseModel?> callback) =>
        LeagueRequests.Rules(RequestPaths.GetAmericanFootballCupRulesUrl, callback);

    /// <summary>A page of past champions; the data manager gets the answer.</summary>
    public static void RequestNFLHistory(int limit, int page, bool isShowMask) =>
        LeagueRequests.History(RequestPaths.GetAmericanFootballCupHistoryUrl, NFLDataMgr.Instance, limit, page, isShowMask);
}
