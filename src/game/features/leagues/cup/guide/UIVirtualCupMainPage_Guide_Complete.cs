namespace Qel.Brenlo;

/// <summary>Tells what the final has won, and leads on to the real cup.</summary>
public class UIVirtualCupMainPage_Guide_Complete : UIVirtualCupGuideBaseStep
{
    [Element] private LayoutRect m_Finger = null!;
    [Element] private LayoutRect m_EnterButton = null!;

    protected override void Arrange(int focusIndex, float y, float height)
    {
        TellWin("@Guide_VirtualCupFinalWin", VirtualCupGuideScript.GuideHeLanOdds, VirtualCupGuideScript.FinalBetAmount);
        Put(m_Finger, y - height / 2, -50);
        Put(Tips.Rect, y - height / 2, -250);
        Put(m_EnterButton, y - height / 2, -300);
    }
}
