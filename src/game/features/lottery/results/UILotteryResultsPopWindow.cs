namespace Qel.Brenlo;

/// <summary>The past draws of a lottery. While the window is open each new one comes to the top.</summary>
public abstract class UILotteryResultsPopWindow(AdvertHomeLocation closePlace) : UILotteryListPopWindow<LotySimpleIssueModel>(closePlace)
{
    /// <summary>The page behind the window has heard of this issue, and of the draw before it.</summary>
    protected void Follow(LotyIssueResponse? issue)
    {
        if (LotteryTimes.IsAfter(issue, mPager.Items))
            mPager.Refresh();
    }
}
