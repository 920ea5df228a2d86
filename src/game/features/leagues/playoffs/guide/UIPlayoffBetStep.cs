namespace Qel.Brenlo;

/// <summary>The first step of a league's tutorial: it frames a team and a stake, each with a tip.</summary>
/// <param name="tipsBelow">How far below the team its tip stands.</param>
public abstract class UIPlayoffBetStep(float tipsBelow) : UIRoomGuideStep
{
    [Element] private LayoutRect m_SelectMatchItem1 = null!;
    [Element] private LayoutRect m_Tips1 = null!;

    protected override LayoutRect? FrameOf(int focusIndex) => focusIndex == 1 ? m_SelectMatchItem1 : base.FrameOf(focusIndex);

    protected override void Arrange(int focusIndex, float y, float height)
    {
        if (focusIndex == 0)
            Put(Tips.Rect, y, -tipsBelow);
        else
            Put(m_Tips1, y, 100);
    }
}
