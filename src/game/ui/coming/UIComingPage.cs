using Engine;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>
/// A page whose feature is being built: it says so and leads back. Whoever builds the feature gives the class its own base and puts
/// its template at its path.
/// </summary>
public abstract class UIComingPage : UIBaseChangePage
{
    private readonly ComingFeature mFeature;

    [Element] private Button m_onBack = null!;

    protected UIComingPage(string title = ComingFeature.S_AnyTitle, string icon = ComingFeature.S_AnyIcon) =>
        (mFeature, mIsOpenBackMenuBackPage) = (new(title, icon), true);

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        mFeature.ShowOn(this);
    }

    /// <summary>Pages before the login have no balances to show.</summary>
    protected virtual bool HasTopBar => true;

    protected override void RegisterButtonEvent() => m_onBack.Clicked += OnBackMenuClickBackPage;

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (HasTopBar)
            UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
    }
}
