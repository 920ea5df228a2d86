namespace Qel.Brenlo;

/// <summary>
/// A step of the tutorial of sic bo: one or two frames, and a tip on that side of them which has more room. Its template says the rest.
/// </summary>
public class UISicboGuideBaseStep : UIRoomGuideStep
{
    private const float S_TipDistance = 100;

    [Element] private LayoutRect m_SelectMatchItem2 = null!;

    protected override LayoutRect? FrameOf(int focusIndex) => focusIndex == 1 ? m_SelectMatchItem2 : base.FrameOf(focusIndex);

    protected override void Arrange(int focusIndex, float y, float height)
    {
        var side = y > 0 ? -1 : 1;
        Put(Tips.Rect, y + side * height / 2, side * S_TipDistance);
    }
}
