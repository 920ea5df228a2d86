namespace Qel.Brenlo;

/// <summary>Points at the coins in the top bar.</summary>
public class UIHmePage_Guide1 : UIHomeGuideBaseStep
{
    [Element] private LayoutRect m_HeadCoinItem = null!;

    protected override LayoutRect FrameOf(int focusIndex) => m_HeadCoinItem;
}
