using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>What the player has staked and won, game by game.</summary>
public class UIAllTransactionPage : UIComingPage
{
    public void ShowAllTransactionView(TransactionGameType transactionGameType, TradeTransactionTypeEnum tradeTransactionType, Action? closePageCallback) { }
}
