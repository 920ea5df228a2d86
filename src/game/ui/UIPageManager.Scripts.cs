namespace Corvane.UI;

/// <summary>Pages whose behaviour is a Lua text. Only scripts open them; they are kept, hidden and ended like all others.</summary>
public static partial class UIPageManager
{
    /// <summary>The last text of each such change page, from which it is made again when the player goes back to it.</summary>
    public static Dictionary<string, string> mUIXluaChangePageLuaContentMap { get; } = [];

    /// <summary>Makes the page current. One that is kept goes on with the text that it was made from.</summary>
    public static UIXluaChangePage? OpenXluaChangePage(string luaContent, string pageName, string pagePath,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default, Action<UIBasePage>? beforeVisibleAct = null,
        Action<UIBasePage>? beforeRereflushAct = null, bool isNeedRecordPage = true)
    {
        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
        {
            Debug.LogError("OpenChangePage Fail,Parameter is null");
            return null;
        }
        if (IsCurPageMatch(pageName))
        {
            Debug.LogError("页面无法切换到自身 " + pageName);
            return CurUIBaseChangePage as UIXluaChangePage;
        }
        var page = TryGetUIChangePageFromCache(pageName) is { IsPrefabInstanceEnable: true } kept
            ? kept
            : CreateUIChangePageBaseOnLua(luaContent, pageName, pagePath, loadAssetChannel);
        if (page is null)
        {
            Debug.LogError($"创建页面 pageName={pageName} pagePath={pagePath} ");
            return null;
        }
        mUIXluaChangePageLuaContentMap[pageName] = luaContent;
        ChangeCurPageToTargetPage(page, page.GetType(), pageName, pagePath, false, loadAssetChannel, isNeedRecordPage, beforeVisibleAct,
            beforeRereflushAct);
        return page as UIXluaChangePage;
    }

    /// <summary>Makes such a page without showing it; none without a template.</summary>
    public static UIXluaChangePage? CreateUIChangePageBaseOnLua(string luaContent, string pageName, string pagePath,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default) =>
        CreateChangePage(() => new UIXluaChangePage(luaContent), pageName, pagePath, loadAssetChannel);

    /// <summary>Shows a window on top of all others.</summary>
    public static UIXluaPopWindow? ShowXluaPopWindow(string luaContent, string pageName, string pagePath, bool isBelongCurPage = true,
        bool isCreateInstanceIfIsShowing = false, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default,
        Action<UIBasePage>? beforeVisibleAct = null, Action<UIBasePage>? beforeRereflushAct = null)
    {
        void Show(UIBasePopWindow window) => window.ShowPage(beforeVisibleAct, beforeRereflushAct);

        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
        {
            Debug.LogError("ShowPopWindow Fail,Parameter is null");
            return null;
        }
        return TryGetUIPopWindowFromCache(pageName, isCreateInstanceIfIsShowing ? -1 : 0) is UIXluaPopWindow kept
            ? ShowKept(kept, isBelongCurPage, Show)
            : CreatePopWindow(() => new UIXluaPopWindow(luaContent), pageName, pagePath, isBelongCurPage, Show, loadAssetChannel);
    }

    /// <summary>The page's widget of this name as it is; without one it makes one and shows it.</summary>
    public static UIXluaWidget? GetOrCreateXluaWidgetInstance(string luaContent, string pageName, string pagePath, UIBasePage? parentPage,
        SceneObject? parentTrans, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default,
        Action<UIBasePage>? beforeVisibleAct = null, Action<UIBasePage>? beforeRereflushAct = null)
    {
        if (parentPage?.FindSpecialWidget(typeof(UIXluaWidget), pageName) is UIXluaWidget kept)
            return kept;
        var widget = CreateWidget(() => new UIXluaWidget(luaContent), pageName, pagePath, parentPage, parentTrans, loadAssetChannel);
        widget?.ShowPage(beforeVisibleAct, beforeRereflushAct);
        return widget;
    }
}
