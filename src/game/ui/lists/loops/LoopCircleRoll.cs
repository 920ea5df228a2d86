namespace Corvane.UI;

/// <summary>Turns a ring by a tween, whichever way it lies.</summary>
internal sealed class LoopCircleRoll(BaseLoopCircle circle)
{
    private Tween? mLoopTweenner;

    /// <summary>Rolls by a number of objects.</summary>
    public void RollBy(LoopViewShowDirection direction, int offsetItem, Curve curve, float tweenTime, bool isAbsDistance,
        Action? completeRoll)
    {
        if (circle.CanTurn(direction))
        {
            var way = circle.ItemDistance * circle.GetContentOffset(direction, offsetItem);
            RollTo(direction, way, curve, tweenTime, isAbsDistance, completeRoll);
        }
    }

    /// <summary>Rolls to a place of the content or by a distance. While a roll goes on, another one is passed over.</summary>
    public void RollTo(LoopViewShowDirection direction, float endPos, Curve curve, float tweenTime, bool isAbsDistance,
        Action? completeRoll)
    {
        if (!circle.CanTurn(direction) || circle.IsScrolling)
            return;
        var target = isAbsDistance ? endPos : circle.ContentPlace + endPos;
        if (circle.IsBounded)
            target = Math.Clamp(target, -CaculateMaxOffsetDistance(), CaculateMaxOffsetDistance());
        if (!circle.CheckContentOffsetAvailable(direction, target))
            return;
        circle.RollView(direction);
        if (target != circle.ContentPlace)
        {
            circle.OnBeginScrollView();
            mLoopTweenner = circle.TurnTo(target, tweenTime).By(curve).InFixedSteps().OnDone(() => End(completeRoll));
        }
        else if (circle.IsBounded)
        {
            completeRoll?.Invoke();
        }
        else
        {
            circle.UpdateItemState();
            End(completeRoll);
        }
    }

    /// <summary>Stops the ring where it is.</summary>
    public void Stop()
    {
        mLoopTweenner?.Kill();
        circle.IsScrolling = false;
    }

    private float CaculateMaxOffsetDistance() => circle.DateCount < 2 ? 0 : circle.ItemDistance * circle.DateCount / 2;

    private void End(Action? completeRoll)
    {
        circle.OnCompleteScrollView();
        completeRoll?.Invoke();
    }
}
