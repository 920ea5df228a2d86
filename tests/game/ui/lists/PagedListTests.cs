/*
 * Checks how a pager loads rows page by page into a recycling list, with the test playing the
 * server. The pager calls Ask, which only notes the page and its inquiry; a test then scrolls,
 * restarts or refreshes, and answers any request when it likes, with rows or with a failure.
 * Requests are numbered in the order they were asked, across both lists. The constructor already
 * restarts the pager, so request 0, for page 0, is open when a test begins.
 */
namespace Game.Tests.UI.Lists;

public class PagedListTests : PageWorld
{
    private static readonly HttpErrorResponse Failure = new() { code = 500, message = "" };

    private readonly List<int> mAsked = [];
    /// <summary>
    /// Runs parallel to mAsked: the same index gives the page and the inquiry of one request. Ask
    /// must add to both.
    /// </summary>
    private readonly List<Inquiry> mInquiries = [];
    private readonly RecyclingList mList;
    private readonly Pager<int> mPager;
    private bool mIsEmpty;
    /// <summary>
    /// The next request AnswerFrom will answer. Answer doesn't move it, so a test that used both
    /// would answer requests twice.
    /// </summary>
    private int mAnswered;

    public PagedListTests()
    {
        var view = new SceneObject("List");
        view.Rect.SizeDelta = new(750, 500);
        mList = view.Add<RecyclingList>();
        mPager = new Pager<int>(mList, Ask) { IdOf = static row => row }
            .WithRows<UIRecordItem>(PathDefine.UIRecordItemPath, static (_, _) => { })
            .WithNoData(isEmpty => mIsEmpty = isEmpty);
        mPager.Restart();
    }

    [Fact]
    public void Each_page_is_asked_for_once_a_failed_one_again_and_a_short_one_is_the_last()
    {
        Answer(0, Page(0));
        ScrollToEnd();
        // The request for page 1 is still open, so scrolling again must not send a second one.
        ScrollToEnd();
        Answer(1, null);
        Assert.Equal((20, false), (mList.RowCount, mIsEmpty));

        ScrollToEnd();
        Answer(2, Page(1, 19));
        // The new rows come in below and don't move the reader, who still has row 19 as the last
        // in view.
        Assert.Equal(19, mList.LastVisible);
        // Page 1 held 19 rows instead of 20, so the end is known and nothing more is asked for.
        ScrollToEnd();

        Assert.Equal([0, 1, 1], mAsked);
        Assert.Equal(Enumerable.Range(0, 39), mPager.Items);
    }

    /// <summary>Answers don't say which page they hold.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_late_answer_is_not_taken_for_the_first_page(bool isLeft)
    {
        Answer(0, Page(0));
        ScrollToEnd();

        if (isLeft)
            mPager.Clear();
        mPager.Restart();
        // This answers the request sent before the restart. Its rows are dropped, and only those
        // of request 2 arrive.
        Answer(1, Page(1));
        Answer(2, Page(0, 3));

        Assert.Equal([0, 1, 0], mAsked);
        Assert.Equal([0, 1, 2], mPager.Items);
    }

    [Fact]
    public void A_first_page_that_is_empty_says_so_until_rows_come_and_one_that_fails_says_that()
    {
        Answer(0, []);
        ScrollToEnd();
        Assert.Equal((true, 1), (mIsEmpty, mAsked.Count));

        mPager.Restart();
        Answer(1, null);
        // A failure is not the same as an empty list: the notice for no data goes and a retry
        // object is there instead.
        Assert.False(mIsEmpty);
        Assert.NotNull(mList.Object.FindBelow("onRetry"));

        mPager.Restart();
        Answer(2, Page(0));
        Assert.Equal((false, 20), (mIsEmpty, mList.RowCount));
    }

    [Fact]
    public void Rows_that_could_not_be_refreshed_are_asked_for_again_by_scrolling()
    {
        Answer(0, Page(0));
        mPager.Restart();
        Answer(1, null);
        // After the failed restart, scrolling asks for page 0 again and not for page 1.
        ScrollToEnd();
        Answer(2, Page(0));
        ScrollToEnd();

        Assert.Equal([0, 0, 0, 1], mAsked);
    }

    /// <summary>One new row, more than a page of them, and rows that are no longer there.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(25, 0)]
    [InlineData(0, 5)]
    public void A_refresh_leaves_the_reader_at_his_row(int newRows, int goneRows)
    {
        var rows = Enumerable.Range(0, 70);
        AnswerFrom(rows);
        ScrollToEnd();
        AnswerFrom(rows);
        var read = mPager.Items[mList.LastVisible];

        mPager.Refresh();
        // With 25 new rows, row 19 moves to index 44, which is on page 2, so the refresh has to
        // load three pages to find it again. With 5 rows gone it moves to index 14.
        AnswerFrom(Enumerable.Range(-newRows, newRows).Concat(rows.Skip(goneRows)));

        Assert.Equal(read, mPager.Items[mList.LastVisible]);
        Assert.Equal(Enumerable.Range(goneRows - newRows, mPager.Items.Count), mPager.Items);
    }

    [Fact]
    public void A_refresh_waits_for_the_page_that_is_on_its_way()
    {
        Answer(0, Page(0));
        ScrollToEnd();
        mPager.Refresh();
        // The open page is still taken; only then does the refresh ask for pages 0 and 1 anew.
        Answer(1, Page(1));
        Assert.Equal(Enumerable.Range(0, 40), mPager.Items);
        Answer(2, [-1, .. Page(0, 19)]);
        Answer(3, [19, .. Page(1, 19)]);

        Assert.Equal([0, 1, 0, 1], mAsked);
        Assert.Equal(-1, mPager.Items[0]);
    }

    [Fact]
    public void A_row_that_a_new_one_has_pushed_onto_the_next_page_comes_once_and_reading_goes_on()
    {
        Answer(0, Page(0));
        ScrollToEnd();
        // Row 19 is known by its id and left out, so this page adds only 19 rows. It came with 20,
        // though, and so doesn't count as the last.
        Answer(1, [19, .. Page(1, 19)]);
        ScrollToEnd();
        Answer(2, [39, .. Page(2, 19)]);
        ScrollToEnd();

        Assert.Equal([0, 1, 2, 3], mAsked);
        Assert.Equal([.. Page(0), .. Page(1, 19), .. Page(2, 19).Prepend(39)], mPager.Items);
    }

    private static List<int> Page(int number, int rows = Pager.pageItemCount) => [.. Enumerable.Range(number * Pager.pageItemCount, rows)];

    /// <summary>
    /// Stands in for the sending of a request. It needs Inquiry.Sending to be set while the pager
    /// calls it, and throws otherwise.
    /// </summary>
    private void Ask(int page)
    {
        mAsked.Add(page);
        mInquiries.Add(Inquiry.Sending!);
        Inquiry.Sending!.Add();
    }

    /// <summary>Answers one of the requests; without rows it has failed.</summary>
    private void Answer(int request, List<int>? rows)
    {
        var error = rows is null ? Failure : null;
        mInquiries[request].HandOut(() => mPager.Take(rows, error), error);
    }

    /// <summary>Answers all that is asked for from these rows.</summary>
    private void AnswerFrom(IEnumerable<int> rows)
    {
        // The count is read anew in each round, so requests that an answer sets off are answered
        // too.
        for (; mAnswered < mAsked.Count; mAnswered++)
            Answer(mAnswered, [.. rows.Skip(mAsked[mAnswered] * Pager.pageItemCount).Take(Pager.pageItemCount)]);
    }

    private void ScrollToEnd()
    {
        // Stopping at 0.1 first makes the position change even if the list is already at its end.
        foreach (var share in new[] { 0.1f, 0 })
        {
            mList.Object.Get<ScrollView>()!.Position = new(0, share);
            Frames(1);
        }
    }
}
