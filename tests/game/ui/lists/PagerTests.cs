/*
 * Drags a looping pager of full-width pages and checks where it comes to rest and which changes it
 * reports. Open subscribes to the index event and collects its pairs in mCurrent; Shown reads the
 * text of the page at the centre. A turn is finished only some time after the finger lets go, so
 * the tests pass time before they look.
 */
using System.Numerics;

namespace Game.Tests.UI;

public class PagerTests : SampleWorld
{
    private readonly List<(int, int)> mCurrent = [];

    private SimpleHorizontialDragLoopCircle Open()
    {
        var pager = Open<SimpleHorizontialDragLoopCircle>("Pager");
        pager.OnCurrentIndexChangeEvent += (view, data) => mCurrent.Add((view, data));
        return pager;
    }

    /// <summary>
    /// Single throws unless exactly one page stands precisely in the centre, so this also proves
    /// that the pager is at rest.
    /// </summary>
    private static string Shown(SimpleHorizontialDragLoopCircle pager) =>
        pager.AllInitialedLayoutItems.Single(item => item.Rect.Position.X + pager.Content.Position.X == 0).Object.Below<Text>()
            .First().Value;

    [Theory, MemberData(nameof(EvenAndUneven))]
    public void It_follows_the_finger_half_a_page_and_turns_to_the_next(int[] frames)
    {
        var pager = Open();
        Lengths = frames;
        // At 900 units a second the finger goes about 297 units in 0.33 seconds, enough to turn.
        // At 400 it goes 132 and the page springs back. At 3000 it would go 990, but the content
        // is held at 351 and turns by one page only.
        foreach (var (speed, expected) in new[] { (900, "4"), (-900, "0"), (-900, "1"), (-400, "1"), (-3000, "2") })
        {
            var start = pager.Content.Position.X;
            Drag(Middle, new Vector2(speed, 0), 0.33f, way =>
                Assert.Equal(Math.Clamp(way.X - 10 * Math.Sign(speed), -351, 351), pager.Content.Position.X - start, 1f));
            Pass(0.5f);
            Assert.Equal(expected, Shown(pager));
        }
        // Four pairs for five drags: springing back reports nothing. The view index goes below
        // zero while the data index wraps to 4.
        Assert.Equal([(-1, 4), (0, 0), (1, 1), (2, 2)], mCurrent);
        Assert.True(pager.AllInitialedLayoutItems.Count + pager.AllRecycleLayoutItems.Count <= 3);
    }

    [Fact]
    public void It_is_filled_around_any_page()
    {
        var pager = Open();
        pager.FillData(4, 2);
        Assert.Equal("2", Shown(pager));
        pager.FillData(3, 2);
        // Filling again around the same page reports no second change.
        Assert.Equal([(2, 2)], mCurrent);
        Assert.Equal(2, pager.AllInitialedLayoutItems.Count);

        pager.FillData(0, 0);
        Assert.Equal((0, 0), mCurrent[^1]);
        Assert.Empty(pager.AllInitialedLayoutItems);
        pager.FillData(1, 0);
        var drags = 0;
        pager.OnDragEvent += _ => drags++;
        // A single page stays where it is, though the drag events are still raised.
        Drag(Middle, new Vector2(900, 0), 0.3f);
        Assert.Equal((0, true), (pager.Content.Position.X, drags > 0));
    }

    [Fact]
    public void Hidden_while_it_turns_it_shows_again_with_its_page_in_place()
    {
        var pager = Open();
        Drag(Middle, new Vector2(-900, 0), 0.3f);
        Pass(0.1f);
        Assert.NotEqual(0, pager.Content.Position.X % 712);
        pager.Object.Active = false;
        Pass(1);
        pager.Object.Active = true;
        // The turn was cut off before its end, so the old page remains the current one and no
        // change is reported.
        Assert.Equal("0", Shown(pager));
        Assert.Empty(mCurrent);
    }
}
