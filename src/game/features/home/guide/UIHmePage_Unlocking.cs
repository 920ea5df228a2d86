namespace Qel.Brenlo;

/// <summary>Points at the card of a game that has just opened, and names its prize.</summary>
public class UIHmePage_Unlocking : UIHomeGuideBaseStep
{
    [Element] private LayoutRect m_TaskEntry = null!;
    [Element] private Text m_GuideText1 = null!;

    public void ShowPrize(string tip) => m_GuideText1.Value = Say("@UnlockGameEntryTip", tip);

    protected override LayoutRect FrameOf(int focusIndex) => m_TaskEntry;
}
