namespace Qel.Brenlo;

/// <summary>Points at the way to the tasks.</summary>
public class UIHmePage_Guide2 : UIHomeGuideBaseStep
{
    [Element] private LayoutRect m_TaskEntry = null!;

    protected override LayoutRect FrameOf(int focusIndex) => m_TaskEntry;
}
