/*
 * Fills the row of a single-draw order, of which only the first line is shown. Whether openCode is
 * filled decides if the winning panels show, while the order's status decides the state text and
 * the stamp. ShowLine draws the bet and returns a count that then splits the drawn numbers into
 * two colours.
 */
namespace Qel.Brenlo;

/// <summary>A Super 5 Ball order for one draw.</summary>
public class UIAllSuper5BallItem : UISuper5BallRecordItem
{
    /// <summary>How the numbers were chosen when the order is one draw of several.</summary>
    private const int S_FromMultiDraw = 3;

    /// <summary>The colour of drawn numbers that this way of playing does not look at.</summary>
    private const string S_Unused = "#8973b5";

    [Element] private SceneObject m_WinningPanel = null!;
    [Element] private Text m_WinningNumber = null!;
    [Element("Prize")] private Text m_LinePrize = null!;
    [Element] private Text m_DrawDateNumber = null!;
    [Element] private Text m_DrawNumber = null!;
    [Element] private SceneObject m_PrizeGroup = null!;
    [Element] private SceneObject m_AddPanel = null!;
    [Element] private Image m_StateIcon = null!;

    public void InitShowView(LotyProjectResponse order)
    {
        var line = order.orders.FirstOrDefault();
        var isDrawn = !string.IsNullOrEmpty(order.openCode);
        var state = (SuperAutoType)order.status;
        m_TimeText.Value = QelCommon.DataTimeFormat(order.createdAt);
        m_StateText.Value = state == SuperAutoType.UnSettlemented ? Say("@unsettledTxt") : "";
        // Only a settled order is stamped, as won for any bonus but 0. A status that is neither
        // settled nor unsettled shows no stamp and no text.
        m_StateIcon.ShowStamp(state == SuperAutoType.Settlemented ? order.bonus != 0 : null);
        m_DrawNumber.Value = $"{order.issue}";
        m_DrawDateNumber.Value = LotteryTimes.DrawTime(order.openTime);
        m_TotalNumber.Value = RecordViews.Stake(order.amount, order.lines, order.multiple);
        m_PrizeNumber.Value = Coins(order.bonus);
        m_WinningPanel.Active = m_PrizeGroup.Active = isDrawn;
        m_AddPanel.Active = order.choiceFrom == S_FromMultiDraw;
        var played = ShowLine(line?.betCode, order.openCode);
        // Reading line here relies on ShowLine returning 0 when the order has no line.
        m_LinePrize.Value = isDrawn && played > 0 ? Plain(line!.bonus) : "";
        // With the open code "3,8,12,20,31" and a count of 3, "3-8-12" is green and "-20-31" has
        // the unused colour.
        m_WinningNumber.Value = isDrawn && played > 0 ? RecordViews.DrawnNumbers(order.openCode!.Split(','), played, S_Unused) : "";
    }
}
