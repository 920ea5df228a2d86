namespace Qel.Brenlo;

/// <summary>The second step of a league's tutorial: a finger points at the match.</summary>
public abstract class UIPlayoffWatchStep : UIRoomGuideStep
{
    [Element] private LayoutRect m_Finger = null!;

    protected override void Arrange(int focusIndex, float y, float height) => Put(m_Finger, y - height, -20);
}
