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
    [Element] private SceneObject m_wonImage = null!;
    [Element] private SceneObject m_soldImage = null!;
    [Element] private SceneObject m_lossImage = null!;

    private MatchOrderResponse mCurOrder = new();

    private MarketSelection? CurMarketSelection => MatchTradeDataMgr.GetGameSelection(mCurOrder.playType, mCurOrder.marketId, mCurOrder.selection, out _);

    /// <summary>The odds at which the order can be sold now, if it can.</summary>
    private double? LayOdds =>
        mCurOrder.status == ProjectStatus.Wait && !MatchTradeDataMgr.CheckIfMarketSuspend(mCurOrder.playType) && CurMarketSelection is { layOdds: > S_LeastLayOdds and var odds } ? odds : null;

    private double PossibleWin => mCurOrder.fillPrice * mCurOrder.fillAmount;

    public void InitaledAndShowMatchTradeRecordView(MatchOrderResponse order)
    {
        mCurOrder = order;
        (m_selectionName.Value, m_odds.Value, m_allBetAmountValue.Value) = (order.selectionName ?? "", Plain(order.requestPrice), $"{order.fillAmount}");
        m_transactionRecordDesc.Value = $"{order.playName}  {QelCommon.DataTimeFormat(order.submittedTime)}";
        m_toWinValue.Value = order.status switch
        {
            ProjectStatus.Wait => Plain(PossibleWin),
            ProjectStatus.Done => Coins(order.bonus),
            ProjectStatus.CashOut => Say("@transactionSellTxt", Coins(order.cashOutBonus)),
            _ => "",
        };
        ShowOrderState();
    }

    public override void RefreshCellView() => ShowOrderState();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_onSell.Clicked += OnSellClick;
    }

    protected override void OnActivated() => EventTrigger.RegisterMessageHandler<bool, string?>((int)UIEventUsage.ResponseTradeOrderCashOut, OnResponseTradeOrderCashOut);

    protected override void OnDeactivated() => EventTrigger.UnRegisterMessageHandler<bool, string?>((int)UIEventUsage.ResponseTradeOrderCashOut, OnResponseTradeOrderCashOut);

    private void ShowOrderState()
    {
        var (status, hasWon) = (mCurOrder.status, mCurOrder.bonus > mCurOrder.fillAmount);
        m_wonImage.Active = status == ProjectStatus.Done && hasWon;
        m_lossImage.Active = status == ProjectStatus.Done && !hasWon;
        m_soldImage.Active = status == ProjectStatus.CashOut;
        m_onSell.Object.Active = LayOdds is not null;
        m_unSell.Active = status == ProjectStatus.Wait && LayOdds is null;
        if (LayOdds is { } odds)
            m_sellButtonText.Value = Say("@transactionSellTxt", Coins(PossibleWin / odds));
    }

    /// <summary>The row may show another order by the time the player has made up his mind.</summary>
    private void OnSellClick()
    {
        var order = mCurOrder;
        if (LayOdds is { } odds)
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", Say("@transactionSellTxt2", Coins(PossibleWin / odds)), "@confirm", "@cancel",
                () => MatchTradeModuleManager.RequestMatchTradeCashOut(order.id, order.v1, order.v2, order.v3, order.placedResult, odds, order.orderNo), null, true);
    }

    private void OnResponseTradeOrderCashOut(int messageId, bool isSuccess, string? orderNo)
    {
        if (!isSuccess || orderNo != mCurOrder.orderNo)
            return;

        mCurOrder.status = ProjectStatus.CashOut;
        InitaledAndShowMatchTradeRecordView(mCurOrder);
    }
}
