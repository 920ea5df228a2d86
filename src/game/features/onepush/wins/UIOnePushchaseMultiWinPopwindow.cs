/*
 * Lists the short names of the prizes and offers to share them or to look at the records.
 * ShowMultiWinView opens the window and fills it; the view and share buttons hand their next step
 * to HidePopWindow instead of running it themselves.
 */
namespace Qel.Brenlo;

/// <summary>Tells the player at home that he has won several draws.</summary>
public class UIOnePushchaseMultiWinPopwindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_RewardText = null!;
    [Element] private Button m_onShare = null!;
    [Element] private Button m_onView = null!;
    [Element] private Button m_onClose = null!;

    public static UIOnePushchaseMultiWinPopwindow? ShowMultiWinView(bool isBelong, List<TreasureAwardModel> reward)
    {
        var window = UIPageManager.ShowPopWindow<UIOnePushchaseMultiWinPopwindow>(
            NameDefine.UIOnePushchaseMultiWinPopwindowName, PathDefine.UIOnePushchaseMultiWinPopwindowPath, isBelong);
        var names = string.Join("、", reward.Select(static award => award.shortName));
        // If no window could be opened, neither the cutting nor the assignment runs, and the
        // caller gets null.
        window?.m_RewardText.Value = QelCommon.TruncationText(window.m_RewardText, names);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => HidePopWindow();
        m_onView.Clicked += () => HidePopWindow(static () => DrawViews.JumpToRecords(TradeTransactionTypeEnum.Settlemented));
        m_onShare.Clicked += () => HidePopWindow(Share);
    }

    private static void Share() => UIOnePushchaseMultiWinnerShareView.ShareWinMultiView(UISharePoster.ShareAsTask);
}
