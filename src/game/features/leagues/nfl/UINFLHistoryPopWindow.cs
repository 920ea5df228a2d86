namespace Qel.Brenlo;

/// <summary>The past champions of the American football league.</summary>
public class UINFLHistoryPopWindow()
    : UILeagueHistoryPopWindow<UINFLHistoryItem>(NFLDataMgr.Instance, PathDefine.UINFLHistoryItemPath, NFLModuleManager.RequestNFLHistory)
{
    /// <summary>Opens it over the current page.</summary>
    public static void GetHistoryPopWindow() => UIPageManager.ShowPopWindow<UINFLHistoryPopWindow>();
}
