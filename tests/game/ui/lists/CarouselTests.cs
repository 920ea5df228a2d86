/*
 * Drags, flicks and sends a carousel of five entries about, and checks by the position of its
 * content where it comes to rest. Open loads the sample, sets auto play and records the reports of
 * the middle item; the tests then let frames pass through the base class, some of them uneven or
 * long. At rest the content stands on a multiple of Pitch, negative for later items, so a
 * remainder of zero means that no item is caught halfway.
 */
using System.Numerics;

namespace Game.Tests.UI;

public class CarouselTests : SampleWorld
{
    private const float Pitch = 750;
    private readonly List<(int, int)> mMiddles = [];

    private UISimpleHorzontialCarouselLayoutController Open(bool isAutoPlay = false)
    {
        // The base class runs a frame while opening, before the callback is set, so mMiddles holds
        // nothing from that frame.
        var carousel = Open<UISimpleHorzontialCarouselLayoutController>("Carousel");
        carousel.SetAutoPlay(isAutoPlay);
        carousel.mOnMiddleItemShow = (middle, data) => mMiddles.Add((middle, data));
        return carousel;
    }

    /// <summary>The number on the item in the middle, which must stand there exactly.</summary>
    private static string Shown(UISimpleHorzontialCarouselLayoutController carousel) =>
        carousel.mAllSimpleCarouselLayoutItems.Single(item => Math.Abs(X(carousel) + item.Rect.Position.X) <= 1).Object.Below<Text>()
            .First().Value;

    private static float X(UISimpleHorzontialCarouselLayoutController carousel) => carousel.mContentParent.Position.X;

    [Theory, MemberData(nameof(EvenAndUneven))]
    public void It_follows_the_finger_and_a_fling_slows_down_to_an_item(int[] frames)
    {
        var carousel = Open();
        Lengths = frames;

        // The finger covers about speed * 0.2: 60 units at -300 fall back to the same item, while
        // 120 at 600 go on to the next, though that is far less than half a pitch. The last fling
        // goes back from 0 and wraps to 4.
        foreach (var (speed, expected) in new[] { (-1800, "1"), (-1800, "2"), (1800, "1"), (-300, "1"), (600, "0"), (1800, "4") })
        {
            var start = X(carousel);
            // A drag starts ten units away from the press.
            Drag(Middle, new Vector2(speed, 0), 0.2f, way => Assert.Equal(way.X - 10 * Math.Sign(speed), X(carousel) - start, 1f));
            var speeds = Watch(() => X(carousel), 1.5f);
            Assert.Equal(0, speeds[^1]);
            // Slower drags are left out, since falling back to an item may turn against the
            // finger.
            if (Math.Abs(speed) >= 1800)
                AssertSlowsDown(speed, speeds);
            Assert.Equal(expected, Shown(carousel));
            Assert.Equal(expected, $"{CurrentData(carousel)}");
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void A_flick_keeps_its_speed_however_few_frames_see_it(int frame)
    {
        var carousel = Open();
        Lengths = [frame];
        // The drag lasts 4/30 of a second, which is four frames, two, or a single one; the speed
        // must come out near 2400 even from one move.
        Assert.InRange(Flick(Middle, new Vector2(-2400, 0), () => X(carousel)), -2700, -1900);
        Pass(1);
        Assert.Equal(-Pitch, X(carousel));
    }

    [Fact]
    public void Steps_that_were_missed_are_not_made_up_for()
    {
        var carousel = Open();
        // The thirty seconds without auto play must not count: one step is done 3.2 seconds after
        // it is switched on, and the second at 3.8.
        Pass(30);
        carousel.SetAutoPlay(true);
        Pass(3.2f);
        Assert.Equal(-Pitch, X(carousel));
        Pass(0.6f);
        Assert.Equal(-2 * Pitch, X(carousel));
    }

    /// <summary>
    /// The first step by itself begins at about 5 seconds, so the two times lie just before it and
    /// within it. The order to go to 3 must win in both.
    /// </summary>
    [Theory]
    [InlineData(4.95f)]
    [InlineData(5.1f)]
    public void Sent_to_an_item_around_a_step_of_its_own_it_rests_on_an_item(float after)
    {
        var carousel = Open(isAutoPlay: true);
        Pass(after);
        carousel.MoveIndexView(3);
        Pass(0.1f);
        Assert.Equal("3", Shown(carousel));
        Pass(1);
        Assert.Equal(0, X(carousel) % Pitch);
    }

    [Fact]
    public void It_jumps_as_far_as_it_is_told_to()
    {
        var carousel = Open();
        carousel.MoveIndexView(203);
        Pass(0.2f);
        // 203 wraps to 203 % 5 = 3 among the five entries. The reset below acts at once, without a
        // frame.
        Assert.Equal(("3", (203 % 5, 3)), (Shown(carousel), mMiddles[^1]));
        carousel.ResetViewPos();
        Assert.Equal(("0", (0, 0)), (Shown(carousel), mMiddles[^1]));
    }

    private static int CurrentData(UISimpleHorzontialCarouselLayoutController carousel) =>
        UISimpleHorzontialCarouselLayoutController.CaculateDateIndex(carousel.mCurSatartItemIndex, carousel.mTotalDataCount);

    [Fact]
    public void A_finger_that_rests_before_it_lets_go_flings_nothing()
    {
        var carousel = Open();
        // Without attaching, the content stays where the finger left it: 200 less the 10 before a
        // drag starts. The 0.3 seconds of rest have to use up the speed of the move.
        carousel.mIsCanAttachToIndex = false;
        Input.Press(Middle);
        Frame();
        Input.Move(Middle - new Vector2(200, 0));
        Pass(0.3f);
        Input.Release();
        Pass(0.5f);
        Assert.Equal(-190, X(carousel), 1f);
    }

    /// <summary>
    /// Halfway between the second and third item is -1125, so -1130 goes on and -1100 goes back;
    /// likewise 380 is past 375. At -1500.8 the content is within a unit of an item and is left
    /// alone.
    /// </summary>
    [Theory]
    [InlineData(-1130, -1500)]
    [InlineData(-1100, -750)]
    [InlineData(-1500.8f, -1500.8f)]
    [InlineData(380, 750)]
    public void What_was_let_go_of_slowly_goes_to_the_nearest_item(float released, float rest)
    {
        var carousel = Open();
        carousel.DoAttachToPosition(released, 0.1f, null);
        Pass(0.2f);
        Assert.Equal(released, X(carousel), 0.01f);
        carousel.TryOpenAttachState();
        Pass(0.24f);
        // After 0.24 seconds it is still on its way, unless it had nowhere to go; 0.1 seconds
        // later it has arrived.
        Assert.Equal(rest == released, X(carousel) == rest);
        Pass(0.1f);
        Assert.Equal(rest, X(carousel), 0.01f);
    }

    [Fact]
    public void It_goes_on_by_itself_until_a_touch_holds_it()
    {
        var carousel = Open(isAutoPlay: true);
        var begins = new List<float>();
        var start = Clock.Time;
        var last = 0f;
        while (begins.Count < 3)
        {
            Frame();
            // A step begins where the content leaves a whole multiple of the pitch, so frames in
            // the middle of a move aren't counted.
            if (X(carousel) != last && last % Pitch == 0)
                begins.Add(Clock.Time - start);
            last = X(carousel);
        }
        // Each is seen a frame or two after its time.
        Assert.All(begins.Zip([5, 8.3f, 11.6f]), static begin => Assert.InRange(begin.First, begin.Second, begin.Second + 0.11f));
        Assert.Equal([(1, 1), (2, 2)], mMiddles);

        // In the middle of the third step.
        Frame();
        var taps = new List<int>();
        carousel.mOnItemClickEvent = taps.Add;
        Input.Press(Middle);
        Frame();
        var held = X(carousel);
        Assert.NotEqual(0, held % Pitch);
        // The press stops the step halfway and keeps it there for as long as it lasts. Letting go
        // counts as one click, and the content then goes on to an item.
        Pass(1);
        Assert.Equal(held, X(carousel));
        Input.Release();
        Pass(0.5f);
        Assert.Equal([0], taps);
        Assert.Equal(0, X(carousel) % Pitch);

        // One entry has nowhere to go.
        carousel.FillDataToView(1, null, 0);
        Pass(12);
        Assert.Equal(0, X(carousel));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Hidden_on_its_way_it_rests_on_an_item_when_it_shows_again(bool isStillHeld)
    {
        // The content is 490 along, past half a pitch, so item 1 is where it belongs. It is hidden
        // either while it glides there or with the finger still down, whose release then comes
        // while it is inactive.
        var carousel = Open();
        Input.Press(Middle);
        Frame();
        Input.Move(Middle - new Vector2(500, 0));
        Pass(0.2f);
        if (!isStillHeld)
            Input.Release();
        Pass(0.1f);
        Assert.NotEqual(0, X(carousel) % Pitch);
        carousel.Object.Active = false;
        Input.Release();
        Pass(1);
        carousel.Object.Active = true;
        Pass(0.5f);
        Assert.Equal("1", Shown(carousel));
    }

    [Fact]
    public void Entries_wrap_and_are_filled_again()
    {
        // Indexes wrap in both directions, -1 to 4 and 7 to 2, and a count of zero gives 0 instead
        // of a division by zero.
        Assert.Equal([4, 2, 0, 0], new[] { (-1, 5), (7, 5), (3, 0), (0, 5) }.Select(static at =>
            UISimpleHorzontialCarouselLayoutController.CaculateDateIndex(at.Item1, at.Item2)));

        var carousel = Open();
        carousel.MoveIndexView(2);
        Pass(0.3f);
        Assert.Equal("2", Shown(carousel));
        var filled = new List<(int, int)>();
        carousel.FillDataToView(3, (_, real, data) => filled.Add((real, data)), 0);
        carousel.ReflushView();
        // Filling and refreshing each call back for the first two entries, not for all three, and
        // the content starts again from 0.
        Assert.Equal([(0, 0), (1, 1), (0, 0), (1, 1)], filled);
        Assert.Equal(0, X(carousel));
    }

    /// <summary>
    /// Of a steep move of 100, the first 10 are used up before the drag starts, so 90 are scrolled.
    /// With mParent set, 30 with 100 and -30 with -100 scroll, but -30 with 100 does not.
    /// </summary>
    [Theory]
    [InlineData(false, 30, 100, 90)]
    [InlineData(false, -30, 100, 90)]
    [InlineData(false, 100, 30, 0)]
    [InlineData(true, 30, 100, 90)]
    [InlineData(true, -30, -100, 90)]
    [InlineData(true, -30, 100, 0)]
    [InlineData(true, 100, 30, 0)]
    public void Steep_drags_scroll_what_it_stands_in(bool isLinked, float x, float y, float scrolled)
    {
        var carousel = Open();
        var view = new SceneObject("view", Root);
        view.Rect.SizeDelta = new Vector2(750, 1000);
        var content = new SceneObject("content", view).Rect;
        content.SizeDelta = new Vector2(750, 3000);
        var scroll = view.Add<ScrollView>();
        scroll.Content = content;
        carousel.Object.SetParent(content.Object);
        // The carousel stands inside the scroll view in every case; the link only decides whether
        // it knows the view through mParent.
        carousel.mParent = isLinked ? scroll : null;
        var start = content.Position.Y;

        Input.Press(Middle);
        Frame();
        Input.Move(Middle + new Vector2(x, y));
        Frame();

        Assert.Equal(scrolled, Math.Abs(content.Position.Y - start), 10f);
        // The carousel keeps still only when it isn't linked and the view took the drag; when
        // linked, it moves sideways even while the view scrolls.
        Assert.Equal(!isLinked && scrolled > 0, X(carousel) == 0);
    }
}
