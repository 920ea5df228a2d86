namespace Qel.Brenlo;

/// <summary>The past champions of the basketball league.</summary>
public class UINBAHistoryPopWindow()
    : UILeagueHistoryPopWindow<UINBAHistoryItem>(NBADataMgr.Instance, PathDefine.UINBAHistoryItemPath, NBAModuleManager.RequestNBAHistory)
{
    /// <summary>Opens it over the current page.</summary>
    public static void GetHistoryPopWindow() => UIPageManager.ShowPopWindow<UINBAHistoryPopWindow>();
}
