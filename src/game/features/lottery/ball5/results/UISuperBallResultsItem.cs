/*
 * Writes a past draw's time, issue line and drawn numbers into one row of the results list.
 */
namespace Qel.Brenlo;

/// <summary>A past draw of Super 5 Ball.</summary>
public class UISuperBallResultsItem : UILotteryDrawRow
{
    public void InitInfo(LotySimpleIssueModel draw)
    {
        m_TimeText.Value = LotteryTimes.DrawTime(draw.openTime);
        m_DrawText.Value = LotteryTimes.IssueLine(draw.issue);
        m_NumbersPanel.WriteDraw(draw.openCode);
    }
}
