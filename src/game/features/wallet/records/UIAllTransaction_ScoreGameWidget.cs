using Corvane;
using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The player's bets on football matches.</summary>
public class UIAllTransaction_ScoreGameWidget : UIPagedTransactionWidget<MatchProjectListResponse>
{
    protected override TradeTransactionTypeEnum[] Tabs => [TradeTransactionTypeEnum.UnSettlemented, TradeTransactionTypeEnum.Settlemented];

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        mPager.WithRows<UIAllTransactionItem>(PathDefine.UIAllTransactionItemPath, static (row, trade) => row.InitailedAndShowView(trade));
    }

    protected override void RegistEventMessage() => Listen<TradeTransactionTypeEnum, ResponseModelOfListOfMatchProjectListResponse?, HttpErrorResponse?>(
        UIEventUsage.ResponseGetTransactionRecord, (_, tab, reply, error) => Take(tab, reply?.data, error));

    protected override void RequestPage(int page) => MatchTradeModuleManager.RequestGetMatchTradeRecordOfType(mTradeTransactionType, Pager.pageItemCount, page, page == 0);
}
