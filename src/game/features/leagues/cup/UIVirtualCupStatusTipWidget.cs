namespace Qel.Brenlo;

/// <summary>Opens and closes the bets of the cup.</summary>
public class UIVirtualCupStatusTipWidget() : UILeagueBanner(2)
{
    [Element] private Text m_promptText = null!;

    /// <summary>Changes what it says, but not how long it stays.</summary>
    public void ShowTipView(string message) => m_promptText.Value = message;
}
