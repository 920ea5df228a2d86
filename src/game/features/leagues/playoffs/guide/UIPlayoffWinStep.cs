namespace Qel.Brenlo;

/// <summary>The last step of a league's tutorial: it frames the mark of the winner.</summary>
public abstract class UIPlayoffWinStep : UIRoomGuideStep
{
    protected override void Arrange(int focusIndex, float y, float height) => Put(Tips.Rect, y, -300);
}
