/*
 * Lists two kinds of record in one scroller, which is why the pager holds plain objects:
 * LotyProjectResponse for single draws and LotyMultiDrawResponse on the AutoSubscription tab. The
 * tab decides which request is sent, and each kind has its own answer message, but both handlers
 * end in Take. Height, row and identity are chosen by the record's type instead of the tab.
 */
namespace Qel.Brenlo;

/// <summary>The player's Super 5 Ball orders, and on a tab of their own those that run for several draws.</summary>
public class UIAllTransaction_SuperBall5Widget : UIPagedTransactionWidget<object>
{
    /// <summary>What the drawn numbers add to an order's row.</summary>
    private const float S_DrawnNumbers = 53;

    /// <summary>
    /// Listing the extra tab is also what makes the base class show its button.
    /// </summary>
    protected override TradeTransactionTypeEnum[] Tabs => [.. base.Tabs, TradeTransactionTypeEnum.AutoSubscription];

    protected override void GetUIComponentReference()
    {
        // The base call makes mPager, whose Items both functions below read, so it has to run
        // before the scroller asks for a size or a row.
        base.GetUIComponentReference();
        var single = m_Scroller.Template(PathDefine.UIAllSuper5BallItemPath);
        var multiple = m_Scroller.Template(PathDefine.UIAllSuper5BallAddItemPath);
        m_Scroller.SizeOf = index =>
        {
            if (mPager.Items[index] is not LotyProjectResponse order)
                return multiple?.Rect.Size.Y ?? 0;
            var drawnNumbers = string.IsNullOrEmpty(order.openCode) ? 0 : S_DrawnNumbers;
            // The sum is worked out before the ?? applies, so a missing template gives 0 even for
            // a drawn order. With a template 200 high, an open order takes 200 and a drawn one
            // 253.
            return single?.Rect.Size.Y + drawnNumbers ?? 0;
        };
        // The cast in the second branch holds because Items is filled only from the two answer
        // handlers below, which deliver no third type.
        m_Scroller.RowFor = index => mPager.Items[index] is LotyProjectResponse order
            ? m_Scroller.Row<UIAllSuper5BallItem>(single, row => row.InitShowView(order))
            : m_Scroller.Row<UIAllSuper5BallAddItem>(multiple, row => row.InitShowView((LotyMultiDrawResponse)mPager.Items[index]));
    }

    protected override void RegistEventMessage()
    {
        Listen<TradeTransactionTypeEnum, ResponseModelOfListOfLotyProjectResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetBallProject, OnResponseGetSuperBallRecord);
        Listen<TradeTransactionTypeEnum, ResponseModelOfListOfLotyMultiDrawResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetMultiRecord, OnResponseGetMultiRecord);
    }

    /// <summary>
    /// A new kind of record would need its own branch here, as the cast throws for anything else.
    /// </summary>
    protected override object? IdOf(object record) =>
        record is LotyProjectResponse order ? order.projectNo : ((LotyMultiDrawResponse)record).id;

    protected override void RequestPage(int page)
    {
        if (mTradeTransactionType == TradeTransactionTypeEnum.AutoSubscription)
            Super5BallModuleManager.RequestGetMultiRecord(Pager.pageItemCount, page, mTradeTransactionType, true);
        else
            Super5BallModuleManager.RequestProjects(Pager.pageItemCount, page, mTradeTransactionType, true);
    }

    /// <summary>
    /// The tab comes back with the answer, so single orders that arrive after the player has gone
    /// to the AutoSubscription tab are dropped and do not mix with the others.
    /// </summary>
    private void OnResponseGetSuperBallRecord(int messageId, TradeTransactionTypeEnum tab,
        ResponseModelOfListOfLotyProjectResponse? reply, HttpErrorResponse? error) =>
        Take(tab, reply?.data, error);

    private void OnResponseGetMultiRecord(int messageId, TradeTransactionTypeEnum tab,
        ResponseModelOfListOfLotyMultiDrawResponse? reply, HttpErrorResponse? error) =>
        Take(tab, reply?.data, error);
}
