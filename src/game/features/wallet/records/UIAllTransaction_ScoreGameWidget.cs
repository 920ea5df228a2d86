/*
 * Lists the football bets on two tabs. RequestPage asks MatchTradeModuleManager for a page, and
 * the answer arrives as a ResponseGetTransactionRecord message, whose handler passes it on to Take
 * together with the tab it was asked for.
 */
namespace Qel.Brenlo;

/// <summary>The player's bets on football matches.</summary>
public class UIAllTransaction_ScoreGameWidget : UIPagedTransactionWidget<MatchProjectListResponse>
{
    /// <summary>
    /// The base class hides the buttons of tabs that are missing here, and asks for no records if
    /// such a tab is passed in anyway.
    /// </summary>
    protected override TradeTransactionTypeEnum[] Tabs => [TradeTransactionTypeEnum.UnSettlemented, TradeTransactionTypeEnum.Settlemented];

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        mPager.WithRows<UIAllTransactionItem>(PathDefine.UIAllTransactionItemPath, static (row, trade) => row.InitailedAndShowView(trade));
    }

    protected override void RegistEventMessage() =>
        Listen<TradeTransactionTypeEnum, ResponseModelOfListOfMatchProjectListResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetTransactionRecord, OnResponseGetTransactionRecord);

    protected override object? IdOf(MatchProjectListResponse record) => record.id;

    protected override void RequestPage(int page) =>
        MatchTradeModuleManager.RequestGetMatchTradeRecordOfType(mTradeTransactionType, Pager.pageItemCount, page, page == 0);

    private void OnResponseGetTransactionRecord(int messageId, TradeTransactionTypeEnum tab,
        ResponseModelOfListOfMatchProjectListResponse? reply, HttpErrorResponse? error) =>
        Take(tab, reply?.data, error);
}
