/*
 * Turns wheels of numbers by finger, by mouse wheel and by code, and checks that they follow,
 * coast and come to rest on an entry. Content positions are read through Y, and Chosen gives the
 * number on the middle line. Input takes effect only in the frames that follow it, so each gesture
 * is followed by Frame, Pass or Watch before anything is compared. At position 0 the wheel shows
 * entry 2 of 24, from which the expected numbers are counted.
 */
using System.Numerics;

namespace Game.Tests.UI;

public class WheelTests : SampleWorld
{
    private const float Distance = 100;

    /// <summary>On the first of the two wheels.</summary>
    private static new Vector2 Middle => SampleWorld.Middle - new Vector2(105, 0);

    private VerticalLoopCircle Open() => Open<VerticalLoopCircle>("Wheels");

    private static float Y(BaseLoopCircle wheel) => wheel.ContentRectrans!.Position.Y;

    /// <summary>The number that stands exactly on the middle line.</summary>
    private static string Chosen(BaseLoopCircle wheel) =>
        wheel.ContentRectrans!.Object.Children.Single(item => Math.Abs(item.Rect.Position.Y + Y(wheel)) < 0.01f).Below<Text>()
            .First().Value;

    [Theory, MemberData(nameof(EvenAndUneven))]
    public void It_follows_the_finger_coasts_on_and_rests_on_an_entry(int[] frames)
    {
        var wheel = Open();
        Lengths = frames;
        foreach (var speed in new[] { 900, 120, -900, -1000, 300 })
        {
            var start = Y(wheel);
            // Up to ten units it is no drag yet.
            Drag(Middle, new Vector2(0, speed), 0.3f, way => Assert.Equal(Math.Abs(way.Y) < 10 ? 0 : way.Y, Y(wheel) - start, 3.1f));
            var speeds = Watch(() => Y(wheel), 1.5f);
            Assert.Equal(0, speeds[^1]);
            // Slow drags barely coast and are checked only for where they stop.
            if (Math.Abs(speed) >= 900)
                AssertSlowsDown(speed, speeds);
            // Adding 24 keeps the remainder from going negative: at -300 it is (-3 + 26) % 24 =
            // 23.
            Assert.Equal($"{((int)(Y(wheel) / Distance) + 2 + 24) % 24}", Chosen(wheel));
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void A_flick_keeps_its_speed_and_goes_as_far_however_few_frames_see_it(int frame)
    {
        var wheel = Open();
        Lengths = [frame];
        Assert.InRange(Flick(Middle, new Vector2(0, 1050), () => Y(wheel)), 750, 1100);
        Pass(1);
        // The flick ends on the same entry for each frame length.
        Assert.Equal(3 * Distance, Y(wheel));
    }

    [Fact]
    public void A_long_frame_moves_half_the_view_and_the_next_ones_the_rest()
    {
        var wheel = Open();
        Input.Press(Middle);
        Frame();
        // The finger jumps 400 units in one frame, but the content moves 150 at most per frame and
        // catches up in the third. The step to 402 is too small to be followed; at 404 the content
        // makes up for it.
        foreach (var (finger, expected) in new[] { (400, 150), (400, 300), (400, 400), (402, 400), (404, 404) })
        {
            Input.Move(Middle + new Vector2(0, finger));
            Frame();
            Assert.Equal(expected, Y(wheel), 0.01f);
        }
    }

    [Fact]
    public void The_first_move_sets_the_speed_and_coasting_keeps_most_of_it()
    {
        var wheel = Open();
        // Without snapping, nothing but the coasting itself changes the speed measured below.
        wheel.IsAdsobent = false;
        Drag(Middle, new Vector2(0, 1500), 1 / 30f, _ => Assert.Equal(524, wheel.MoveSpeedY, 0.5f));
        var speed = wheel.MoveSpeedY;
        Frame();
        // One frame of coasting leaves 0.844 of the speed, here about 442 of 524.
        Assert.Equal(0.844f, wheel.MoveSpeedY / speed, 0.001f);
    }

    [Fact]
    public void A_touch_holds_it_and_hiding_ends_its_run()
    {
        var wheel = Open();
        Drag(Middle, new Vector2(0, 1200), 0.2f);
        Input.Press(Middle);
        Frame();
        var held = Y(wheel);
        Pass(0.5f);
        // The finger holds the wheel even between two entries; it snaps only after the release.
        Assert.Equal(held, Y(wheel));
        Input.Release();
        Pass(0.5f);
        Assert.Equal(0, Y(wheel) % Distance);

        Drag(Middle, new Vector2(0, 1200), 0.2f);
        wheel.Object.Active = false;
        wheel.Object.Active = true;
        var shown = Y(wheel);
        Frame();
        // Hiding clears the speed, so in the first frame after showing the wheel doesn't move on.
        Assert.Equal(0, wheel.MoveSpeedY);
        Assert.Equal(shown, Y(wheel));
        Pass(0.1f);
        wheel.Object.Active = false;
        wheel.Object.Active = true;
        // Hidden again a little later, it must still find its way onto an entry.
        Pass(0.5f);
        Assert.Equal(0, Y(wheel) % Distance);

        Drag(Middle, new Vector2(0, 1200), 0.2f);
        // Filling during the run ends it: the wheel is back at 0 and doesn't coast on.
        wheel.RefillData(24, 0);
        Pass(0.5f);
        Assert.Equal((0, "2"), (Y(wheel), Chosen(wheel)));
    }

    [Fact]
    public void The_mouse_wheel_turns_it_entry_by_entry()
    {
        var wheel = Open();
        Input.Move(Middle);
        // A turn of -0.7 counts as a whole entry. From place 2, a turn of 3 leads to -1, which
        // shows number 1.
        foreach (var (steps, place, number) in new[] { (-1f, 1, "3"), (-0.7f, 2, "4"), (3, -1, "1") })
        {
            Input.Turn(new Vector2(0, steps));
            Pass(0.5f);
            Assert.Equal((place * Distance, number), (Y(wheel), Chosen(wheel)));
        }
        // Quick steps count from where the last one leads.
        Input.Turn(-Vector2.UnitY);
        Frame();
        // The first turn is still under way from -1 to 0. Counted from its goal, the second leads
        // to 1 and number 3.
        Input.Turn(-Vector2.UnitY);
        Pass(0.5f);
        Assert.Equal("3", Chosen(wheel));
    }

    [Fact]
    public void A_wheel_on_its_side_turns_by_the_finger_and_by_itself()
    {
        const float distance = 190;
        var wheel = Open<HorizontialLoopCircle>("Wheels");
        var middle = SampleWorld.Middle - new Vector2(0, 240);
        float X() => wheel.ContentRectrans!.Position.X;
        string Shown() => wheel.ContentRectrans!.Object.Children.Single(item => Math.Abs(item.Rect.Position.X + X()) < 0.01f).Below<Text>()
            .First().Value;

        Drag(middle, new Vector2(-900, 0), 0.15f);
        Pass(1);
        Assert.Equal((-2 * distance, "4"), (X(), Shown()));
        // After a longer drag a finger at rest flings nothing.
        Drag(middle, new Vector2(-900, 0), 0.3f);
        Assert.Equal(0, wheel.MoveSpeedX);
        Pass(0.5f);
        // The 270 units of this drag lead from -380 to about -650, and the nearest entry is at
        // -570.
        Assert.Equal((-3 * distance, "5"), (X(), Shown()));

        wheel.DoMoveToIndex(3);
        // The finger has no effect while the wheel moves by itself: it still reaches 570, and
        // dragging is enabled again afterwards.
        Drag(middle, new Vector2(-900, 0), 0.15f);
        Pass(0.5f);
        Assert.Equal((3 * distance, "23", true), (X(), Shown(), wheel.mIsDragEnable));
    }

    /// <summary>
    /// At exactly half the distance the lower position wins: 150 goes to 100 and -150 to -200.
    /// </summary>
    [Theory]
    [InlineData(149, 100)]
    [InlineData(151, 200)]
    [InlineData(150, 100)]
    [InlineData(-120, -100)]
    [InlineData(-150, -200)]
    [InlineData(-200, -200)]
    public void It_snaps_to_the_nearest_entry(float from, float to)
    {
        var wheel = Open();
        var moves = 0;
        wheel.OnItemMovingAct = () => moves++;
        wheel.ContentRectrans!.SetAnchorPosY(from);
        wheel.AutoAdsorbentItem(false);
        Pass(0.2f);
        Assert.Equal(to, Y(wheel));
        // The count doesn't depend on the distance; it is the same when the wheel starts on an
        // entry at -200.
        Assert.Equal(5, moves);
    }
}
