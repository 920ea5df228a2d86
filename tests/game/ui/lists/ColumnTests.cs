/*
 * Drives two stacked lists with simulated drags and passing time, and reads back their positions,
 * indices and alpha. The first test mirrors the row events of a recycling list in a sorted
 * dictionary and compares it with a fixed grid of rows. The second feeds a news column one item
 * per call and follows its content as it slides up. Values are read after the Drag, Watch or Pass
 * that lets time run.
 */
using System.Numerics;
using Game.Samples;

namespace Game.Tests.UI;

/// <summary>The list that stacks its rows upward, and the column of news.</summary>
public class ColumnTests : SampleWorld
{
    private const float Step = 90;

    [Theory, MemberData(nameof(EvenAndUneven))]
    public void A_list_makes_only_the_rows_in_view_and_stops_at_its_ends(int[] frames)
    {
        var list = Open<UIVerticalLoopScrollView>("Rows");
        Lengths = frames;
        // Add throws on an index that is already there, so a row made twice without a removal in
        // between fails the test.
        var rows = new SortedDictionary<int, LayoutRect>();
        list.mOnItemCreateEvent += (row, index) => rows.Add(index, row);
        list.mOnItemRemoveEvent += (_, index) => rows.Remove(index);
        list.RefillCells(20, 0, 0);

        void Check()
        {
            Assert.Equal(Enumerable.Range(rows.Keys.First(), rows.Count), rows.Keys);
            // Row 0 stands at -210 in the content, row 3 at -210 + 3 * 90 = 60.
            Assert.All(rows, row => Assert.Equal(-210 + row.Key * Step, row.Value.Position.Y, 0.01f));
            Assert.InRange(rows.Count, 6, 8);
            Assert.True(list.mContent.Position.Y + rows.Values.Last().Position.Y >= 200
                && list.mContent.Position.Y + rows.Values.First().Position.Y <= -200);
        }

        Drag(Middle, new Vector2(0, -900), 0.3f, way =>
        {
            // The content trails the finger by 10 units: after a way of -200 it stands at -190.
            Assert.Equal(way.Y + 10, list.mContent.Position.Y, 3.1f);
            Check();
        });
        var speeds = Watch(() => list.mContent.Position.Y, 3);
        Assert.True(speeds[0] < -500);
        Assert.Equal(0, speeds[^1]);
        Check();

        // The last row stops at the top, the first one at the bottom.
        for (var i = 0; i < 4; i++)
            Drag(Middle + new Vector2(0, 200), new Vector2(0, -1500), 0.3f);
        // Row 19 lies at -210 + 19 * 90 = 1500 in the content, so the content has come to -1290
        // when that row stands at 210.
        Assert.Equal((19, 250 - 40), (rows.Keys.Last(), (int)MathF.Round(list.mContent.Position.Y + rows.Values.Last().Position.Y)));
        for (var i = 0; i < 5; i++)
            Drag(Middle - new Vector2(0, 200), new Vector2(0, 1500), 0.4f);
        Pass(2);
        Assert.Equal((0, 40 - 250), (rows.Keys.First(), (int)MathF.Round(list.mContent.Position.Y + rows.Values.First().Position.Y)));
    }

    [Fact]
    public void News_come_in_below_slide_up_fade_and_are_used_again()
    {
        var column = Open<UIBarrageVerticalLayoutController>("News");
        var heights = new[] { 40f, 60f };
        var shown = new List<int>();
        column.InitialedLayout(column.BarrageLayoutItemPrefab!, null, null, static _ => 0.1f, null, null);
        column.OnCurShowBarrageItemIndexChange = shown.Add;
        // The start is index 3, which gets heights[0] = 40; index 4 gets heights[1] = 60.
        column.FillBarrageData(5, 3, static index => index, index => heights[(index + 1) % 2]);
        // The fill itself brings in the first item. Until that has slid in, another one is refused
        // and leaves no entry in shown.
        Assert.False(column.ShowNextBarrageItem());
        Pass(0.5f);
        Assert.Equal(40, column.mContent.Position.Y);

        Assert.True(column.ShowNextBarrageItem());
        Assert.Equal(new(4, 4, 60, -50), column.LastShowLayoutItemRecord);
        Pass(0.5f);
        // 40 for the first item, a gap of 10 and 60 for the second.
        Assert.Equal(110, column.mContent.Position.Y);
        for (var i = 0; i < 20; i++)
        {
            column.ShowNextBarrageItem();
            Pass(0.5f);
        }
        // 22 items have come in: one by the fill, one above and 20 in the loop. The last has index
        // 3 + 21 = 24, which is entry 24 % 5 = 4.
        Assert.Equal((24, 4), (column.LastShowLayoutItemRecord!.Index, column.LastShowLayoutItemRecord.RealIndex));
        // The callback counts from 0, whatever index the fill starts at.
        Assert.Equal(Enumerable.Range(0, 22), shown);
        Assert.InRange(column.mContent.Object.Children.Count, 8, 12);

        float AlphaAt(float y)
        {
            var item = (NumberedNews)column.ActiviteBarrageItems.MinBy(item =>
                Math.Abs(item.Rect.LocalPosition.Y + column.mContent.LocalPosition.Y - y))!;
            return item.Object.Get<CanvasGroup>()!.Alpha;
        }
        Assert.Equal(1, AlphaAt(0));
        Assert.InRange(AlphaAt(240), 0.5f, 0.72f);

        column.Object.Active = false;
        Assert.Empty(column.ActiviteBarrageItems);
        // Hiding sends the column back to the start index given to the fill.
        Assert.Equal(3, column.GetNextShowItemIndex());
    }
}
