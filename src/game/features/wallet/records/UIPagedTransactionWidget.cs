using System.Collections;

namespace Qel.Brenlo;

/// <summary>The list below a game's tabs. The game says how a page is asked for and how its records look.</summary>
public abstract class UIPagedTransactionWidget<T> : UITransactionWidget
{
    /// <summary>So often an open bet is looked at again.</summary>
    private const float SecondsBetweenLooks = 20;

    [Element] protected RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    protected Pager<T> mPager { get; private set; } = null!;

    /// <summary>How near to the end, in rows, the next page is asked for.</summary>
    protected virtual int Ahead => 1;

    /// <summary>What tells a record from others.</summary>
    protected abstract object? IdOf(T record);

    /// <summary>Asks for a page of the tab that is shown.</summary>
    protected abstract void RequestPage(int page);

    /// <summary>Takes an answer, unless the player has gone on to another tab.</summary>
    protected void Take(TradeTransactionTypeEnum tab, IReadOnlyCollection<T>? records, HttpErrorResponse? error)
    {
        if (tab == mTradeTransactionType)
            mPager.Take(records, error);
    }

    protected override void GetUIComponentReference() =>
        mPager = new Pager<T>(m_Scroller, RequestPage) { Ahead = Ahead, IdOf = IdOf }.WithNoData(this, m_NoDataContent);

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        StartCoroutine(FollowBets());
    }

    protected sealed override void RequestFirstPage() => mPager.Restart();

    protected sealed override void ForgetRecords() => mPager.Clear();

    /// <summary>Nobody tells this page when a bet is settled.</summary>
    private IEnumerator FollowBets()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (mTradeTransactionType != TradeTransactionTypeEnum.Settlemented && mPager.Items.Count > 0)
                mPager.Refresh();
        }
    }
}
