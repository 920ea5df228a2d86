namespace Qel.Brenlo;

/// <summary>A step of a lottery's tutorial, by the names of its frames in the order of their targets.</summary>
public abstract class UILotteryGuideStep(params string[] frames) : UIGuideStep
{
    protected override LayoutRect? FrameOf(int focusIndex) =>
        focusIndex < frames.Length ? GetGameObjectByName(frames[focusIndex]).Rect : null;
}
