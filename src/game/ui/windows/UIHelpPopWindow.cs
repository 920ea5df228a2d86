/*
 * Opens a window through the page manager, fills in its title and text, and hides it on the
 * button's click.
 */
namespace Qel.Brenlo;

/// <summary>A help text to scroll through.</summary>
public class UIHelpPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private GradientPro m_titleText = null!;
    [Element] private Text m_helpText = null!;
    [Element] private Button m_onClose = null!;
    [Element] private ScrollView m_ContenScrollView = null!;

    /// <summary>
    /// Gives null when the manager has no window to show, and then fills in nothing.
    /// </summary>
    public static UIHelpPopWindow? ShowHelpPopWindow(string? content, string title)
    {
        var window = UIPageManager.ShowPopWindow<UIHelpPopWindow>();
        window?.ShowHelpContent(content, title);
        return window;
    }

    /// <summary>Shows the beginning of the text.</summary>
    public void ShowHelpContent(string? content, string title)
    {
        m_helpText.Value = content.UpdateSpace();
        // The gradient only colours, so the title goes to its text, which must be set by now.
        m_titleText.mTargetText!.Value = title;
        m_ContenScrollView.Position = new(0, 1);
    }

    protected override void RegisterButtonEvent() => m_onClose.Clicked += () => HidePopWindow();
}
