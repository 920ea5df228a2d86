using Engine;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>A window whose feature is being built, as <see cref="UIComingPage"/>.</summary>
public abstract class UIComingPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_CloseButton = null!;
    [Element] private Button m_onConfirm = null!;

    protected UIComingPopWindow() => mIsOpenBackCloseBit = true;

    protected override void RegisterButtonEvent()
    {
        m_CloseButton.Clicked += OnBackMenuClickClosePopWindow;
        m_onConfirm.Clicked += OnBackMenuClickClosePopWindow;
    }

    protected override void OnBackMenuClickClosePopWindow() => HidePopWindow();
}
