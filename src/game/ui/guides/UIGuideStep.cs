using System.Numerics;
using Corvane;
using Corvane.UI;
using Engine;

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

    public virtual void BegingStepGuide(int steep, LayoutRect? focusTarget)
    {
        mCurStep = steep;
        SetFocusTarget(focusTarget, 0);
    }

    /// <summary>Lays the frame of this index on a target. Without one the frame hides.</summary>
    public virtual void SetFocusTarget(LayoutRect? focusTarget, int focusIndex)
    {
        if (FrameOf(focusIndex) is not { } frame)
            return;
        frame.Object.Active = focusTarget.Alive();
        mFocuses.Remove(focusIndex);
        if (focusTarget.Alive())
            mFocuses[focusIndex] = Place(frame, focusTarget);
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
            if (focus.Target.Alive() && focus != Focus.Of(focus.Target) && FrameOf(index) is { } frame)
                mFocuses[index] = Place(frame, focus.Target);
    }

    /// <summary>The frame that points at the target of this index, if there is one.</summary>
    protected abstract LayoutRect? FrameOf(int focusIndex);

    private Focus Place(LayoutRect frame, LayoutRect target)
    {
        frame.SetToTargetRectTransPos(transform!.Rect, target, mCanvas, isRectAlign: false);
        return Focus.Of(target);
    }

    private readonly record struct Focus(LayoutRect Target, Vector2 Place, Vector2 Size)
    {
        public static Focus Of(LayoutRect target) => new(target, target.WorldPosition, target.Size);
    }
}
