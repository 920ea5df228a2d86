/*
 * Fills one row of the football list from a MatchProjectListResponse. The stake, the time and the
 * team names come from the trade, while the market, the pick and the odds come from its first
 * order. The trade's status and that order together choose the amount, the result text and which
 * of the two stamps shows.
 */
namespace Qel.Brenlo;

/// <summary>A bet on a football match: the pick and its odds, the stake, and what came of it.</summary>
public class UIAllTransactionItem : EnhancedScrollerCellView
{
    [Element("betAmount")] private Text m_txtBetAmount = null!;
    [Element("resultTxt")] private Text m_txtResultTxt = null!;
    [Element("winAmount")] private Text m_txtWinAmount = null!;
    [Element("marketName")] private Text m_txtMarketName = null!;
    [Element("time")] private Text m_txtTime = null!;
    [Element("Select/selectionName")] private Text m_txtSelectionName = null!;
    [Element("Select/countdownText")] private Text m_txtCountdownText = null!;
    [Element("homeName")] private Text m_txtHomeName = null!;
    [Element("awayName")] private Text m_txtAwayName = null!;
    [Element("StateParent/Won")] private SceneObject m_imgWon = null!;
    [Element("StateParent/Lose")] private SceneObject m_imgLose = null!;

    public void InitailedAndShowView(MatchProjectListResponse trade)
    {
        // Null when the trade has no orders. The pick texts are then empty, and Done or CashOut
        // fall through to the last case below, which leaves the amount and the result empty too.
        var order = trade.orders.FirstOrDefault();
        m_txtBetAmount.Value = $"{trade.amount}";
        m_txtTime.Value = QelCommon.DataTimeFormat(trade.submittedTime);
        m_txtMarketName.Value = order?.playName ?? "";
        m_txtSelectionName.Value = order?.selectionName ?? "";
        m_txtCountdownText.Value = order is null ? "" : Plain(order.requestPrice);
        m_txtHomeName.Value = trade.match?.homeTeamName ?? "";
        m_txtAwayName.Value = trade.match?.guestTeamName ?? "";

        (string Amount, string Result, bool? IsWon) outcome = (trade.status, order) switch
        {
            (ProjectStatus.Wait, _) => ("--", "--", null),
            (ProjectStatus.Cancel, _) => ("--", Say("@Records_Canceled"), null),
            // A bet that became void is settled by giving its stake back, which is no win.
            (ProjectStatus.Done, { bonus: > 0 }) when order.bonus == trade.amount => (Coins(order.bonus), Say("@Records_Canceled"), null),
            (ProjectStatus.Done, not null) => (Coins(order.bonus), Say("@settledTxt"), order.bonus > 0),
            (ProjectStatus.CashOut, not null) => (Coins(order.cashOutBonus), Say("@matchOrderCashout"), null),
            _ => ("", "", null),
        };
        m_txtWinAmount.Value = outcome.Amount;
        m_txtResultTxt.Value = outcome.Result;
        // IsWon has three values, and null hides both stamps. For a Done trade with a stake of 10,
        // a bonus of 25 shows Won, 0 shows Lose, and 10 counts as cancelled and shows neither.
        m_imgWon.Active = outcome.IsWon == true;
        m_imgLose.Active = outcome.IsWon == false;
    }
}
