namespace Qel.Brenlo;

/// <summary>A tip that fades in and out by itself.</summary>
public class UIGeneralTipPopWindow : UIBasePopWindow
{
    private const float FadeTime = 0.5f;

    [Element] private Text m_TipText = null!;
    [Element] private CanvasGroup m_Content = null!;

    /// <summary>Sets the text; one that begins with "@" is a key.</summary>
    public void ShowTipMessage(string message) => ShowTipView(UIPageHelpUtility.TextOf(message));

    public void ShowTipView(string message) => m_TipText.Value = message;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_TipText.Value = "";
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        Tween.KillAll(m_Content.Object);
        m_Content.Alpha = 0;
        m_Content.FadeTo(1, FadeTime);
        m_Content.FadeTo(0, FadeTime).After(1).OnDone(() => HidePage());
    }
}
