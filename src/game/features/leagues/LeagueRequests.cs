namespace Qel.Brenlo;

/// <summary>The two requests of the leagues, which differ only by their paths.</summary>
internal static class LeagueRequests
{
    /// <summary>Asks for a league's rules, behind the loading mask.</summary>
    public static void Rules(RequestPath path, Action<HttpErrorResponse?, RuleResponseModel?> callback) =>
        ServerRequests.Get<ResponseModelOfRuleResponseModel>(path, (reply, error) => callback(error, reply?.data));

    /// <summary>Asks for a page of past champions, counted from 0.</summary>
    public static void History(RequestPath path, LeagueDataMgr league, int limit, int page, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfListOfSimulateCupIssueHistory>(
            path, league.SaveHistory, isShowMask, 0, ("limit", $"{limit}"), ("page", $"{page}"));
}
