using System.Numerics;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>
/// Opens, stacks and closes pages. Each is named by an entry of <see cref="NameDefine"/> and made from the template of the same entry of
/// <see cref="PathDefine"/>; a hidden one is kept for a while and shown again. What can't be made is logged and comes out as none.
/// </summary>
public static partial class UIPageManager
{
    /// <summary>All change pages that are kept, by name.</summary>
    public static Dictionary<string, UIBaseChangePage> s_AllAliveUIChangePages { get; } = [];

    /// <summary>All pop windows that are kept, by name; those of one name in the order they were made.</summary>
    public static Dictionary<string, List<UIBasePopWindow>> s_AllAcivityPopWIndows { get; } = new(10);

    /// <summary>Holds the change pages.</summary>
    public static SceneObject mUIChangePage { get; private set; } = null!;

    /// <summary>Holds the pop windows, the topmost last.</summary>
    public static SceneObject mUIPopWindow { get; private set; } = null!;

    public static Camera? S_UICamera { get; private set; }

    /// <summary>The page that fills the screen now.</summary>
    public static UIBaseChangePage? CurUIBaseChangePage { get; private set; }

    /// <summary>Finds the camera and the places of the pages in the scene, and begins without any page; called once at the start.</summary>
    public static void InitialedPageManager()
    {
        CurUIBaseChangePage = null;
        PreviousPageMatchPage = null;
        s_ChangePageRecord.Clear();
        s_AllAliveUIChangePages.Clear();
        s_AllAcivityPopWIndows.Clear();
        BackKey.Reset();

        S_UICamera = Scene.Find("UICamera")?.Get<Camera>();
        mUIChangePage = Scene.Find("UIChangePage")!;
        mUIPopWindow = Scene.Find("UIPopWindow")!;
        if (S_UICamera is null)
            Debug.LogError("UI 相机初始化失败 确认是否指定了名为 UICamera 的UI相机");
        UIHomeAutoPopupManager.RegisterUIEvent();
    }

    /// <summary>How often the current page has changed. What was begun on a page can tell by it that the page was left.</summary>
    internal static int Changes { get; private set; }

    /// <summary>How many windows have been shown, messages included. What is handed out can tell by it whether anything has shown it.</summary>
    internal static int ShownWindows { get; private set; }

    public static Vector2 GetUIViewSize() => mUIChangePage.Rect.Size;

    public static bool IsCurPageMatch(string matchPageName) => CurUIBaseChangePage?.PageName == matchPageName;

    /// <summary>The kept change page of this name, shown or hidden.</summary>
    public static UIBaseChangePage? GetCurUIPageByName(string uiName) => s_AllAliveUIChangePages.GetValueOrDefault(uiName);

    /// <summary>Whether any window shows whose name is not among these.</summary>
    public static bool IsShowingPopWindow(IReadOnlyCollection<string>? noIncludeNames) =>
        s_AllAcivityPopWIndows.Any(entry =>
            noIncludeNames?.Contains(entry.Key) != true && entry.Value.Exists(static window => window.mIsActivite));

    /// <summary>Windows that stay over every page, and so never stand in the way of the back key.</summary>
    internal static string[] Overlays { get; } = [NameDefine.UIHeadInforPopupName, NameDefine.UIOnePurchaesWinningPrizeName];

    public static bool IsCurShowPopWindow() => IsShowingPopWindow(null);

    /// <summary>Whether any window stands over the current page, but for those with these names.</summary>
    public static bool IsShowingPopWindowAbovePage(IReadOnlyCollection<string>? noIncludeNames) =>
        IsShowingPopWindowAbove(null, noIncludeNames);

    /// <summary>
    /// Whether any window stands above this one, but for those with these names and for messages that let touches through.
    /// </summary>
    public static bool IsShowingPopWindowAbove(UIBasePopWindow? curPopWindow, IReadOnlyCollection<string>? noIncludeNames) =>
        mUIPopWindow.Children.Skip(curPopWindow?.transform?.SiblingIndex + 1 ?? 0).Any(instance =>
            instance.Active && noIncludeNames?.Contains(instance.Name) != true
            && TryGetUIPopWindowFromCache(instance.Name, 1) is not null && Pointer.CanHit(instance));

    public static UIBaseChangePage? TryGetUIChangePageFromCache(string pageName)
    {
        if (!string.IsNullOrEmpty(pageName))
            return GetCurUIPageByName(pageName);
        Debug.LogError("TryGetUIChangePageFromCache Fail,Parameter is null");
        return null;
    }

    /// <summary>Keeps the page, unless another one of its name is alive.</summary>
    public static void TryCacheUIChangePage(UIBaseChangePage? page)
    {
        if (page is null)
            Debug.LogError("缓存的页面是空");
        else if (GetCurUIPageByName(page.PageName) is not { IsPrefabInstanceEnable: true })
            s_AllAliveUIChangePages[page.PageName] = page;
    }

    public static void RemoveUIChangePageFromCache(UIBaseChangePage page) => s_AllAliveUIChangePages.Remove(page.PageName);

    /// <summary>The first kept window of this name: with type 0 any, above 0 a visible one, below 0 a hidden one.</summary>
    public static UIBasePopWindow? TryGetUIPopWindowFromCache(string popWindowName, int getPopWindowType)
    {
        if (!string.IsNullOrEmpty(popWindowName))
            return s_AllAcivityPopWIndows.GetValueOrDefault(popWindowName)?
                .Find(window => getPopWindowType == 0 || window.mIsActivite == getPopWindowType > 0);
        Debug.LogError("TryGetUIPopWindowFromCache Fail,Parameter is null");
        return null;
    }

    public static void TryCacheUIPopWindow(UIBasePopWindow popWindow)
    {
        if (!s_AllAcivityPopWIndows.TryGetValue(popWindow.PageName, out var windows))
            s_AllAcivityPopWIndows[popWindow.PageName] = windows = [];
        windows.Add(popWindow);
    }

    public static void RemoveUIPopWindowFromCache(UIBasePopWindow popWindow) =>
        s_AllAcivityPopWIndows.GetValueOrDefault(popWindow.PageName)?.Remove(popWindow);

    /// <summary>Makes a copy of the template with the page's name and hands it on, or none when there is no template.</summary>
    public static void CreateUIPageInstance(string pageName, string pagePath, SceneObject? parent,
        Action<SceneObject?> afterInitialedInstanceAction, LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
    {
        var instance = ResourcesManagerUtility.InstantiateAssetSync(pagePath, parent, false, true, loadAssetChannel);
        if (instance is not null)
            instance.Name = pageName;
        afterInitialedInstanceAction(instance);
    }

    /// <summary>
    /// Makes a page of any kind on a new copy of its template. The binding puts it where it is kept; it is not shown yet.
    /// </summary>
    private static T? CreatePage<T>(Func<T?> make, string pageName, string pagePath, SceneObject? parent,
        LoadAssetChannelUsage loadAssetChannel, Action<T, SceneObject> bind)
        where T : UIBasePage
    {
        T? page = null;
        CreateUIPageInstance(pageName, pagePath, parent, instance =>
        {
            if (instance is null)
                return;
            page = make();
            if (page is null)
            {
                ResourcesManagerUtility.Destroy(instance);
                return;
            }
            bind(page, instance);
            page.InstantiatePage();
        }, loadAssetChannel);
        return page;
    }

    /// <summary>Shows a page. An error in one of its hooks is logged and does not end what goes on around it.</summary>
    private static void ShowSafely(UIBasePage page, Action<UIBasePage>? beforeVisibleAct, Action<UIBasePage>? beforeRereflushAct,
        string failure, bool isAlwaysLogged = false)
    {
        try
        {
            page.ShowPage(beforeVisibleAct, beforeRereflushAct);
        }
        catch (Exception exception)
        {
            if (isAlwaysLogged)
                Debug.LogError(failure + exception);
            else
                ApplicationManager.LogCaught(exception, failure + exception);
        }
    }

    /// <summary>An action for one class of pages as one for any.</summary>
    private static Action<UIBasePage>? ForAny<T>(Action<T>? action) where T : UIBasePage => action is null ? null : page => action((T)page);
}
