/*
 * Hides the top bar and starts a fill whose end opens the cup's main page, keeping the tween so
 * that leaving can stop it.
 */
namespace Qel.Brenlo;

/// <summary>Fills a bar for two seconds, and opens the cup.</summary>
public class UIVirtualCupLoadingPage : UIBaseChangePage
{
    [Element] private Image m_loadingImage = null!;

    private Tween? mFilling;

    public UIVirtualCupLoadingPage() => mIsPageBlockAnyWherePopWindow = true;

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
        m_loadingImage.FillAmount = 0;
        mFilling = m_loadingImage.FillTo(1, 2)
            .OnDone(static () => UIPageManager.OpenChangePage<UIVirtualCupMainPage>());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Otherwise a page left early would still open the cup when the fill ends.
        mFilling?.Kill();
    }
}
