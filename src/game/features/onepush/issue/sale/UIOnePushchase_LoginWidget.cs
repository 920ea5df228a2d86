/*
 * Invites a guest to sign up, with a button that runs the same handler as logging out in the
 * settings window.
 */
namespace Qel.Brenlo;

/// <summary>Guests can watch, but must log in to buy.</summary>
public class UIOnePushchase_LoginWidget : UIOnePushchasePart
{
    [Element] private Text m_LoginTipText = null!;
    [Element] private Button m_LoginButton = null!;

    public static UIOnePushchase_LoginWidget? GetLoginView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchase_LoginWidget>(page, parent);

    protected override void RegisterButtonEvent() => m_LoginButton.Clicked += UISettingPopWindow.OnLogOutClick;

    /// <summary>
    /// The offer is fetched each time before the widget appears, not once at creation.
    /// </summary>
    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_LoginTipText.Value = AccountViews.SignUpOffer;
    }
}
