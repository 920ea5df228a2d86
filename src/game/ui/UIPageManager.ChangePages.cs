using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>The page that fills the screen, and how it changes.</summary>
public static partial class UIPageManager
{
    /// <summary>Makes the page of this class current.</summary>
    public static T? OpenChangePage<T>(Action<T>? beforeVisibleAct = null) where T : UIBaseChangePage, new() =>
        OpenChangePage(typeof(T).Name, PagePaths.Of(typeof(T)), beforeVisibleAct: beforeVisibleAct);

    /// <summary>
    /// Makes the page current, unless it is so already. The first action runs before it becomes visible. Only a page that is left out of
    /// the records is never come back to.
    /// </summary>
    [Replaceable]
    public static T? OpenChangePage<T>(string pageName, string pagePath, bool isNeedRecordPage = true, Action<T>? beforeVisibleAct = null,
        Action<T>? beforeRereflushAct = null, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
        where T : UIBaseChangePage, new()
    {
        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
            return null;
        if (TryReplace(pageName))
            return null;
        if (IsCurPageMatch(pageName))
            return CurUIBaseChangePage as T;
        var page = TryGetUIChangePageFromCache(pageName) as T;
        if (page is not { IsPrefabInstanceEnable: true })
        {
            var gone = page;
            page = CreateChangePage(() =>
            {
                gone?.ResetPageForReConnectInstance();
                return gone ?? new T();
            }, pageName, pagePath, loadAssetChannel);
        }
        if (page is not null)
            ChangeCurPageToTargetPage(page, typeof(T), pageName, pagePath, false, loadAssetChannel, isNeedRecordPage,
                ForAny(beforeVisibleAct), ForAny(beforeRereflushAct));
        return page;
    }

    /// <summary>The same, but a page that is current already begins anew, as if it had been left and opened again.</summary>
    public static T? ReopenChangePage<T>(string pageName, string pagePath) where T : UIBaseChangePage, new()
    {
        if (IsCurPageMatch(pageName) && CurUIBaseChangePage is { } page)
        {
            page.HidePage();
            ShowSafely(page, null, null, "");
        }
        return OpenChangePage<T>(pageName, pagePath);
    }

    /// <summary>The same as the first for a class that is known only when running.</summary>
    public static UIBaseChangePage? OpenChangePage(Type type, string pageName, string pagePath, Action<UIBasePage>? beforeVisibleAct = null,
        Action<UIBasePage>? beforeRereflushAct = null, bool isNeedRecordPage = true,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
    {
        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
        {
            Debug.LogError("OpenChangePage Fail,Parameter is null");
            return null;
        }
        if (IsCurPageMatch(pageName))
            return CurUIBaseChangePage;
        var page = GetOrCreateChangePage(type, pageName, pagePath, loadAssetChannel);
        if (page is null)
            return null;
        return ChangeCurPageToTargetPage(page, type, pageName, pagePath, false, loadAssetChannel, isNeedRecordPage, beforeVisibleAct,
            beforeRereflushAct);
    }

    /// <summary>The switch itself: the old page hides with its windows, then the new one shows. Without a new one none is left.</summary>
    public static UIBaseChangePage? ChangeCurPageToTargetPage(UIBaseChangePage? target, Type type, string pageName, string pagePath,
        bool isBackPageOperate, LoadAssetChannelUsage loadAssetChannel, bool isNeedRecordPage, Action<UIBasePage>? beforeVisibleAct = null,
        Action<UIBasePage>? beforeRereflushAct = null)
    {
        var previousName = CurUIBaseChangePage?.PageName ?? "";
        // A page that tidies up as it hides must not end the kept one that is about to show.
        if (target is not null)
            UIPageManagerUtility.S_Instance.UnRegisterUIBasePageInvisible(target);
        CurUIBaseChangePage?.HidePage();
        CurUIBaseChangePage = target;
        Changes++;
        var currentName = target?.PageName ?? "";
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyBeforeChangePage, previousName, currentName);

        if (CurUIBaseChangePage is { } page)
        {
            if (page.PageName == NameDefine.UIHomePageName)
                s_ChangePageRecord.Clear();
            if (isNeedRecordPage)
                RecordChangePage(pageName, pagePath, loadAssetChannel, type);
            ShowSafely(page, beforeVisibleAct, beforeRereflushAct, "");
            if (isBackPageOperate)
                UIBackPageHelper.TriggerBackPageProcess(pagePath, page);
        }
        else
        {
            s_ChangePageRecord.Clear();
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAfterChangePage, previousName, currentName);
        return target;
    }

    /// <summary>Makes a change page that is not shown yet; none without a template, or when the class is no change page.</summary>
    public static UIBaseChangePage? CreateUIChangePageBaseOnType(Type type, string pageName, string pagePath,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default, params object[] args) =>
        CreateChangePage(() => Activator.CreateInstance(type, args) as UIBaseChangePage, pageName, pagePath, loadAssetChannel);

    /// <summary>Lets a script open something else instead, or nothing. The latter casts doubt on its package.</summary>
    private static bool TryReplace(string pageName)
    {
        static (UIBaseChangePage?, int) Shown() =>
            (CurUIBaseChangePage, s_AllAcivityPopWIndows.Values.Sum(static windows => windows.Count(static window => window.mIsActivite)));

        var before = Shown();
        if (!LuaPatch.Try(typeof(UIPageManager), nameof(OpenChangePage), pageName))
            return false;
        var isWayHome = pageName == NameDefine.UIHomePageName;
        if (isWayHome != IsCurPageMatch(NameDefine.UIHomePageName) && Shown() == before)
            PackageTrial.Doubt();
        return true;
    }

    private static UIBaseChangePage? GetOrCreateChangePage(Type type, string pageName, string pagePath,
        LoadAssetChannelUsage loadAssetChannel)
    {
        if (TryGetUIChangePageFromCache(pageName) is { IsPrefabInstanceEnable: true } kept)
            return kept;
        if (type != typeof(UIXluaChangePage))
            return CreateUIChangePageBaseOnType(type, pageName, pagePath, loadAssetChannel);
        var luaContent = mUIXluaChangePageLuaContentMap.GetValueOrDefault(pageName, "");
        return CreateUIChangePageBaseOnLua(luaContent, pageName, pagePath, loadAssetChannel);
    }

    private static T? CreateChangePage<T>(Func<T?> make, string pageName, string pagePath, LoadAssetChannelUsage loadAssetChannel)
        where T : UIBaseChangePage =>
        CreatePage(make, pageName, pagePath, mUIChangePage, loadAssetChannel, (page, instance) =>
        {
            page.UIChangePageInitialed(pageName, pagePath, instance);
            TryCacheUIChangePage(page);
        });
}
