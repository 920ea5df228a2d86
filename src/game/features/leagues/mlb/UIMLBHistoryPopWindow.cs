namespace Qel.Brenlo;

/// <summary>The past champions of the baseball league.</summary>
public class UIMLBHistoryPopWindow()
    : UILeagueHistoryPopWindow<UIMLBHistoryItem>(MLBDataMgr.Instance, PathDefine.UIMLBHistoryItemPath, MLBModuleManager.RequestMLBHistory)
{
    /// <summary>Opens it over the current page.</summary>
    public static void GetHistoryPopWindow() => UIPageManager.ShowPopWindow<UIMLBHistoryPopWindow>();
}
