/*
 * Holds which tab of a game is shown and runs the change from one to the next.
 * ShowScoreGameTransaction first calls Leave, which drops the rows and marks the new tab, and then
 * asks for the first page. Subclasses say through Tabs which tabs exist, and supply the loading
 * and the clearing in RequestFirstPage and ForgetRecords.
 */
namespace Qel.Brenlo;

/// <summary>The records of one game, behind tabs for all, the open and the settled ones.</summary>
public abstract class UITransactionWidget : UIBaseWidget
{
    [Element] private Button m_onAll = null!;
    [Element] private Button m_onUnsettled = null!;
    [Element] private Button m_onSettled = null!;
    [Element] private Button m_onAuto = null!;
    [Element] private SceneObject m_AllImg = null!;
    [Element("UnSelectedImg")] private SceneObject m_UnsettledImg = null!;
    [Element("SelectImg")] private SceneObject m_SettledImg = null!;
    [Element("UnAutoImg")] private SceneObject m_AutoImg = null!;

    /// <summary>
    /// Set only in Leave, and None until a tab is first shown. Subclasses read it to build their
    /// requests and to tell whether an answer still fits.
    /// </summary>
    protected TradeTransactionTypeEnum mTradeTransactionType { get; private set; }

    /// <summary>The tabs that this game has.</summary>
    protected virtual TradeTransactionTypeEnum[] Tabs =>
        [TradeTransactionTypeEnum.All, TradeTransactionTypeEnum.UnSettlemented, TradeTransactionTypeEnum.Settlemented];

    /// <summary>Shows a tab from its first page on, unless it shows already.</summary>
    public void ShowScoreGameTransaction(TradeTransactionTypeEnum tab)
    {
        // Whoever opens the widget has to show it first, since a call on an inactive one is lost
        // and not kept for later.
        if (tab == mTradeTransactionType || !mIsActivite)
            return;
        // This must come before the request, because RequestPage in the subclasses takes the tab
        // from mTradeTransactionType and would otherwise ask for the old one.
        Leave(tab);
        // A tab that the game lacks still clears the list, but nothing is loaded for it.
        if (Tabs.Contains(tab))
            RequestFirstPage();
    }

    protected abstract void RequestFirstPage();

    protected abstract void ForgetRecords();

    protected override void RegisterButtonEvent()
    {
        // Only these two buttons depend on Tabs. The unsettled and settled buttons are not hidden
        // here, so a subclass should keep both tabs in its list.
        m_onAll.Object.Active = Tabs.Contains(TradeTransactionTypeEnum.All);
        m_onAuto.Object.Active = Tabs.Contains(TradeTransactionTypeEnum.AutoSubscription);
        m_onAll.Clicked += () => ShowScoreGameTransaction(TradeTransactionTypeEnum.All);
        m_onUnsettled.ClickedAfterDraw(AdvertHomeLocation.TransactionsUnSettle,
            () => ShowScoreGameTransaction(TradeTransactionTypeEnum.UnSettlemented));
        m_onSettled.ClickedAfterDraw(AdvertHomeLocation.TransactionsSettled,
            () => ShowScoreGameTransaction(TradeTransactionTypeEnum.Settlemented));
        m_onAuto.ClickedAfterDraw(AdvertHomeLocation.TransactionsAutoSubscr,
            () => ShowScoreGameTransaction(TradeTransactionTypeEnum.AutoSubscription));
    }

    protected override void OnBeforeInVisible()
    {
        // Going to None makes the next showing count as a change. Without it, the same tab would
        // be taken as shown already and would not load again.
        Leave(TradeTransactionTypeEnum.None);
        base.OnBeforeInVisible();
    }

    /// <summary>Drops the rows of the tab that was shown, and marks the next.</summary>
    private void Leave(TradeTransactionTypeEnum next)
    {
        ForgetRecords();
        mTradeTransactionType = next;
        m_AllImg.Active = next == TradeTransactionTypeEnum.All;
        m_UnsettledImg.Active = next == TradeTransactionTypeEnum.UnSettlemented;
        m_SettledImg.Active = next == TradeTransactionTypeEnum.Settlemented;
        m_AutoImg.Active = next == TradeTransactionTypeEnum.AutoSubscription;
    }
}
