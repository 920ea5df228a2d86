namespace Corvane.UI;

/// <summary>Windows over the current page.</summary>
public static partial class UIPageManager
{
    /// <summary>Shows the window of this class on top of all others.</summary>
    public static T? ShowPopWindow<T>(Action<T>? beforeVisibleAct = null) where T : UIBasePopWindow, new() =>
        ShowPopWindow(typeof(T).Name, PagePaths.Of(typeof(T)), beforeVisibleAct: beforeVisibleAct);

    /// <summary>
    /// Shows a window on top of all others. One that belongs to the current page hides with it. A window that shows already is only moved
    /// on top, after the second action; isCreateInstanceIfIsShowing puts another one above it instead.
    /// </summary>
    [Replaceable]
    public static T? ShowPopWindow<T>(string pageName, string pagePath, bool isBelongCurPage = true,
        bool isCreateInstanceIfIsShowing = false, Action<T>? beforeVisibleAct = null, Action<T>? beforeRereflushAct = null,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
        where T : UIBasePopWindow, new()
    {
        void Show(UIBasePopWindow window) =>
            ShowSafely(window, ForAny(beforeVisibleAct), ForAny(beforeRereflushAct), "ShowPopWindow Fail ");

        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
        {
            Debug.LogError("ShowPopWindow Fail,Parameter is null");
            return null;
        }
        if (LuaPatch.Try(typeof(UIPageManager), nameof(ShowPopWindow), pageName))
            return null;
        return TryGetUIPopWindowFromCache(pageName, isCreateInstanceIfIsShowing ? -1 : 0) is T kept
            ? ShowKept(kept, isBelongCurPage, Show)
            : CreatePopWindow(static () => new T(), pageName, pagePath, isBelongCurPage, Show, loadAssetChannel);
    }

    /// <summary>The same for a class that is known only when running. Errors in the window's hooks reach the caller.</summary>
    public static UIBasePopWindow? ShowPopWindow(Type type, string pageName, string pagePath, bool isBelongCurPage = true,
        bool isCreateInstanceIfIsShowing = false, Action<UIBasePage>? beforeVisibleAct = null,
        Action<UIBasePage>? beforeRereflushAct = null, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
    {
        void Show(UIBasePopWindow window) => window.ShowPage(beforeVisibleAct, beforeRereflushAct);

        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
        {
            Debug.LogError("ShowPopWindow Fail,Parameter is null");
            return null;
        }
        return TryGetUIPopWindowFromCache(pageName, isCreateInstanceIfIsShowing ? -1 : 0) is { } kept
            ? ShowKept(kept, isBelongCurPage, Show)
            : CreatePopWindow(() => Activator.CreateInstance(type) as UIBasePopWindow, pageName, pagePath, isBelongCurPage, Show,
                loadAssetChannel);
    }

    /// <summary>Hides the first visible window of this name.</summary>
    public static void HidePopwindow(string pageName, bool isForceDestroyed = false)
    {
        if (string.IsNullOrEmpty(pageName))
            Debug.LogError("HidePopWindow Fail, parameter id null");
        else
            HidePopwindow(TryGetUIPopWindowFromCache(pageName, 1), isForceDestroyed);
    }

    /// <summary>Hides a window at once, if it is visible.</summary>
    public static void HidePopwindow(UIBasePopWindow? popWindow, bool isForceDestroyed = false)
    {
        if (popWindow is not { mIsActivite: true })
            return;
        if (popWindow.mBelongChangePage is not { IsLeaving: true })
            popWindow.CountAsRead();
        popWindow.HidePage(isForceDestroyed);
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyHidePopWindow, popWindow);
    }

    /// <summary>Hides all windows; none of them is shown again.</summary>
    public static void HideAllPopWindows()
    {
        foreach (var window in s_AllAcivityPopWIndows.Values.SelectMany(static windows => windows).ToList())
            if (window.mIsActivite)
                window.HidePage();
        s_AllAcivityPopWIndows.Clear();
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAllHidePopWindow);
    }

    private static T ShowKept<T>(T window, bool isBelongCurPage, Action<UIBasePopWindow> show) where T : UIBasePopWindow
    {
        window.ChangeBelongChangePage(isBelongCurPage ? CurUIBaseChangePage : null);
        return Present(window, show);
    }

    private static T? CreatePopWindow<T>(Func<T?> make, string pageName, string pagePath, bool isBelongCurPage,
        Action<UIBasePopWindow> show, LoadAssetChannelUsage loadAssetChannel)
        where T : UIBasePopWindow
    {
        var made = CreatePage(make, pageName, pagePath, mUIPopWindow, loadAssetChannel, (window, instance) =>
        {
            window.UIPageInitialed(pageName, pagePath, isBelongCurPage ? CurUIBaseChangePage : null, instance);
            TryCacheUIPopWindow(window);
        });
        return made is null ? null : Present(made, show);
    }

    private static T Present<T>(T window, Action<UIBasePopWindow> show) where T : UIBasePopWindow
    {
        window.CountAsTaken();
        show(window);
        if (window is not UILoadingMaskPage)
            ShownWindows++;
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyShowPopWindow, window.PageName);
        return window;
    }
}
