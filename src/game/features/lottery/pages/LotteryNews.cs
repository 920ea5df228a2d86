namespace Qel.Brenlo;

/// <summary>
/// What a lottery's page tells: a win, or else that the next draw is on sale. Who looks on for hours without an answer finds the latest
/// news alone, not a heap of windows.
/// </summary>
internal sealed class LotteryNews
{
    private UIGeneratePopupPage? notice;
    private UIBasePopWindow? win;
    private string told = "";

    public void TellNextDraw(string text, string button)
    {
        HideNotice();
        if (win is { mIsActivite: true })
            return;
        told = text;
        notice = UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", text, button, "@cancel", null, null, isShowClose: true);
    }

    /// <summary>Tells what a lottery has brought, if the player doesn't know. The page shows this draw.</summary>
    public void TellWins(MatchAwards? wins, NewsKind lottery, long? draw, HttpErrorResponse? error)
    {
        if (LotteryWins.ShowOnPage(wins, lottery, draw, error) is not { } window)
            return;
        win = window;
        HideNotice();
    }

    private void HideNotice()
    {
        // The window may long since ask something else.
        if (notice?.IsSaying(told) == true)
            UIPageManager.HidePopwindow(notice);
    }
}
