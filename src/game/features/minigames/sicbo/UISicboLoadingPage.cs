/*
 * Holds the player on a two-second bar before the dice table; the end of the tween started in
 * OnAfterVisible opens UISicboMainPage.
 */
namespace Qel.Brenlo;

/// <summary>Fills a bar for two seconds, and opens the dice table.</summary>
public class UISicboLoadingPage : UIBaseChangePage
{
    [Element] private LayoutRect m_Bar = null!;

    private Tween? mFilling;

    public UISicboLoadingPage() => mIsPageBlockAnyWherePopWindow = true;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_Bar.SizeDelta = new(0, 0);
        mFilling = m_Bar.SizeTo(new(450, 0), 2).OnDone(static () => UIPageManager.OpenChangePage<UISicboMainPage>());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Hiding the page early stops the fill, whose end would otherwise still open the table.
        mFilling?.Kill();
    }
}
