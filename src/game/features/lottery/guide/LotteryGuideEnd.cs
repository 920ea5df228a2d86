namespace Qel.Brenlo;

/// <summary>The last step of a lottery's tutorial, which runs on the window that tells of the sample order.</summary>
public static class LotteryGuideEnd
{
    /// <summary>
    /// Begins the step on a window, if a tutorial waits for it. The player's touch then ends the tutorial and closes the window.
    /// </summary>
    public static void TryShow(LayoutRect focusTarget, Image mask, Action close) =>
        (UIPageManager.CurUIBaseChangePage as UILotteryPage)?.TryEndGuide(focusTarget, mask, close);
}
