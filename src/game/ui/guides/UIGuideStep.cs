using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A step of a tutorial: a mask over the screen, with frames, texts and fingers laid on what it points at.</summary>
public abstract class UIGuideStep : UIBaseWidget
{
    private readonly Dictionary<int, Focus> mFocuses = [];

    /// <summary>The only mask of its template.</summary>
    public SuperHighLightMask mSuperHighLightMask { get; private set; } = null!;

    /// <summary>The step that it shows; the smallest number until one begins.</summary>
    public int mCurStep { get; private set; } = int.MinValue;

    protected Canvas? mCanvas => transform?.Above<Canvas>();

    /// <summary>Begins without holes and deaf to clicks, also when it was shown before.</summary>
    public virtual void BegingStepGuide(int steep, LayoutRect? focusTarget)
    {
        mCurStep = steep;
        mSuperHighLightMask.OnItemClickEvent = null;
        mSuperHighLightMask.mAllHightLightRects.Clear();
        mSuperHighLightMask.UpdateHighLightArea();
        SetFocusTarget(focusTarget, 0);
    }

    /// <summary>The tutorial has gone on to the next step.</summary>
    public virtual void CompleteCurStep() => HidePage();

    /// <summary>
    /// Lays the frame of this index on a target; without one the frame hides. It runs again whenever the target moves, so texts and fingers
    /// that an override puts beside the frame go along.
    /// </summary>
    public virtual void SetFocusTarget(LayoutRect? focusTarget, int focusIndex)
    {
        if (FrameOf(focusIndex) is not { } frame)
            return;
        frame.Object.Active = focusTarget.Alive();
        mFocuses.Remove(focusIndex);
        if (!focusTarget.Alive())
            return;
        Place(frame, focusTarget);
        mFocuses[focusIndex] = FocusOn(focusTarget);
    }

    /// <summary>Cuts a hole around the target, larger by the offset.</summary>
    public void AddRectHighLightArea(LayoutRect? target, Vector2 sizeOffset)
    {
        if (target.Alive())
            mSuperHighLightMask.AddRectHighLightArea(target, false, sizeOffset);
    }

    public void AddCircleHighLightArea(LayoutRect? target, Vector2 sizeOffset)
    {
        if (target.Alive())
            mSuperHighLightMask.AddCircleHighLightArea(target, false, sizeOffset);
    }

    /// <summary>What a click anywhere does, from so many seconds on: a tap that was meant for the page does not skip the step.</summary>
    public void SetClickCallbackDelay(float delay, Action callback) =>
        StartCoroutine(AsyncManager.DelayDoAction(delay, () => mSuperHighLightMask.OnItemClickEvent = callback));

    protected override void OnInitialed()
    {
        mSuperHighLightMask = transform!.Below<SuperHighLightMask>().First();
        base.OnInitialed();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        RegisterUpdateCallback(UpdateCallbackUsage.LateUpdate, false);
    }

    /// <summary>A frame goes along when its target moves, as when the window takes another shape.</summary>
    protected override void LateUpdateCall()
    {
        foreach (var (index, focus) in mFocuses.ToArray())
            if (focus.Target.Alive() && focus != FocusOn(focus.Target))
                SetFocusTarget(focus.Target, index);
    }

    /// <summary>The frame that points at the target of this index, if there is one.</summary>
    protected abstract LayoutRect? FrameOf(int focusIndex);

    /// <summary>The frame becomes as large as the target is seen: pages and windows are drawn smaller on low screens.</summary>
    private void Place(LayoutRect frame, LayoutRect target)
    {
        frame.SetToTargetRectTransPos(frame.Object.Parent!.Rect, target, mCanvas, isRectAlign: false);
        frame.SizeDelta += target.GetCanvasRect(mCanvas).Size - frame.Size;
    }

    private Focus FocusOn(LayoutRect target) => new(target, target.GetCanvasRect(mCanvas), rectTransform!.GetCanvasRect(mCanvas));

    /// <summary>Where a target and the step itself stood when the frame was laid.</summary>
    private readonly record struct Focus(LayoutRect Target, Area Place, Area Step);
}
