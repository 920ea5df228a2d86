/*
 * Fills a row with one past draw's date, time and numbers.
 */
namespace Qel.Brenlo;

/// <summary>A past draw of Super Lotto.</summary>
public class UISuperLottoResultsItem : UILotteryDrawRow
{
    public void InitInfo(LotySimpleIssueModel draw, bool isNewest)
    {
        // The newest draw is dated with its weekday, older ones by day, month and year.
        m_TimeText.Value = isNewest ? LotteryTimes.Local(draw.openTime, "ddd, dd MMM") : QelCommon.DataTimeFormat_DDMMYYYY(draw.openTime);
        m_DrawText.Value = LotteryTimes.Local(draw.openTime, "HH:mm");
        m_NumbersPanel.WriteDraw(draw.openCode);
    }
}
