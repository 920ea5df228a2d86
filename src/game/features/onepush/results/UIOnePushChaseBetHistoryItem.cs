/*
 * Shows one earlier issue in a row, both in the paged list and in the search results of
 * UIOnePushchaseBetHistoryPage. The status alone decides which of two blocks is seen: the winning
 * details, or the notice of a cancelled issue.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>An earlier issue: who has won it with which number, or that it was cancelled.</summary>
public class UIOnePushChaseBetHistoryItem : EnhancedScrollerCellView
{
    [Element] private Text m_NumberText = null!;
    [Element] private Text m_DataTimeText = null!;
    [Element] private Text m_ProductInforText = null!;
    [Element] private SceneObject m_NumberDetail = null!;
    [Element("NumberDetail/NumberText")] private Text m_OpenNoText = null!;
    [Element("NumberDetail/WinnerText")] private Text m_WinnerText = null!;
    [Element("NumberDetail/ParticipateText")] private Text m_ParticipateText = null!;
    [Element] private SceneObject m_CancleTipContent = null!;

    public void ShowItemView(TreasureHistoryResponse issue)
    {
        var isCancelled = issue.status == LotyIssueStatus.Cancel;
        m_NumberText.Value = Say("@OnePushcha_historyNumber", issue.issue);
        m_DataTimeText.Value = QelCommon.DataTimeFormat(issue.time);
        m_ProductInforText.Value = QelCommon.TruncationText(m_ProductInforText, issue.title ?? "");
        // Both blocks are set on each call, as a reused row may have shown the other kind before.
        // The number, winner and ticket texts lie below NumberDetail, so they may be filled for a
        // cancelled issue too without being seen.
        m_NumberDetail.Active = !isCancelled;
        m_CancleTipContent.Active = isCancelled;
        m_OpenNoText.Value = issue.openNo ?? "";
        m_WinnerText.Value = issue.winnerName ?? "";
        m_ParticipateText.Value = Tickets(issue.winnerBuyNum);
    }
}
