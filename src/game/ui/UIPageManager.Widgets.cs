namespace Corvane.UI;

/// <summary>Parts of pages.</summary>
public static partial class UIPageManager
{
    /// <summary>Makes the widget of this class below a place of the scene, and shows it.</summary>
    public static T? CreateWidgetInstance<T>(UIBasePage page, SceneObject? place) where T : UIBaseWidget, new() =>
        CreateWidgetInstance<T>(typeof(T).Name, PagePaths.Of(typeof(T)), page, place);

    /// <summary>The page's widget of this class as it is, shown or hidden; without one it makes one.</summary>
    public static T? GetOrCreateWidgetInstance<T>(UIBasePage page, SceneObject? place) where T : UIBaseWidget, new() =>
        GetOrCreateWidgetInstance<T>(typeof(T).Name, PagePaths.Of(typeof(T)), page, place);

    /// <summary>Makes a widget of a page below a place of the scene, and shows it.</summary>
    public static T? CreateWidgetInstance<T>(string pageName, string pagePath, UIBasePage? parentPage, SceneObject? parentTrans,
        Action<T>? beforeVisibleAct = null, Action<T>? beforeRereflushAct = null,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
        where T : UIBaseWidget, new()
    {
        var widget = CreateWidget(static () => new T(), pageName, pagePath, parentPage, parentTrans, loadAssetChannel);
        if (widget is not null)
            ShowSafely(widget, ForAny(beforeVisibleAct), ForAny(beforeRereflushAct), "CreateWidgetInstance Fail ", isAlwaysLogged: true);
        return widget;
    }

    /// <summary>The page's widget of this name and class as it is, shown or hidden; without one it makes one.</summary>
    public static T? GetOrCreateWidgetInstance<T>(string pageName, string pagePath, UIBasePage? parentPage, SceneObject? parentTrans,
        Action<T>? beforeVisibleAct = null, Action<T>? beforeRereflushAct = null,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
        where T : UIBaseWidget, new() =>
        GetWidgetInstanceOfTargetParent(typeof(T), pageName, parentPage) as T
        ?? CreateWidgetInstance(pageName, pagePath, parentPage, parentTrans, beforeVisibleAct, beforeRereflushAct, loadAssetChannel);

    /// <summary>The same for a class that is known only when running. Errors in the widget's hooks reach the caller.</summary>
    public static UIBaseWidget? GetOrCreateWidgetInstance(Type type, string pageName, string pagePath, UIBasePage? parentPage,
        SceneObject? parentTrans, Action<UIBasePage>? beforeVisibleAct = null, Action<UIBasePage>? beforeRereflushAct = null,
        LoadAssetChannelUsage loadAssetChannel = LoadAssetChannelUsage.Default)
    {
        if (GetWidgetInstanceOfTargetParent(type, pageName, parentPage) is { } kept)
            return kept;
        var widget = CreateWidget(() => Activator.CreateInstance(type) as UIBaseWidget, pageName, pagePath, parentPage, parentTrans,
            loadAssetChannel);
        widget?.ShowPage(beforeVisibleAct, beforeRereflushAct);
        return widget;
    }

    /// <summary>The page's newest widget of this name and exactly this class.</summary>
    public static UIBaseWidget? GetWidgetInstanceOfTargetParent(Type type, string pageName, UIBasePage? parentPage)
    {
        if (parentPage is null)
            Debug.LogError("关联的参数为null");
        else if (string.IsNullOrEmpty(pageName))
            Debug.LogError("查找的组件名为null");
        else
            return parentPage.FindSpecialWidget(type, pageName);
        return null;
    }

    private static T? CreateWidget<T>(Func<T?> make, string pageName, string pagePath, UIBasePage? parentPage, SceneObject? parentTrans,
        LoadAssetChannelUsage loadAssetChannel)
        where T : UIBaseWidget
    {
        if (string.IsNullOrEmpty(pageName) || string.IsNullOrEmpty(pagePath))
        {
            Debug.LogError("CreateWidgetPage Fail,Parameter is null");
            return null;
        }
        return CreatePage(make, pageName, pagePath, parentTrans, loadAssetChannel, (widget, instance) =>
            widget.UIPageInitialed(pageName, pagePath, parentPage, instance));
    }
}
