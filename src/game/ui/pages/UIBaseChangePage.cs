using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>A page that fills the screen; exactly one is current. The windows that belong to it hide with it.</summary>
public abstract class UIBaseChangePage : UIBasePage
{
    private readonly Dictionary<string, object?> mBackPageParameters = [];

    protected UIBaseChangePage() => MaxAliveAfterInActivte = 10;

    /// <summary>The names of the windows that belong to it.</summary>
    public HashSet<string> mAllContainSubPopWindows { get; } = [];

    /// <summary>True while it takes its windows away with it: one that opened then would stay behind on the next page.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Whether the back key reaches <see cref="OnBackMenuClickBackPage"/>.</summary>
    public virtual bool mIsOpenBackMenuBackPage { get; set; }

    /// <summary>Whether adverts that pop up anywhere have to wait while it shows.</summary>
    public virtual bool mIsPageBlockAnyWherePopWindow { get; set; }

    /// <summary>What the balance holds of a win that the page has yet to show.</summary>
    public virtual double UntoldCoins => 0;

    /// <summary>The cross of a panel that covers the page now; the back key closes that first.</summary>
    protected virtual Button? mOpenPanelCross => null;

    public virtual void UIChangePageInitialed(string pageName, string pagePath, SceneObject goInstance) =>
        BaseUIPageInitialed(pageName, pagePath, goInstance);

    public virtual void AddPopWindow(string popWindowName) => mAllContainSubPopWindows.Add(popWindowName);

    public virtual void RemovePopWindow(string popWindowName) => mAllContainSubPopWindows.Remove(popWindowName);

    /// <summary>Keeps a value for the moment in which the player comes back here.</summary>
    public void AddBackPageParameters(string key, object? value) => mBackPageParameters[key] = value;

    /// <summary>To be called when the page is left: coming back to it then leads to <see cref="OnBackPageProcessCallback"/>.</summary>
    public virtual void RegisterBackPageProcess() =>
        UIBackPageHelper.RegisterBackPageProcess(PagePath, mBackPageParameters, OnBackPageProcessCallback);

    /// <summary>
    /// The player came back. The page shown now may be another object than this one; what it needs stands in the parameters.
    /// </summary>
    protected virtual void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        mBackPageParameters.Clear();
        UIBackPageHelper.UnRegisterBackPageProcess(PagePath);
    }

    /// <summary>Whether the back key is meant for the page: not while the app waits for an answer or a window stands over it.</summary>
    protected virtual bool CheckIfCanBackMenuClose() =>
        mIsOpenBackMenuBackPage && !UILoadingMaskPage.IsShowing && !UIPageManager.IsShowingPopWindowAbovePage(UIPageManager.Overlays);

    protected virtual void OnBackMenuClickBackPage() { }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        if (mIsPageBlockAnyWherePopWindow)
            UIAnyWherePopwinController.S_Instance.BlockAnyWherePopwindowShow_Page(this);
    }

    protected override void RegistEventMessage() => Listen(UIEventUsage.UINotifyOnBackKey, OnUINotifyOnBackKey);

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        if (mIsPageBlockAnyWherePopWindow)
            UIAnyWherePopwinController.S_Instance.UnBlockAnyWherePopwindowShow_Page(this);
        IsLeaving = true;
        // By owner and not by name: several windows of one name may stand over a page.
        foreach (var window in UIPageManager.s_AllAcivityPopWIndows.Values.SelectMany(static windows => windows).ToList())
            if (window.mBelongChangePage == this)
                UIPageManager.HidePopwindow(window, false);
        mAllContainSubPopWindows.Clear();
        IsLeaving = false;
    }

    private void OnUINotifyOnBackKey(int messageid)
    {
        if (!CheckIfCanBackMenuClose() || !BackKey.Take())
            return;
        if (mOpenPanelCross is not { } cross)
            OnBackMenuClickBackPage();
        else if (Pointer.Reaches(cross.Object))
            cross.Click();
    }
}
