/*
 * Shows one order in a recycled list row and lets the player sell it back.
 * InitaledAndShowMatchTradeRecordView stores the order in mCurOrder and writes its texts, then
 * ShowOrderState picks the result picture and the sell button. Whether a sale is possible is
 * worked out anew from LayOdds at each drawing and again at the tap. A confirmed sale goes out
 * through MatchTradeModuleManager, and its answer returns as a ResponseTradeOrderCashOut message,
 * matched by order number.
 */
namespace Qel.Brenlo;

/// <summary>One order: what was bet and what came of it. An open one can be sold back while its market takes bets.</summary>
public class UITransactionRecordItem : EnhancedScrollerCellView
{
    /// <summary>Below these odds nothing is bought back.</summary>
    private const float S_LeastLayOdds = 1.01f;

    [Element] private Text m_selectionName = null!;
    [Element] private Text m_odds = null!;
    [Element] private Text m_allBetAmountValue = null!;
    [Element] private Text m_toWinValue = null!;
    [Element] private Text m_transactionRecordDesc = null!;
    [Element] private Button m_onSell = null!;
    [Element] private Text m_sellButtonText = null!;
    [Element] private SceneObject m_unSell = null!;
    [Element] private Text m_unSellButtonText = null!;
    [Element] private SceneObject m_wonImage = null!;
    [Element] private SceneObject m_soldImage = null!;
    [Element] private SceneObject m_lossImage = null!;
    [Element] private SceneObject m_returnedImage = null!;

    private MatchOrderResponse mCurOrder = new();

    /// <summary>The odds at which the order can be sold now, if it can.</summary>
    private double? LayOdds
    {
        // Null means that it cannot be sold: the order is settled, a sale is already under way,
        // its market is suspended, the selection is not found, or its lay odds are 1.01 or less. A
        // null selection makes the comparison false, so it needs no check of its own.
        get
        {
            if (!IsOpen || IsOnSale || MatchTradeDataMgr.CheckIfMarketSuspend(mCurOrder.playType))
                return null;

            var selection = MatchTradeDataMgr.GetGameSelection(mCurOrder.playType, mCurOrder.marketId, mCurOrder.selection, out _);
            return selection?.layOdds > S_LeastLayOdds ? selection.layOdds : null;
        }
    }

    private bool IsOpen => mCurOrder.status == ProjectStatus.Wait;

    private bool IsOnSale => MatchTradeModuleManager.IsOnSale(mCurOrder.id);

    /// <summary>
    /// The amount times the odds at which it was filled: 100 at 2.5 can bring 250.
    /// </summary>
    private double PossibleWin => mCurOrder.fillPrice * mCurOrder.fillAmount;

    public void InitaledAndShowMatchTradeRecordView(MatchOrderResponse order)
    {
        mCurOrder = order;
        m_selectionName.Value = order.selectionName ?? "";
        m_odds.Value = Plain(order.requestPrice);
        m_allBetAmountValue.Value = $"{order.fillAmount}";
        m_transactionRecordDesc.Value = $"{order.playName}  {QelCommon.DataTimeFormat(order.submittedTime)}";
        // Only an open order shows the possible win. A settled one shows its bonus, a sold one
        // what the sale brought, and any other status leaves the text empty.
        m_toWinValue.Value = order.status switch
        {
            ProjectStatus.Wait => Plain(PossibleWin),
            ProjectStatus.Done => Coins(order.bonus),
            ProjectStatus.CashOut => Say("@transactionSellTxt", Coins(order.cashOutBonus)),
            _ => "",
        };
        ShowOrderState();
    }

    /// <summary>
    /// Draws only what can change while the same order stays in the row; the name, odds and amounts
    /// keep their texts.
    /// </summary>
    public override void RefreshCellView() => ShowOrderState();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_onSell.Clicked += OnSellClick;
    }

    protected override void OnActivated() =>
        EventTrigger.RegisterMessageHandler<bool, string?>((int)UIEventUsage.ResponseTradeOrderCashOut, OnResponseTradeOrderCashOut);

    /// <summary>
    /// Must name the same message and method as OnActivated, or a row that is no longer active
    /// would go on hearing the answers.
    /// </summary>
    protected override void OnDeactivated() =>
        EventTrigger.UnRegisterMessageHandler<bool, string?>((int)UIEventUsage.ResponseTradeOrderCashOut, OnResponseTradeOrderCashOut);

    private void ShowOrderState()
    {
        var isDone = mCurOrder.status == ProjectStatus.Done;
        // Once settled, the bonus is compared with the amount bet. For a bet of 100, a bonus of
        // 250 shows won, 100 shows returned and 0 shows lost, so one picture at most is active.
        m_wonImage.Active = isDone && mCurOrder.bonus > mCurOrder.fillAmount;
        m_returnedImage.Active = isDone && mCurOrder.bonus == mCurOrder.fillAmount;
        m_lossImage.Active = isDone && mCurOrder.bonus < mCurOrder.fillAmount;
        m_soldImage.Active = mCurOrder.status == ProjectStatus.CashOut;
        m_onSell.Object.Active = LayOdds is not null;
        // The inactive button stands in only for open orders; settled and sold ones show neither
        // button.
        m_unSell.Active = IsOpen && LayOdds is null;
        m_unSellButtonText.Value = IsOnSale ? Say("@Football_CashingOut") : "--";
        // The offer is the possible win divided by the present lay odds: 250 / 2 = 125. It rises
        // as the odds fall. Odds above 1.01 also rule out a division by zero.
        if (LayOdds is { } odds)
            m_sellButtonText.Value = Say("@transactionSellTxt", Coins(PossibleWin / odds));
    }

    /// <summary>The row may show another order by the time the player has made up his mind.</summary>
    private void OnSellClick()
    {
        // The order and the odds are both captured here, so the sale is sent with the odds behind
        // the amount in the question, even if the market moves while the prompt is open.
        var order = mCurOrder;
        if (LayOdds is not { } odds)
            return;

        var question = Say("@transactionSellTxt2", Coins(PossibleWin / odds));
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(
            true, "", question, "@confirm", "@cancel", () => Sell(order, odds), null, true);
    }

    private void Sell(MatchOrderResponse order, double odds)
    {
        MatchTradeModuleManager.RequestMatchTradeCashOut(order.id, order.v1, order.v2, order.v3, order.placedResult, odds, order.orderNo);
        // Drawn again at once, so that the row shows the sale as under way if IsOnSale now reports
        // it.
        ShowOrderState();
    }

    private void OnResponseTradeOrderCashOut(int messageId, bool isSuccess, string? orderNo)
    {
        // Each active row hears every answer, so those with another order must ignore it.
        if (orderNo != mCurOrder.orderNo)
            return;

        if (isSuccess)
            mCurOrder.status = ProjectStatus.CashOut;
        // A failed sale leaves the status alone, and this drawing offers the button again if
        // LayOdds still has a value.
        InitaledAndShowMatchTradeRecordView(mCurOrder);
    }
}
