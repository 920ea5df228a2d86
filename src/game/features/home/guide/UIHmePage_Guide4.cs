namespace Qel.Brenlo;

/// <summary>Points at the reward, and with a finger at the button that takes it.</summary>
public class UIHmePage_Guide4 : UIHomeGuideBaseStep
{
    [Element] private LayoutRect m_TaskEntry = null!;
    [Element] private LayoutRect m_Finger = null!;

    protected override LayoutRect? FrameOf(int focusIndex) => focusIndex switch { 0 => m_TaskEntry, 1 => m_Finger, _ => null };
}
