using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>
/// Ends pages that have been hidden for long. A page is kept at least its own time, and at most until the sweep after it.
/// </summary>
public sealed class UIPageManagerUtility : Single<UIPageManagerUtility>, IUpdateTimeTick
{
    /// <summary>The waiting for an answer, the short messages and the offer of a newer app concern whoever plays.</summary>
    private static readonly string[] S_OfDevice =
    [
        NameDefine.UILoadingMaskPageName, NameDefine.UIGenerateTextPopWindowName,
        NameDefine.UIAppUpgradePopWindowName, NameDefine.UIAppUpgrade2PopWindowName,
    ];

    private readonly List<UIBasePage> mAllInVisiblePage = [];
    private readonly List<UIBasePage> mTempInVisiblePage = [];
    private float lastRecordTime;

    static UIPageManagerUtility() => PlayerEnd.Runs(static () => S_Instance.EndPages());

    /// <summary>Seconds between two sweeps.</summary>
    public float TickPerTimeInterval { get; set; } = 10;

    /// <summary>A page was hidden.</summary>
    public void RegisterUIBasePageInvisible(UIBasePage? page)
    {
        if (page is null)
            Debug.LogError("RegisterUIBasePageInvisible 失败，参数is null");
        else if (page is UIBaseWidget { MaxAliveAfterInActivte: >= 0 })
            Debug.LogError("组件 " + page.PageName + "  不应该受到UI管理器的生命周期管理 ");
        else if (page.MaxAliveAfterInActivte >= 0)
            mTempInVisiblePage.Add(page);
    }

    /// <summary>A page is shown again.</summary>
    public void UnRegisterUIBasePageInvisible(UIBasePage? page)
    {
        if (page is null)
            Debug.LogError("UnRegisterUIBasePageInvisible 失败，参数is null");
        else if (page.MaxAliveAfterInActivte >= 0)
        {
            mTempInVisiblePage.Remove(page);
            mAllInVisiblePage.Remove(page);
        }
    }

    public void UpdateTick(float currentTime)
    {
        if (CheckIfNeedUpdateTick(currentTime))
            UnLoadInVisibleUI(currentTime);
    }

    public bool CheckIfNeedUpdateTick(float curTime)
    {
        if (lastRecordTime != 0)
            return curTime - lastRecordTime >= TickPerTimeInterval;
        lastRecordTime = curTime;
        return true;
    }

    /// <summary>Ends all pages whose time has passed.</summary>
    public void UnLoadInVisibleUI(float currentTime)
    {
        lastRecordTime = currentTime;
        mAllInVisiblePage.AddRange(mTempInVisiblePage);
        mTempInVisiblePage.Clear();
        for (var index = 0; index < mAllInVisiblePage.Count;)
        {
            var page = mAllInVisiblePage[index];
            var isHidden = page.mUIPageState == UIBasePage.UIPageStateEnum.Hide;
            if (isHidden && currentTime - page.RecordInvisibleRealTime < page.MaxAliveAfterInActivte)
            {
                index++;
                continue;
            }
            mAllInVisiblePage.RemoveAt(index);
            if (isHidden)
                End(page);
        }
    }

    /// <summary>Ends what a player has opened, shown or hidden: all but the current page and what stands over it for the app.</summary>
    public void EndPages()
    {
        var pages = UIPageManager.s_AllAliveUIChangePages.Values.Where(static page => page != UIPageManager.CurUIBaseChangePage);
        var windows = UIPageManager.s_AllAcivityPopWIndows.Values.SelectMany(static windows => windows)
            .Where(static window => !(window.mIsActivite && S_OfDevice.Contains(window.PageName)));
        foreach (var page in pages.Concat<UIBasePage>(windows).ToList())
        {
            if (page.mIsActivite)
                page.HidePage();
            UnRegisterUIBasePageInvisible(page);
            End(page);
        }
    }

    private static void End(UIBasePage page)
    {
        if (page is UIBasePopWindow window)
            UIPageManager.RemoveUIPopWindowFromCache(window);
        else if (page is UIBaseChangePage changePage)
            UIPageManager.RemoveUIChangePageFromCache(changePage);
        page.DestroyAndRelease();
    }
}
