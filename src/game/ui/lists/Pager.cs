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
    private bool mIsRefresh;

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
    public int Ahead { get; init; } = 1;

    /// <summary>The rows of a full page, where that is not the usual number.</summary>
    public int PageSize { get; init; } = pageItemCount;

    /// <summary>What tells an entry from others, in a list that grows at its top while it is read.</summary>
    public Func<T, object?>? IdOf { get; init; }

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
        mIsRefresh = false;
        Begin();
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
            mShowNoData?.Invoke(false);
            return;
        }
        var rows = page ?? [];
        var isFirst = mNextRequestPageIndex == 0;
        var newBefore = 0;
        if (isFirst)
            newBefore = TakeFirst(rows);
        else
            Items.AddRange(Unknown(rows));
        mIsFinisheShowAllData = rows.Count < PageSize;
        mNextRequestPageIndex = isFirst ? Math.Max(1, Items.Count / PageSize) : mNextRequestPageIndex + 1;
        mShowNoData?.Invoke(Items.Count == 0);
        mList.Reload(keepPosition: !isFirst || mIsRefresh, newBefore);
    }

    /// <summary>Forgets the rows and what was asked for, as when the page hides or shows another tab.</summary>
    public void Clear()
    {
        Items.Clear();
        mNextRequestPageIndex = 0;
        mIsRequesData = false;
        mIsFinisheShowAllData = false;
        mPlace.Forget();
        mShowNoData?.Invoke(false);
        mList.Reload();
    }

    /// <summary>
    /// Asks for the newest rows, which may have changed. Who has read on to a later page keeps his place; without
    /// <see cref="IdOf"/> also what he read.
    /// </summary>
    public void Refresh()
    {
        if (mNextRequestPageIndex > 1 && IdOf is null)
            return;
        mIsRefresh = true;
        Begin();
    }

    /// <summary>Puts a first page in place of the rows. After a refresh those that it doesn't hold go on below, if the two meet.</summary>
    /// <returns>How many have come above the rows that were there.</returns>
    private int TakeFirst(IReadOnlyCollection<T> rows)
    {
        var known = Items.ToList();
        Items.Clear();
        Items.AddRange(rows);
        if (!mIsRefresh || IdOf is null || known.Count == 0)
            return 0;
        var newRows = Items.FindIndex(row => Equals(IdOf(row), IdOf(known[0])));
        if (newRows >= 0)
            Items.AddRange(Unknown(known));
        return Math.Max(0, newRows);
    }

    /// <summary>A new row pushes the last one of each page onto the next.</summary>
    private IEnumerable<T> Unknown(IEnumerable<T> rows) =>
        IdOf is null ? rows : rows.ExceptBy(Items.ConvertAll(row => IdOf(row)), IdOf);

    private void Begin()
    {
        mNextRequestPageIndex = 0;
        mIsFinisheShowAllData = false;
        Request();
    }

    private void RequestMore()
    {
        if (!mIsFinisheShowAllData && !mIsRequesData && Items.Count > 0 && mList.RowCount - mList.LastVisible <= Ahead)
            Request();
    }

    private void Request() => mPlace.Ask(() =>
    {
        mIsRequesData = true;
        mRequestPage(mNextRequestPageIndex);
    }, () => Items.Count > 0, isQuiet: mIsRefresh && mNextRequestPageIndex == 0);
}

/// <summary>What all paged lists have in common.</summary>
public abstract class Pager
{
    /// <summary>The rows of a full page; a shorter one is the last.</summary>
    public const int pageItemCount = 20;
}
