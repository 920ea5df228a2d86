namespace Qel.Brenlo;

/// <summary>
/// Tells of a lottery's next draw. Who looks on for hours without an answer finds the latest news alone, not a heap of windows.
/// </summary>
internal sealed class LotteryNews
{
    private UIGeneratePopupPage? window;
    private string told = "";

    public void Tell(string text, string button)
    {
        // The window may long since ask something else.
        if (window?.IsSaying(told) == true)
            UIPageManager.HidePopwindow(window);
        told = text;
        window = UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", text, button, "@cancel", null, null, isShowClose: true);
    }
}
