namespace Corvane.UI;

/// <summary>A reel that lies on its side.</summary>
public class HorizontialLoopCircleTween : BaseHorizontialLoopCircle
{
    private readonly LoopCircleRoll mRoll;

    public HorizontialLoopCircleTween() => mRoll = new LoopCircleRoll(this);

    /// <summary>The course of every roll.</summary>
    [Stored] public Curve mTweenAnimationCurve = new(new(0, 0), new(1, 1));

    /// <summary>Rolls by a number of objects, and calls the action at the end.</summary>
    public void RollViewEx(LoopViewShowDirection direction, int offsetItem, float tweenTime, bool isAbsDistance = false,
        Action? completeRoll = null) =>
        mRoll.RollBy(direction, offsetItem, mTweenAnimationCurve, tweenTime, isAbsDistance, completeRoll);

    /// <summary>Rolls to a place of the content, or by a distance.</summary>
    public virtual void RollView(LoopViewShowDirection direction, float endPosX, float tweenTime, bool isAbsDistance = false,
        Action? completeRoll = null) =>
        mRoll.RollTo(direction, endPosX, mTweenAnimationCurve, tweenTime, isAbsDistance, completeRoll);

    /// <summary>Stops a roll where it is; its action does not run.</summary>
    public override void ResetView() => mRoll.Stop();
}
