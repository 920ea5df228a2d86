using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A tutorial: counts its steps and tells who listens. One that was left begins again at the step at which it was.</summary>
public class UIGuideBase : Component
{
    public bool mIsShowGuide { get; set; }

    /// <summary>The mask of the current step.</summary>
    public SuperHighLightMask? mSuperHighLightMask { get; set; }

    public int GuideStep { get; set; }
    public Action? OnBeginGuideAct { get; set; }
    public Action? OnEndGuideAct { get; set; }

    /// <summary>Called with the new step.</summary>
    public Action<int>? OnMoveNextAct { get; set; }

    public Canvas? mCanvas => Object.Above<Canvas>();
    public LayoutRect rectTransform => Rect;

    /// <summary>Whether a picture taken of the screen while it runs is no wish to share.</summary>
    public virtual bool IgnoresScreenshots => true;

    /// <summary>Whether a step shows now.</summary>
    public virtual bool IsRunningGuide() => false;

    /// <summary>The last step is done.</summary>
    public virtual void CompleteShowAllGuide() { }

    /// <summary>A step is done.</summary>
    public virtual void CompleteShowCurGuide(int step) { }

    /// <summary>Begins below the parent, pointing at the target.</summary>
    public virtual void BegingGuide(LayoutRect parent, LayoutRect? focusTarget, Corvane.UI.UIBasePage rootUIpage)
    {
        if (!mIsShowGuide)
        {
            GuideStep = 0;
            mIsShowGuide = true;
        }
        OnBeginGuideAct?.Invoke();
    }

    public virtual void EndGuide()
    {
        mIsShowGuide = false;
        OnEndGuideAct?.Invoke();
    }

    /// <summary>Counts on; the page of the next step begins it.</summary>
    public virtual void MoveNext()
    {
        GuideStep++;
        OnMoveNextAct?.Invoke(GuideStep);
    }

    /// <summary>Points at a further target of the current step.</summary>
    public virtual void SetFocusTarget(LayoutRect? focusTarget, Vector2 sizeOffset, int focusIndex, string tips) { }

    public virtual void DoTargetStepGuide(int step, LayoutRect? focusTarget, Corvane.UI.UIBasePage rootUIpage) { }
}
