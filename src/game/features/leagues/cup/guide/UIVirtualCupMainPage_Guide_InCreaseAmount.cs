/*
 * Places the button and the tip from the same point, y + height, with offsets of 100 and 180, so
 * both follow the focus together.
 */
namespace Qel.Brenlo;

/// <summary>Points at a higher stake.</summary>
public class UIVirtualCupMainPage_Guide_InCreaseAmount : UIVirtualCupGuideBaseStep
{
    [Element] private LayoutRect m_Finger = null!;
    [Element] private LayoutRect m_EnterButton = null!;

    protected override void Arrange(int focusIndex, float y, float height)
    {
        Put(m_Finger, height / 2, 20);
        Put(m_EnterButton, y + height, 100);
        Put(Tips.Rect, y + height, 180);
    }
}
