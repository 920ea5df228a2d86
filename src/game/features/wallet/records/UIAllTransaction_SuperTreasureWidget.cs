/*
 * Lists the draws on the three usual tabs. Requests and answers carry a SuperTreasureState instead
 * of the tab, so State translates the shown tab both when a page is asked for and when an answer
 * is checked.
 */
namespace Qel.Brenlo;

/// <summary>The draws that the player has bought tickets for.</summary>
public class UIAllTransaction_SuperTreasureWidget : UIPagedTransactionWidget<TreasureProjectResponse>
{
    protected override int Ahead => 4;

    /// <summary>The draws have numbers of their own for the tabs.</summary>
    private SuperTreasureState State => mTradeTransactionType switch
    {
        TradeTransactionTypeEnum.UnSettlemented => SuperTreasureState.UnSettlemented,
        TradeTransactionTypeEnum.Settlemented => SuperTreasureState.Settlemented,
        _ => SuperTreasureState.All,
    };

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        mPager.WithRows<UIAllSuperTreasureItem>(PathDefine.UIAllSuperTreasureItemPath, static (row, record) => row.ShowItemView(record));
    }

    protected override void RegistEventMessage() =>
        Listen<SuperTreasureState, ResponseModelOfListOfTreasureProjectResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseTreasureProjects, OnResponseGetSuperTreasure);

    protected override object? IdOf(TreasureProjectResponse record) => record.issueId;

    protected override void RequestPage(int page) => TreasureModuleManager.RequestProjects(Pager.pageItemCount, page, State, page == 0);

    private void OnResponseGetSuperTreasure(int messageId, SuperTreasureState state,
        ResponseModelOfListOfTreasureProjectResponse? reply, HttpErrorResponse? error)
    {
        // Take of the base class compares tabs, which this answer does not have, so the check is
        // made here on the state. An answer for Settlemented that arrives once the player is on
        // the unsettled tab is dropped.
        if (state == State)
            mPager.Take(reply?.data, error);
    }
}
