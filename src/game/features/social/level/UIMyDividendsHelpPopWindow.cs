/*
 * Shows a text and a title handed in by the caller; both of its buttons just close it.
 */
namespace Qel.Brenlo;

/// <summary>The rules of the dividends.</summary>
public class UIMyDividendsHelpPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_Content = null!;
    [Element] private Text m_titleText = null!;
    [Element] private Button m_CheckNumberBtn = null!;
    [Element] private Button m_onClose = null!;

    /// <summary>
    /// The content comes before the title; both are strings, so the compiler will not notice a
    /// swap.
    /// </summary>
    public void ShowView(string content, string title)
    {
        m_Content.Value = content;
        m_titleText.Value = title;
    }

    protected override void RegisterButtonEvent()
    {
        m_CheckNumberBtn.Clicked += () => HidePopWindow();
        m_onClose.Clicked += () => HidePopWindow();
    }
}
