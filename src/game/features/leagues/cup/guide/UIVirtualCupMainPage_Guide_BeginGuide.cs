namespace Qel.Brenlo;

/// <summary>Asks a newcomer to the cup for his first bet.</summary>
public class UIVirtualCupMainPage_Guide_BeginGuide : UIVirtualCupGuideBaseStep
{
    protected override void Arrange(int focusIndex, float y, float height) => Put(Tips.Rect, y, -300);
}
