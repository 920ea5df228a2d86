namespace Qel.Brenlo;

/// <summary>The request of the virtual cup.</summary>
public static class VirtualCupModuleManager
{
    /// <summary>A page of past champions; the data manager gets the answer.</summary>
    public static void RequestGetHistory(int limit, int page, bool isShowMask) =>
        LeagueRequests.History(RequestPaths.GetVirtualCupHistoryUrl, VirtualCupDataMgr.Instance, limit, page, isShowMask);
}
