namespace Qel.Brenlo;

/// <summary>The past winners of the cup.</summary>
public class UIVirtualCupHistoryPopWindow()
    : UILeagueHistoryPopWindow<UIVirtualCuoHistoryItem>(
        VirtualCupDataMgr.Instance, PathDefine.UIVirtualCuoHistoryItemPath, VirtualCupModuleManager.RequestGetHistory)
{
    /// <summary>Opens it over the current page.</summary>
    public static void GetHistoryPopWindow() => UIPageManager.ShowPopWindow<UIVirtualCupHistoryPopWindow>();

    protected override void OnCloseButtonClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.VirtualCup_CloseHistory);
        base.OnCloseButtonClick();
    }
}
