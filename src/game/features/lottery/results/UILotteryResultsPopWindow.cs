namespace Qel.Brenlo;

/// <summary>The past draws of a lottery. While the window is open each new one comes to the top.</summary>
public abstract class UILotteryResultsPopWindow(AdvertHomeLocation closePlace) : UILotteryListPopWindow<LotySimpleIssueModel>(closePlace)
{
    /// <summary>The page behind the window has heard of this issue, and of the draw before it.</summary>
    protected void Follow(LotyIssueResponse? issue)
    {
        if (!string.IsNullOrEmpty(issue?.prevOpenCode) && mPager.Items is [var newest, ..] && newest.issue < issue.prevIssue)
            mPager.Refresh();
    }
}
