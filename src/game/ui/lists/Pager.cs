using Corvane.Localization;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>
/// A list that comes from the server page by page: it asks for the next one when the player nears the end, and says so when there is
/// nothing, or when the request failed.
/// <code>
/// mPager = new Pager&lt;Order&gt;(m_Scroller, page => RequestOrders(Pager.pageItemCount, page))
///     .WithRows&lt;UIOrderItem&gt;((row, order) => row.Show(order))
///     .WithNoData(this, m_NoDataContent);
/// </code>
/// The page calls <see cref="Restart"/> when it shows, <see cref="Take"/> with every answer, and <see cref="Clear"/> when it hides.
/// </summary>
public sealed class Pager<T> : Pager
{
    private readonly RecyclingList mList;
    private readonly RequestedContent mPlace;
    private readonly Action<int> mRequestPage;
    private Action<bool>? mShowNoData;
    private int mNextRequestPageIndex;
    private bool mIsRequesData;
    private bool mIsFinisheShowAllData;

    /// <summary>The pages of a refresh that have come, until all are there that the reader has come down to.</summary>
    private readonly List<T> mFresh = [];
    private int mNextFreshPage;
    private bool mIsRefresh;

    /// <summary>A refresh waits for the page that is on its way.</summary>
    private bool mIsRefreshDue;

    /// <summary>The action asks for a page by its number, from 0; every request must end in <see cref="Take"/>.</summary>
    public Pager(RecyclingList list, Action<int> requestPage)
    {
        mList = list;
        mPlace = list.Object.GetOrAdd<RequestedContent>();
        mPlace.Refreshes = Refresh;
        mRequestPage = requestPage;
        list.Count = () => Items.Count;
        list.Scrolled += (_, _, _) => RequestMore();
    }

    /// <summary>All that has come since the first page.</summary>
    public List<T> Items { get; } = [];

    /// <summary>How near to the end, in rows, the next page is asked for.</summary>
    public int Ahead { get; set; } = 1;

    /// <summary>The rows of a full page, where that is not the usual number.</summary>
    public int PageSize { get; init; } = pageItemCount;

    /// <summary>What tells an entry from others, so that a refresh finds the reader's place and a row that has moved on shows once.</summary>
    public Func<T, object?>? IdOf { get; init; }

    private bool IsAnyPageThere => mNextRequestPageIndex > 0;

    /// <summary>Draws each entry with a row of this class, which is as high as its template unless a height is given.</summary>
    public Pager<T> WithRows<TRow>(Action<TRow, T> show, Func<T, float>? heightOf = null) where TRow : ListRow, new() =>
        WithRows(PagePaths.Of(typeof(TRow)), show, heightOf);

    /// <summary>Draws each entry with a row of this template, which is as high as the template unless a height is given.</summary>
    public Pager<T> WithRows<TRow>(string path, Action<TRow, T> show, Func<T, float>? heightOf = null) where TRow : ListRow, new()
    {
        mList.Show(path, () => Items, show, heightOf);
        return this;
    }

    /// <summary>Puts the usual line into this place of the page while the list is empty.</summary>
    public Pager<T> WithNoData(UIBasePage page, SceneObject place, string text = "@haveNoData")
    {
        UINoDataTipWidget? tip = null;
        return WithNoData(isEmpty =>
        {
            if (isEmpty)
                (tip ??= UINoDataTipWidget.GetNoDataWidget(place, page))?.ShowNoDataContent(LocalizationManager.GetLocalizationByKey(text));
            else if (tip is { mIsActivite: true })
                tip.HidePage();
        });
    }

    /// <summary>For a page that has an empty view of its own.</summary>
    public Pager<T> WithNoData(Action<bool> showNoData)
    {
        mShowNoData = showNoData;
        return this;
    }

    /// <summary>Asks for the first page. What is shown stays until it has come.</summary>
    public void Restart()
    {
        Rewind();
        Request();
    }

    /// <summary>Takes an answer. After a failure the rows stay, and the next scrolling asks for the same page again.</summary>
    public void Take(IReadOnlyCollection<T>? page, HttpErrorResponse? error)
    {
        // Answers don't say which page they hold; a late one to an earlier request must not be taken for this.
        if (!mIsRequesData || mPlace.IsAnswerOfOther)
            return;
        mIsRequesData = false;
        if (error is not null)
        {
            mShowNoData?.Invoke(IsAnyPageThere && Items.Count == 0);
            return;
        }
        if (mIsRefresh)
            TakeFresh(page ?? []);
        else
            TakeNext(page ?? []);
        if (mIsRequesData)
            return;
        if (mIsRefreshDue)
            Refresh();
        else
            RequestMore();
    }

    /// <summary>Forgets the rows and what was asked for, as when the page hides or shows another tab.</summary>
    public void Clear()
    {
        Items.Clear();
        Rewind();
        mIsRequesData = false;
        mPlace.Forget();
        mShowNoData?.Invoke(false);
        mList.Reload();
    }

    /// <summary>
    /// Asks anew for all that the reader has come down to. It changes at once when everything is there, and leaves him at his row.
    /// </summary>
    public void Refresh()
    {
        mIsRefreshDue = mIsRequesData;
        if (mIsRefreshDue || !IsAnyPageThere)
            return;
        mIsRefresh = true;
        mNextFreshPage = 0;
        mFresh.Clear();
        Request();
    }

    private void Rewind()
    {
        mNextRequestPageIndex = 0;
        mIsFinisheShowAllData = false;
        mIsRefresh = false;
        mIsRefreshDue = false;
    }

    private void TakeNext(IReadOnlyCollection<T> rows)
    {
        var isFirst = !IsAnyPageThere;
        if (isFirst)
            Items.Clear();
        Add(Items, rows);
        mNextRequestPageIndex++;
        Show(isLast: rows.Count < PageSize, keepPosition: !isFirst);
    }

    private void TakeFresh(IReadOnlyCollection<T> rows)
    {
        Add(mFresh, rows);
        mNextFreshPage++;
        var isLast = rows.Count < PageSize;
        var isAtTop = mList.Object.Get<ScrollView>() is { AtStart: true };
        var newBefore = isAtTop || IdOf is null ? 0 : mList.NewBefore(Items, mFresh, IdOf);
        if (!isLast && !isAtTop && mFresh.Count <= mList.LastVisible + (newBefore ?? MostNewRows))
        {
            Request();
            return;
        }
        mIsRefresh = false;
        mNextRequestPageIndex = mNextFreshPage;
        Items.Clear();
        Items.AddRange(mFresh);
        Show(isLast, keepPosition: newBefore is not null, newBefore ?? 0);
    }

    /// <summary>Adds a page, but for rows that newer ones have pushed onto it from the page before.</summary>
    private void Add(List<T> rows, IEnumerable<T> page)
    {
        var known = rows.Select(row => IdOf?.Invoke(row)).ToHashSet();
        rows.AddRange(page.Where(row => IdOf?.Invoke(row) is not { } id || !known.Contains(id)));
    }

    private void Show(bool isLast, bool keepPosition, int newBefore = 0)
    {
        mIsFinisheShowAllData = isLast;
        mShowNoData?.Invoke(Items.Count == 0);
        mList.Reload(keepPosition, newBefore);
    }

    private void RequestMore()
    {
        if (!mIsFinisheShowAllData && !mIsRequesData && Items.Count > 0 && mList.RowCount - mList.LastVisible <= Ahead)
            Request();
    }

    private void Request() => mPlace.Ask(() =>
    {
        mIsRequesData = true;
        mRequestPage(mIsRefresh ? mNextFreshPage : mNextRequestPageIndex);
    }, () => IsAnyPageThere || Items.Count > 0, isQuiet: mIsRefresh);
}

/// <summary>What all paged lists have in common.</summary>
public abstract class Pager
{
    /// <summary>The rows of a full page; a shorter one is the last.</summary>
    public const int pageItemCount = 20;

    /// <summary>After more new rows than this a refresh no longer looks for the reader's place, and begins at the top.</summary>
    protected const int MostNewRows = 100;
}
