namespace Qel.Brenlo;

/// <summary>
/// A window that opens and closes with the short animation that its template describes. It is closed by <see cref="HidePopWindow"/>;
/// while it still opens or closes already, that does nothing.
/// </summary>
public abstract class UIBasePopWindowTweenEffect : UIBasePopWindow
{
    /// <summary>Where a window stands between opening and closing.</summary>
    public enum PopWindowEffectState
    {
        None = 0,
        ShowingEffect = 1,
        Normal = 2,
        HideEffect = 3,
    }

    /// <summary>The animations of the template, if it has any.</summary>
    public UIPopWindowTweenEffect? mTweenEffect { get; set; }

    /// <summary>Whether it opens with its animation.</summary>
    public bool mIsShowTweenEffect { get; set; } = true;

    public PopWindowEffectState mEffectState { get; set; }

    /// <summary>
    /// Whether it neither unfolds nor folds away. What closes it and acts counts only then, or a second tap would act again.
    /// </summary>
    public bool IsOpen => mEffectState == PopWindowEffectState.Normal;

    /// <summary>From now on it opens without its animation.</summary>
    public virtual void ShowPopWindowDirect() => mIsShowTweenEffect = false;

    /// <summary>Closes it. The callback runs once it is hidden.</summary>
    public virtual void HidePopWindow(Action? callback = null)
    {
        void Hide()
        {
            OnHideViewTweenComplete();
            UIPageManager.HidePopwindow(this);
            callback?.Invoke();
        }

        if (mTweenEffect is null)
        {
            ApplicationManager.LogDebug("弹窗没有组件 UIPopWindowTweenEffect  不能播放关闭效果 ");
            OnHideViewTweenBegin();
            Hide();
        }
        else if (IsOpen)
        {
            CountAsRead();
            OnHideViewTweenBegin();
            mTweenEffect.HideTweenEffect(Hide);
        }
        else
            ApplicationManager.LogDebug("弹窗组件 状态异常{0}  不能播放关闭效果 ", mEffectState);
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mTweenEffect = transform?.Get<UIPopWindowTweenEffect>();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (mTweenEffect is null)
        {
            ApplicationManager.LogDebugError("弹窗没有组件 UIPopWindowTweenEffect  不能播放打开效果 " + PageName);
            OnShowViewTweenBegin();
            OnShowViewTweenComplete();
        }
        else if (mEffectState != PopWindowEffectState.None)
            ApplicationManager.LogDebugError("弹窗组件 状态异常{0}  不能播放打开效果 ", mEffectState);
        else if (mIsShowTweenEffect)
            mTweenEffect.ShowTweenEffect(OnShowViewTweenComplete, OnShowViewTweenBegin);
        else
            mTweenEffect.ShowNoTweenEffect(OnShowViewTweenComplete);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mEffectState = PopWindowEffectState.None;
    }

    /// <summary>The window stands open. The four hooks keep the state, so each override calls its base.</summary>
    protected virtual void OnShowViewTweenComplete() => mEffectState = PopWindowEffectState.Normal;

    protected virtual void OnShowViewTweenBegin() => mEffectState = PopWindowEffectState.ShowingEffect;

    protected virtual void OnHideViewTweenComplete() => mEffectState = PopWindowEffectState.None;

    protected virtual void OnHideViewTweenBegin() => mEffectState = PopWindowEffectState.HideEffect;
}
