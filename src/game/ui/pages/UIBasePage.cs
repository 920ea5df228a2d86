using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// The base of everything the app shows. A page drives one copy of its template; its hooks run in a fixed order when it is made,
/// shown, shown again, hidden and destroyed.
/// </summary>
public abstract partial class UIBasePage
{
    private readonly List<SuperCoroutine> mAllRuningCoroutine = [];
    private readonly UGUIComponent mUGUIComponent = new();
    private bool mIsMadeWhole;
    private bool mIsShownWhole;

    /// <summary>Where a page stands between its making and its end.</summary>
    public enum UIPageStateEnum
    {
        None = -1,
        Initialed = 0,
        Showing = 1,
        Hide = 10,
        Destroyed = 11,
    }

    /// <summary>The name under which pages are kept and found; the template's copy has it too.</summary>
    public string PageName { get; private set; } = "";

    public string PagePath { get; private set; } = "";

    public UIPageStateEnum mUIPageState { get; private set; } = UIPageStateEnum.Initialed;

    /// <summary>The template's copy; none before there is one and once it is gone.</summary>
    public SceneObject? ConnectGameObjectInstance { get; private set; }

    /// <summary>Its widgets, in the order they came.</summary>
    public List<UIBaseWidget> mAllContainWidgets { get; } = [];

    /// <summary>Seconds that it is kept while it is hidden; below 0 for ever.</summary>
    public float MaxAliveAfterInActivte { get; protected set; }

    /// <summary>When it was last hidden, in seconds since the start.</summary>
    public float RecordInvisibleRealTime { get; private set; }

    /// <summary>Plays the page's sounds, which end when it hides.</summary>
    public AudioController mAudioController { get; } = new();

    public UpdateCallbackUsage CurUpdateCallbackUsage { get; private set; }

    public SceneObject? transform => ConnectGameObjectInstance.OrNull();

    public LayoutRect? rectTransform => transform?.Rect;

    /// <summary>Whether its copy of the template is switched on.</summary>
    public bool mIsActivite => transform is { Active: true };

    public bool IsPrefabInstanceEnable => ConnectGameObjectInstance.Alive();

    /// <summary>Whether no hook has failed, neither when it was made nor when it was last shown.</summary>
    public bool IsWhole => mIsMadeWhole && mIsShownWhole;

    /// <summary>Runs the hooks of a page that has just got its copy of the template; the page manager does this once.</summary>
    public void InstantiatePage()
    {
        mIsMadeWhole = false;
        RunHook(OnInitialed);
        RunHook(OnTranslationLocalizationComponent);
        mIsMadeWhole = true;
    }

    /// <summary>Shows it. The first action runs before it becomes visible, the second instead when it is visible already.</summary>
    public void ShowPage(Action<UIBasePage>? beforeVisibleAct = null, Action<UIBasePage>? beforeRereflushAct = null)
    {
        if (transform is not { } instance)
        {
            Debug.LogError("ShowPage Page " + PageName + " 关联的预制体为null");
            return;
        }
        mIsShownWhole = false;
        switch (mUIPageState)
        {
            case UIPageStateEnum.Initialed or UIPageStateEnum.Hide:
                beforeVisibleAct?.Invoke(this);
                RunUnlessReplaced(OnBeforeVisible);
                instance.Active = true;
                mUIPageState = UIPageStateEnum.Showing;
                UIPageManagerUtility.S_Instance.UnRegisterUIBasePageInvisible(this);
                RunUnlessReplaced(OnAfterVisible);
                break;
            case UIPageStateEnum.Showing:
                beforeRereflushAct?.Invoke(this);
                RunUnlessReplaced(OnReShowPage);
                break;
            case UIPageStateEnum.Destroyed:
                Debug.LogError("ShowPage Fail,已经被销毁了 {0}", PageName);
                break;
            case UIPageStateEnum.None:
                Debug.LogError("ShowPage Fail,没有初始化 {0}", PageName);
                break;
        }
        mIsShownWhole = true;
    }

    /// <summary>Hides it, and with the flag destroys it. Otherwise it is kept for a while.</summary>
    public void HidePage(bool isForceDestroyed = false)
    {
        if (transform is not { } instance)
        {
            Debug.LogError("HidePage Page " + PageName + " 关联的预制体为null");
            return;
        }
        switch (mUIPageState)
        {
            case UIPageStateEnum.Showing:
                RunUnlessReplaced(OnBeforeInVisible);
                instance.Active = false;
                mUIPageState = UIPageStateEnum.Hide;
                RunHook(() => OnAfterInVisible(isForceDestroyed), isForceDestroyed, nameof(OnAfterInVisible));
                break;
            case UIPageStateEnum.Initialed:
                Debug.LogError("HidePage Fail,没有显示过 {0}", PageName);
                break;
            case UIPageStateEnum.None:
                Debug.LogError("HidePage Fail,没有初始化 {0}", PageName);
                break;
        }
    }

    /// <summary>Shows its widget of this class, which is made at this place of the scene when there is none yet.</summary>
    public T ShowWidget<T>(SceneObject? place) where T : UIBaseWidget, new()
    {
        var widget = UIPageManager.GetOrCreateWidgetInstance<T>(this, place)!;
        widget.ShowPage();
        return widget;
    }

    /// <summary>Ends the page and its copy of the template.</summary>
    public void DestroyAndRelease()
    {
        RunHook(OnBeforeDestroyed);
        ResourcesManagerUtility.Destroy(ConnectGameObjectInstance);
        mUIPageState = UIPageStateEnum.Destroyed;
        RunHook(OnAfterDestroyed);
    }

    /// <summary>Makes a page whose copy of the template is gone ready for another one.</summary>
    public void ResetPageForReConnectInstance()
    {
        if (IsPrefabInstanceEnable)
        {
            Debug.LogError("ResetPage 只能在关联的预制体对象不存在时候调用");
            return;
        }
        RunHook(OnBeforeDestroyed);
        RunHook(OnAfterDestroyed);
        mUIPageState = UIPageStateEnum.None;
    }

    /// <summary>Gives the page its copy of the template.</summary>
    protected virtual void BaseUIPageInitialed(string pageName, string pagePath, SceneObject instance)
    {
        PageName = pageName;
        PagePath = pagePath;
        ConnectGameObjectInstance = instance;
        mUIPageState = UIPageStateEnum.Initialed;
        mUGUIComponent.InitailedComponentReference(pageName, instance, instance.Get<UGUIComponentReference>());
    }

    /// <summary>Has UpdateCall and the like called from now on until the page hides. With isAppend earlier ones stay on record.</summary>
    public void RegisterUpdateCallback(UpdateCallbackUsage usage, bool isAppend)
    {
        if ((CurUpdateCallbackUsage & usage) == usage)
            return;
        CurUpdateCallbackUsage = isAppend ? CurUpdateCallbackUsage | usage : usage;
        if (usage.HasFlag(UpdateCallbackUsage.Update))
            AppModuleTickManager.AddUpdateCallback(RunUpdate);
        if (usage.HasFlag(UpdateCallbackUsage.LateUpdate))
            AppModuleTickManager.AddLateUpdateCallback(RunLateUpdate);
        if (usage.HasFlag(UpdateCallbackUsage.FixedUpdate))
            AppModuleTickManager.AddFixedUpdateCallback(RunFixedUpdate);
    }

    public void UnRegisterUpdateCallback(UpdateCallbackUsage usage)
    {
        CurUpdateCallbackUsage &= ~usage;
        if (usage.HasFlag(UpdateCallbackUsage.Update))
            AppModuleTickManager.RemoveUpdateCallback(RunUpdate);
        if (usage.HasFlag(UpdateCallbackUsage.LateUpdate))
            AppModuleTickManager.RemoveLateUpdateCallback(RunLateUpdate);
        if (usage.HasFlag(UpdateCallbackUsage.FixedUpdate))
            AppModuleTickManager.RemoveFixedUpdateCallback(RunFixedUpdate);
    }

    public void UnRegisterAllUpdateCallback() =>
        UnRegisterUpdateCallback(UpdateCallbackUsage.Update | UpdateCallbackUsage.LateUpdate | UpdateCallbackUsage.FixedUpdate);

    /// <summary>
    /// The element of the template with this name, as T. Every name asked for stands in the template; one that does not is logged.
    /// </summary>
    public T GetComponentByName<T>(string objectName) where T : Component => mUGUIComponent.GetComponentByName<T>(objectName)!;

    public T GetComponentByPath<T>(string objectName, string path) where T : Component =>
        mUGUIComponent.GetComponentByPath<T>(objectName, path)!;

    /// <summary>The element of this name in exactly this class.</summary>
    public Component? GetComponentByNameType(string objectName, Type type)
    {
        if (type != typeof(SceneObject))
            return mUGUIComponent.GetComponentByNameType(objectName, type);
        Debug.LogError("类型不匹配");
        return null;
    }

    public SceneObject GetGameObjectByName(string objectName)
    {
        if (GetComponentByName<Component>(objectName) is { } element)
            return element.Object;
        Debug.LogError("没有正确的初始化UGUI 组件索引系统");
        return null!;
    }

    public void SetUIAnchorPosition(Vector2 position)
    {
        if (rectTransform is { } rect)
            rect.Position = position;
    }
}
