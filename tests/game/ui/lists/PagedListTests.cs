namespace Game.Tests.UI.Lists;

public class PagedListTests : PageWorld
{
    private static readonly HttpErrorResponse Failure = new() { code = 500, message = "" };

    private readonly List<int> mAsked = [];
    private readonly RecyclingList mList;
    private readonly Pager<int> mPager;
    private bool mIsEmpty;

    public PagedListTests()
    {
        var view = new SceneObject("List");
        view.Rect.SizeDelta = new(750, 500);
        mList = view.Add<RecyclingList>();
        mPager = new Pager<int>(mList, mAsked.Add).WithRows<UIRecordItem>(PathDefine.UIRecordItemPath, static (_, _) => { }).WithNoData(isEmpty => mIsEmpty = isEmpty);
        mPager.Restart();
    }

    [Fact]
    public void Each_page_is_asked_for_once_a_failed_one_again_and_a_short_one_is_the_last()
    {
        mPager.Take(Page(0), null);
        ScrollToEnd();
        ScrollToEnd();
        mPager.Take(null, Failure);
        Assert.Equal((20, false), (mList.RowCount, mIsEmpty));

        ScrollToEnd();
        mPager.Take(Page(1, 19), null);
        Assert.Equal(19, mList.LastVisible);
        ScrollToEnd();

        Assert.Equal([0, 1, 1], mAsked);
        Assert.Equal(Enumerable.Range(0, 39), mPager.Items);
    }

    [Fact]
    public void A_later_page_that_is_under_way_is_not_taken_for_the_first()
    {
        mPager.Take(Page(0), null);
        ScrollToEnd();

        mPager.Restart();
        mPager.Take(Page(1), null);
        mPager.Take(Page(0, 3), null);
        mPager.Take(Page(5), null);

        Assert.Equal([0, 1, 0], mAsked);
        Assert.Equal([0, 1, 2], mPager.Items);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_first_page_that_is_empty_or_fails_says_so_until_rows_come(bool fails)
    {
        mPager.Take(null, fails ? Failure : null);
        ScrollToEnd();
        Assert.Equal((true, 1), (mIsEmpty, mAsked.Count));

        mPager.Restart();
        mPager.Take(Page(0), null);
        Assert.False(mIsEmpty);
    }

    private static List<int> Page(int number, int rows = Pager.pageItemCount) => [.. Enumerable.Range(number * Pager.pageItemCount, rows)];

    private void ScrollToEnd()
    {
        foreach (var share in new[] { 0.1f, 0 })
        {
            mList.Object.Get<ScrollView>()!.Position = new(0, share);
            Frames(1);
        }
    }
}
