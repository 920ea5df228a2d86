using System.Collections;
using System.Runtime.CompilerServices;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>What pages override. Each override calls its base, first unless it says why not.</summary>
public abstract partial class UIBasePage
{
    private Action? mStopListening;

    /// <summary>Once, when the page is made.</summary>
    protected virtual void OnInitialed()
    {
        ElementAttribute.Bind(this, mUGUIComponent);
        RunUnlessReplaced(GetUIComponentReference);
        RunUnlessReplaced(RegisterButtonEvent);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifySwitchLanguage, OnNotifySwitchLanguage);
    }

    /// <summary>The place to look up elements that have no <see cref="ElementAttribute"/>.</summary>
    [Replaceable]
    protected virtual void GetUIComponentReference() { }

    /// <summary>The place to say what the buttons do.</summary>
    [Replaceable]
    protected virtual void RegisterButtonEvent() { }

    /// <summary>Shows all texts in the current language: once made, and at every change of the language, visible or not.</summary>
    protected virtual void OnTranslationLocalizationComponent() => mUGUIComponent.TranslateLocalizationComponent();

    [Replaceable]
    protected virtual void OnBeforeVisible() => RunHook(RegistEventMessage);

    /// <summary>The place to listen to messages, until the page hides. <see cref="Listen"/> takes itself back.</summary>
    protected virtual void RegistEventMessage() { }

    /// <summary>Listens to a message until the page hides.</summary>
    protected void Listen(UIEventUsage message, MessageHandler handler)
    {
        EventTrigger.RegisterMessageHandler((int)message, handler);
        mStopListening += () => EventTrigger.UnRegisterMessageHandler((int)message, handler);
    }

    protected void Listen<T>(UIEventUsage message, MessageHandler<T> handler)
    {
        EventTrigger.RegisterMessageHandler((int)message, handler);
        mStopListening += () => EventTrigger.UnRegisterMessageHandler((int)message, handler);
    }

    protected void Listen<T, V>(UIEventUsage message, MessageHandler<T, V> handler)
    {
        EventTrigger.RegisterMessageHandler((int)message, handler);
        mStopListening += () => EventTrigger.UnRegisterMessageHandler((int)message, handler);
    }

    protected void Listen<T, V, W>(UIEventUsage message, MessageHandler<T, V, W> handler)
    {
        EventTrigger.RegisterMessageHandler((int)message, handler);
        mStopListening += () => EventTrigger.UnRegisterMessageHandler((int)message, handler);
    }

    protected void Listen<T, V, W, U>(UIEventUsage message, MessageHandler<T, V, W, U> handler)
    {
        EventTrigger.RegisterMessageHandler((int)message, handler);
        mStopListening += () => EventTrigger.UnRegisterMessageHandler((int)message, handler);
    }

    /// <summary>
    /// Does something when an order to one of these paths is known late to be done, and its offer is used up. Orders from before the page
    /// opened don't count: they took other offers.
    /// </summary>
    protected void ListenToLateOrders(Action action, params RequestPath[] paths) =>
        ListenToLateOrders(DateTime_Ex.UtcNowToTimestamp_Second(), action, paths);

    /// <summary>The same for a page whose offer is there only once, so that an order from before has taken it too.</summary>
    protected void ListenToAllLateOrders(Action action, params RequestPath[] paths) => ListenToLateOrders(0, action, paths);

    [Replaceable]
    protected virtual void OnAfterVisible() { }

    /// <summary>
    /// Ends everything that goes on only while the page is visible. Its widgets hide with it, and are not shown again with it.
    /// </summary>
    [Replaceable]
    protected virtual void OnBeforeInVisible()
    {
        UnRegisterAllUpdateCallback();
        RunHook(UnRegistEventMessage);
        mStopListening?.Invoke();
        mStopListening = null;
        StopAllCoroutine();
        mAudioController.StopAllAudios(false);
        HideWidgets();
    }

    /// <summary>Instead of becoming visible, when it is visible already.</summary>
    [Replaceable]
    protected virtual void OnReShowPage() { }

    /// <summary>Takes back what <see cref="RegistEventMessage"/> did.</summary>
    protected virtual void UnRegistEventMessage() { }

    protected virtual void OnAfterInVisible(bool isForceDestroyed)
    {
        if (isForceDestroyed)
        {
            DestroyAndRelease();
            return;
        }
        RecordInvisibleRealTime = Engine.Clock.RealTime;
        UIPageManagerUtility.S_Instance.RegisterUIBasePageInvisible(this);
    }

    protected virtual void OnBeforeDestroyed()
    {
        mUGUIComponent.ReleaseReference(true);
        // A late answer may have shown one on the hidden page, and it would listen for ever.
        HideWidgets();
        foreach (var widget in mAllContainWidgets.ToArray())
            widget.DestroyAndRelease();
        mAllContainWidgets.Clear();
    }

    protected virtual void OnAfterDestroyed() =>
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.NotifySwitchLanguage, OnNotifySwitchLanguage);

    /// <summary>Every frame, after <see cref="RegisterUpdateCallback"/>.</summary>
    protected virtual void UpdateCall() { }

    protected virtual void LateUpdateCall() { }

    protected virtual void FixedUpdateCall() { }

    /// <summary>A widget joins the page; widgets call this themselves.</summary>
    public virtual void AddWidget(string widgetName, UIBaseWidget widget) => mAllContainWidgets.Add(widget);

    public virtual void RemoveWidget(UIBaseWidget widget) => mAllContainWidgets.Remove(widget);

    /// <summary>The newest widget of this name.</summary>
    public virtual UIBaseWidget? FindWidget(string widgetName) => mAllContainWidgets.FindLast(widget => widget.PageName == widgetName);

    /// <summary>The newest widget of this name and exactly this class.</summary>
    public virtual UIBaseWidget? FindSpecialWidget(Type type, string widgetName) =>
        mAllContainWidgets.FindLast(widget => widget.PageName == widgetName && widget.GetType() == type);

    /// <summary>Starts a routine that ends when the page hides.</summary>
    public virtual SuperCoroutine? StartCoroutine(IEnumerator routine)
    {
        mAllRuningCoroutine.RemoveAll(static earlier => earlier.CoroutineState > CoroutineStateUsage.Running);
        var handle = AsyncManager.StartCoroutineEx(routine);
        if (handle is not null)
            mAllRuningCoroutine.Add(handle);
        return handle;
    }

    public virtual void StopCoroutine(SuperCoroutine? handle)
    {
        if (handle is null)
            return;
        mAllRuningCoroutine.Remove(handle);
        AsyncManager.StopCoroutineEx(handle);
    }

    public virtual void StopAllCoroutine()
    {
        foreach (var handle in mAllRuningCoroutine.ToArray())
            if (handle.CoroutineState == CoroutineStateUsage.Running)
                AsyncManager.StopCoroutineEx(handle);
        mAllRuningCoroutine.Clear();
    }

    protected virtual void OnNotifySwitchLanguage(int messageId) => RunHook(OnTranslationLocalizationComponent);

    /// <summary>Every hook is run through here, so that a page can follow all of them without overriding each.</summary>
    internal virtual void RunHook(Action hook, object? argument = null, [CallerArgumentExpression(nameof(hook))] string name = "") =>
        hook();

    private void ListenToLateOrders(long since, Action action, RequestPath[] paths) =>
        Listen<OrderWay, long>(UIEventUsage.NotifyLateOrder, (_, way, sentAt) =>
        {
            if (sentAt >= since && Array.Exists(paths, path => way.LeadsTo(path.Path)))
                action();
        });

    private void RunUnlessReplaced(Action hook, [CallerArgumentExpression(nameof(hook))] string name = "")
    {
        if (!LuaPatch.Try(this, name))
            RunHook(hook, null, name);
    }

    private void RunUpdate() => RunHook(UpdateCall);

    private void RunLateUpdate() => RunHook(LateUpdateCall);

    private void RunFixedUpdate() => RunHook(FixedUpdateCall);

    private void HideWidgets()
    {
        foreach (var widget in mAllContainWidgets.ToArray())
            if (widget.mIsActivite && widget.mParentUIPage == this)
                widget.HidePage();
    }
}
