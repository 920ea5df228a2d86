/*
 * Rolls reels of recycled entries by a given number of places and checks the path, the final
 * entries and the refusals. An entry has a fixed place in the content for its data index, and the
 * content moves past the window while a small ring of items is reused for the indices that come
 * into view. The helpers read that ring from the children of the content, so their order there
 * matters. Rolls take time, so the tests step frames until the end callback or IsScrolling tells
 * that one is over.
 */
namespace Game.Tests.UI;

public class ReelTests : SampleWorld
{
    private const float Distance = 160;

    private VerticalLoopCircleTween Open() => Open<VerticalLoopCircleTween>("Reels");

    /// <summary>
    /// Evaluated lazily, so each use reads the children as they are at that moment, from the lowest
    /// index to the highest.
    /// </summary>
    private static IEnumerable<LoopCircleItem> Ring(BaseLoopCircle reel) =>
        reel.ContentRectrans!.Object.Children.Select(static child => child.Get<LoopCircleItem>()!);

    private static int[] Indices(BaseLoopCircle reel) => [.. Ring(reel).Select(static item => item.DataIndex)];

    private static IEnumerable<int> Rows(VerticalLoopCircleTween reel)
    {
        // Called before the lookups by row, which run only when the caller goes through the
        // result.
        reel.GetAllVisibleLoopItems();
        return Enumerable.Range(0, 3).Select(row => reel.GetVisibleLoopItemByIndex(row)!.DataIndex);
    }

    [Theory, MemberData(nameof(EvenAndUneven))]
    public void It_rolls_evenly_and_rests_on_an_entry(int[] frames)
    {
        var reel = Open();
        Lengths = frames;
        var content = reel.ContentRectrans!;
        var ends = 0;
        reel.RollViewEx(LoopViewShowDirection.Down, 60, 2.5f, false, () => ends++);
        // The frame in which the roll ends leaves the loop unchecked; the exact position is tested
        // after it.
        for (var time = Frame(); ends == 0; time += Frame())
        {
            var share = Math.Min(time / 2.5f, 1);
            // An ease-in and ease-out curve: halfway through the time, (3 - 1) * 0.25 = 0.5 of the
            // 9600 units are done.
            Assert.Equal(60 * Distance * (3 - 2 * share) * share * share, content.Position.Y, 1f);
            AssertFilled(reel);
        }
        Assert.Equal(60 * Distance, content.Position.Y);
        Assert.False(reel.IsScrolling);
        // At rest at 0 the middle row is entry 2, so 60 places further it is 62.
        Assert.Equal([61, 62, 63], Rows(reel));

        reel.RollViewEx(LoopViewShowDirection.Up, -67, 1);
        Pass(1.3f);
        // 61 - 67 = -6: data indices run on below zero and are not wrapped.
        Assert.Equal([-6, -5, -4], Rows(reel));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Each entry stands where it belongs, and none is missing in the window, which shows three and the gaps between them.
    /// </summary>
    private static void AssertFilled(VerticalLoopCircleTween reel)
    {
        var indices = Indices(reel);
        Assert.Equal(Enumerable.Range(indices[0], 5), indices);
        // Entry 2 is at 0 and entry 62 at -9600, which the content offsets when it stands at 9600.
        Assert.All(Ring(reel), item => Assert.Equal((2 - item.DataIndex) * Distance, item.Rect.Position.Y, 0.1f));
        var heights = Ring(reel).Select(item => reel.ContentRectrans!.Position.Y + item.Rect.Position.Y).ToList();
        // The outer items must reach at least 150 units from the centre on both sides, or a gap
        // would show in the window.
        Assert.True(heights[0] >= Distance - 10 && heights[^1] <= 10 - Distance);
    }

    [Fact]
    public void It_may_swing_back_before_it_rolls_and_beyond_its_end()
    {
        var reel = Open();
        // Over 9600 units the curve dips to -0.02, about -192, and overshoots to 1.01, about 96
        // beyond the end.
        reel.mTweenAnimationCurve = new Curve(new(0, 0), new(0.1f, -0.02f), new(0.9f, 1.01f), new(1, 1));
        reel.RollViewEx(LoopViewShowDirection.Down, 60, 2.5f);
        var (lowest, highest) = (0f, 0f);
        while (reel.IsScrolling)
        {
            Frame();
            AssertFilled(reel);
            (lowest, highest) = (Math.Min(lowest, reel.ContentRectrans!.Position.Y), Math.Max(highest, reel.ContentRectrans.Position.Y));
        }
        Assert.True(lowest < -150 && highest > 60 * Distance + 50);
        Assert.Equal([61, 62, 63], Rows(reel));
    }

    [Fact]
    public void One_roll_at_a_time_until_it_is_stopped()
    {
        var reel = Open();
        var ends = new List<string>();
        // A roll by no places calls back at once, without a frame in between.
        reel.RollViewEx(LoopViewShowDirection.Down, 0, 1, false, () => ends.Add("nothing to do"));
        Assert.Equal(["nothing to do"], ends);
        reel.RollViewEx(LoopViewShowDirection.Down, 5, 1, false, () => ends.Add("first"));
        // Refused because the first roll is still running, so the direction stays Down and this
        // callback is never called.
        reel.RollViewEx(LoopViewShowDirection.Up, -5, 1, false, () => ends.Add("second"));
        Pass(0.5f);
        // Stops the roll where it is, without its end callback: ends keeps its single entry.
        reel.ResetView();
        var stopped = reel.ContentRectrans!.Position;
        Pass(1);
        Assert.Equal(stopped, reel.ContentRectrans.Position);
        Assert.Single(ends);
        Assert.False(reel.IsScrolling);
        Assert.Equal(LoopViewShowDirection.Down, reel.Direction);

        reel.RefillData(20, 0);
        Assert.Equal([0, 1, 2, 3, 4], Indices(reel));
        Assert.Equal(0, reel.ContentRectrans.Position.Y);
    }

    [Fact]
    public void The_ring_is_as_long_as_it_must_be()
    {
        var reel = Open();
        var made = 0;
        var gone = new List<int>();
        reel.OnItemCreateAct = (_, _) => made++;
        reel.OnItemRemoveAct = (_, item) => gone.Add(item.DataIndex);

        // Fills the reel anew and returns the item positions in units of the entry distance, from
        // top to bottom.
        float[] Fill(int show, int count)
        {
            reel.ShowRectItemCount = show;
            reel.RefillData(count, 3);
            return [.. Ring(reel).Select(static item => item.Rect.Position.Y / Distance)];
        }

        // Three shown entries need a ring of five. With fewer entries than that, the ring has just
        // one item for each, and an even number stands around the centre at half distances.
        Assert.Equal([2, 1, 0, -1, -2], Fill(3, 5));
        Assert.Equal([1.5f, 0.5f, -0.5f, -1.5f], Fill(5, 4));
        Assert.Empty(Fill(3, 0));
        Assert.Equal([4, 3, 2, 1, 0], gone);
        Assert.Equal([0.5f, -0.5f], Fill(3, 2));
        // Items left from the fill before are reused, so only the last fill, which follows an
        // empty reel, makes new ones.
        Assert.Equal(2, made);
        Assert.Equal(2, reel.AllLoopCircleItems.Count);
    }

    [Fact]
    public void On_its_side_it_goes_round_or_stops_at_half_its_length()
    {
        var round = Open<HorizontialLoopCircleTween>("Strips");
        var bounded = Root.Below<HorizontialHalfLoopCircleTween>().Single();
        var ends = 0;
        round.RollViewEx(LoopViewShowDirection.Left, 7, 0.5f);
        bounded.RollViewEx(LoopViewShowDirection.Right, -7, 0.5f);
        Pass(0.6f);
        Assert.Equal([-8, -7, -6, -5, -4], Indices(round));
        // The bounded strip has four entries and goes no further than two places, so the roll by
        // seven is cut short.
        Assert.Equal([0, 1, 2, 3], Indices(bounded));
        // It already stands at its limit: the roll moves nothing and calls back at once.
        bounded.RollViewEx(LoopViewShowDirection.Right, -1, 0.5f, false, () => ends++);
        Assert.Equal((-2 * bounded.ItemDistance, 1, false), (bounded.ContentRectrans!.Position.X, ends, bounded.IsScrolling));
    }

    [Fact]
    public void What_leads_the_wrong_way_is_logged()
    {
        var reel = Open();
        reel.RollViewEx(LoopViewShowDirection.Left, 3, 1);
        reel.RollView(LoopViewShowDirection.Down, -100, 1);
        Assert.False(reel.IsScrolling);
        // An offset with the wrong sign is logged and turned round, so 3 upwards becomes -3. Zero
        // fits either direction and logs nothing.
        Assert.Equal((-3, 2, 0), (reel.GetContentOffset(LoopViewShowDirection.Up, 3), reel.GetContentOffset(LoopViewShowDirection.Down, -2),
            reel.GetContentOffset(LoopViewShowDirection.Left, 0)));
        Assert.True(reel.CheckContentOffsetAvailable(LoopViewShowDirection.Right, 0));
        Assert.Null(reel.GetVisibleLoopItemByIndex(9));
        // Errors are compared in order, so the calls above must keep theirs.
        Assert.Equal(["RollViewEx  Fail,direction= Left", "显示下面的内容的偏移要大于0", "显示上面的视图 偏移应该为小于0", "显示下面的视图 偏移应该为大于0",
            "获取可见项失败 没有这个索引:9 对应的项 "], Errors);
    }
}
