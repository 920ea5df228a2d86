namespace Qel.Brenlo;

/// <summary>The rules of the dividends.</summary>
public class UIMyDividendsHelpPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_Content = null!;
    [Element] private Text m_titleText = null!;
    [Element] private Button m_CheckNumberBtn = null!;
    [Element] private Button m_onClose = null!;

    public UIMyDividendsHelpPopWindow() => mIsOpenBackCloseBit = true;

    public void ShowView(string content, string title) => (m_Content.Value, m_titleText.Value) = (content, title);

    protected override void RegisterButtonEvent()
    {
        m_CheckNumberBtn.Clicked += OnBackMenuClickClosePopWindow;
        m_onClose.Clicked += OnBackMenuClickClosePopWindow;
    }

    protected override void OnBackMenuClickClosePopWindow() => HidePopWindow();
}
