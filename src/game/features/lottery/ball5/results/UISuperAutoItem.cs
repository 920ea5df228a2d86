/*
 * Fills one row of a scrolling list with a single draw of a multi-draw order. InitShowView writes
 * each of the five elements on every call, so a row that the scroller uses again keeps nothing of
 * the draw it showed before.
 */
namespace Qel.Brenlo;

/// <summary>One draw of an order for several: still to come, lost, won or cancelled.</summary>
public class UISuperAutoItem : EnhancedScrollerCellView
{
    [Element] private Text m_DrawText = null!;
    [Element] private Text m_DrawNumber = null!;
    [Element] private Text m_TimeNumber = null!;
    [Element] private Text m_StateNumber = null!;
    [Element] private SceneObject m_StateIcon = null!;

    public void InitShowView(IssueOrderViewModel draw)
    {
        var status = (SuperAutoType)draw.status;
        m_DrawText.Value = LotteryTimes.IssueLine("");
        m_DrawNumber.Value = $"{draw.issue}";
        m_TimeNumber.Value = QelCommon.DataTimeFormat(draw.createdAt);
        // The icon and the state text complete each other for a settled draw: with a bonus of 0
        // the icon shows and the text is empty, with a bonus of 500 the icon hides and the gold
        // text tells the sum.
        m_StateIcon.Active = status == SuperAutoType.Settlemented && draw.bonus <= 0;
        m_StateNumber.Value = status switch
        {
            SuperAutoType.UnSettlemented => $"<color=#dec8ff>{Say("@unsettledTxt")}</color>",
            SuperAutoType.Settlemented when draw.bonus > 0 =>
                $"<color=#ffd200>{Say("@super_lotto_transaction_won")}: {QelCommon.ConverDoubleToIntN0(draw.bonus)}</color>",
            SuperAutoType.Cancel => Say("@ball_5_record_multi_draw_state_4"),
            _ => "",
        };
    }
}
