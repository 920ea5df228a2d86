namespace Qel.Brenlo;

/// <summary>Points at the first matches while they are played.</summary>
public class UIVirtualCupMainPage_Guide_WaitForDraw : UIVirtualCupGuideBaseStep
{
    [Element] private LayoutRect m_Finger = null!;

    protected override void Arrange(int focusIndex, float y, float height)
    {
        Put(m_Finger, y - height, -20);
        Put(Tips.Rect, y - height, -100);
    }
}
