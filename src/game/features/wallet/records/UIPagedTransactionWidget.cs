namespace Qel.Brenlo;

/// <summary>The list below a game's tabs. The game says how a page is asked for and how its records look.</summary>
public abstract class UIPagedTransactionWidget<T> : UITransactionWidget
{
    [Element] protected RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    protected Pager<T> mPager { get; private set; } = null!;

    /// <summary>How near to the end, in rows, the next page is asked for.</summary>
    protected virtual int Ahead => 1;

    /// <summary>Asks for a page of the tab that is shown.</summary>
    protected abstract void RequestPage(int page);

    /// <summary>Takes an answer, unless the player has gone on to another tab.</summary>
    protected void Take(TradeTransactionTypeEnum tab, IReadOnlyCollection<T>? records, HttpErrorResponse? error)
    {
        if (tab == mTradeTransactionType)
            mPager.Take(records, error);
    }

    protected override void GetUIComponentReference() =>
        mPager = new Pager<T>(m_Scroller, RequestPage) { Ahead = Ahead }.WithNoData(this, m_NoDataContent);

    protected sealed override void RequestFirstPage() => mPager.Restart();

    protected sealed override void ForgetRecords() => mPager.Clear();
}
