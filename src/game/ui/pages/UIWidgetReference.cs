namespace Qel.Brenlo;

/// <summary>A page's hold on one of its widgets, which is made when it is first asked for.</summary>
public sealed class UIWidgetReference<T> where T : UIBaseWidget, new()
{
    private Func<UIBasePage, SceneObject?, T?>? GetTargetWidgetInstanceFunc;
    private SceneObject? ParentTrans;
    private UIBasePage ContainnerUI = null!;
    private bool IsCreateByPathName;
    private string WidgetName = "";
    private string WidgetPath = "";
    private T? _TargetWidget;

    public T? TargetWidget => _TargetWidget ??= IsCreateByPathName
        ? DefaultGetWidget(ParentTrans, ContainnerUI, WidgetName, WidgetPath)
        : GetTargetWidgetInstanceFunc?.Invoke(ContainnerUI, ParentTrans);

    /// <summary>Whether the widget has been made.</summary>
    public bool IsAvaliable => _TargetWidget is not null;

    public bool IsTargetActivity => _TargetWidget is { mIsActivite: true };

    /// <summary>The widget will be made by the function.</summary>
    public UIWidgetReference<T> BindWidget(UIBasePage basePage, SceneObject? parent, Func<UIBasePage, SceneObject?, T?> getTargetWidgetFunc)
    {
        ContainnerUI = basePage;
        ParentTrans = parent;
        GetTargetWidgetInstanceFunc = getTargetWidgetFunc;
        IsCreateByPathName = false;
        return this;
    }

    /// <summary>The widget will be the page's one of this name.</summary>
    public UIWidgetReference<T> BindWidget(UIBasePage basePage, SceneObject? parent, string widgetName, string widgetPath)
    {
        ContainnerUI = basePage;
        ParentTrans = parent;
        WidgetName = widgetName;
        WidgetPath = widgetPath;
        IsCreateByPathName = true;
        return this;
    }

    /// <summary>Hides the widget if it was made; with the flag it is destroyed and forgotten.</summary>
    public void HideTargetVidget(bool isForceDestroyed)
    {
        _TargetWidget?.HidePage(isForceDestroyed);
        if (isForceDestroyed)
            _TargetWidget = null;
    }

    public static T? DefaultGetWidget(SceneObject? parent, UIBasePage basePage, string widgetName, string widgetPath) =>
        UIPageManager.GetOrCreateWidgetInstance<T>(widgetName, widgetPath, basePage, parent);
}
