/*
 * Fills one row of the draw list: date, local time of day, and the balls parsed from the draw's
 * code.
 */
namespace Qel.Brenlo;

/// <summary>A past draw of Super Pick.</summary>
public class UISuperPickHistoryItem : UILotteryDrawRow
{
    public void Show(LotySimpleIssueModel draw)
    {
        m_TimeText.Value = QelCommon.DataTimeFormat_DDMMYYYY(draw.openTime);
        m_DrawText.Value = LotteryTimes.Local(draw.openTime, "HH:mm");
        m_NumbersPanel.ShowDrawnBalls(SuperPickDataMgr.NumbersOf(draw.openCode));
    }
}
