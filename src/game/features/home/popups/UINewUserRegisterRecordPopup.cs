/*
 * Shows an advert picture whose sign-up button jumps to where that advert leads. The target is
 * read from the picture at the press, so ShowView decides it, and without an advert it is
 * ClickType.None. Close button and mask both hide the window.
 */
namespace Qel.Brenlo;

/// <summary>Invites a guest to sign up.</summary>
public class UINewUserRegisterRecordPopup : UIBasePopWindowTweenEffect
{
    [Element] private AdvertPicture m_pageContainer = null!;
    [Element] private Button m_SignUpBtn = null!;
    [Element] private Button m_CloseBtn = null!;
    [Element] private Button m_mask = null!;

    public void ShowView(AdvertResponseModel model) => m_pageContainer.Show(model);

    protected override void RegisterButtonEvent()
    {
        m_SignUpBtn.Clicked += OnSignUpClick;
        m_CloseBtn.Clicked += OnCloseClick;
        m_mask.Clicked += OnCloseClick;
    }

    private void OnSignUpClick() =>
        APPFunctionJumpManager.JumpTo(m_pageContainer.Advert?.clickType ?? ClickType.None);

    private void OnCloseClick() => HidePopWindow();
}
