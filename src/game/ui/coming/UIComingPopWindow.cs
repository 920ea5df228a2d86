/*
 * Fills in a feature's name and drawing before the window is seen; both of its buttons only hide
 * it.
 */
using Engine;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>A window whose feature is being built, as <see cref="UIComingPage"/>.</summary>
public abstract class UIComingPopWindow : UIBasePopWindowTweenEffect
{
    private readonly ComingFeature mFeature;

    [Element] private Button m_CloseButton = null!;
    /// <summary>
    /// Bound to the template's element "onConfirm", the field's name without "m_"; renaming either
    /// one alone breaks the binding.
    /// </summary>
    [Element] private Button m_onConfirm = null!;

    protected UIComingPopWindow(string title = ComingFeature.S_AnyTitle, string icon = ComingFeature.S_AnyIcon) =>
        (mFeature, mIsOpenBackCloseBit) = (new(title, icon), true);

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Needs FeatureName and FeatureIcon in the template; the title's key is translated here,
        // not in the constructor.
        mFeature.ShowOn(this);
    }

    protected override void RegisterButtonEvent()
    {
        m_CloseButton.Clicked += OnBackMenuClickClosePopWindow;
        m_onConfirm.Clicked += OnBackMenuClickClosePopWindow;
    }

    protected override void OnBackMenuClickClosePopWindow() => HidePopWindow();
}
