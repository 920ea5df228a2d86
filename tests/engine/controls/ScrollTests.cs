/*
 * Checks the scroll view under drags, flicks, wheel and direct positions, alone and inside another
 * view. View builds one with content of a given length, and Offset reads how far it has scrolled
 * in units. Position runs the other way, from 1 at the start to 0 at the end. The first 10 units
 * of a drag go to recognising it, so a drag scrolls 10 less than the finger moves.
 */
using System.Numerics;

namespace Engine.Tests;

public class ScrollTests : Stage
{
    private ScrollView View(SceneObject? parent = null, float length = 3000, bool horizontal = false, float y = 0, float size = 600)
    {
        var node = Node("view", parent, y: y, width: 600, height: size);
        var content = Node("content", node, width: horizontal ? length : 600, height: horizontal ? size : length);
        var view = node.Add<ScrollView>();
        view.Content = content.Rect;
        view.Horizontal = horizontal;
        view.Vertical = !horizontal;
        // Comes after content and direction are set, as it places the one by the other.
        view.HangContent();
        return view;
    }

    private static float Offset(ScrollView view) => view.Horizontal ? view.Measure().Offset.X : view.Measure().Offset.Y;

    [Fact]
    public void The_content_stays_under_the_finger()
    {
        var view = View();
        Assert.Equal(new Vector2(0, 1), view.Position);
        Drag(Vector2.Zero, new Vector2(0, 40), 5);
        // Five steps of 40 less the first 10 make 190. Move takes a place and not a step, so 70
        // then leads back to 60.
        Assert.Equal(190, Offset(view), 0.1f);
        Move(0, 70);
        Assert.Equal(60, Offset(view), 0.1f);
        // The finger rests before it lifts, so no speed is left to glide with.
        Frames(10);
        Release();
        Frames(10);
        Assert.Equal(60, Offset(view), 0.1f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_flick_glides_on_just_as_far_when_frames_drop(int drop)
    {
        var view = View(length: 9000);
        Drag(Vector2.Zero, new Vector2(0, 50), 4);
        Release();
        var last = Offset(view);
        for (var i = 0; i < 120 / drop; i++)
        {
            // Each turn lasts drop frames of game time but runs only one, so both cases cover four
            // seconds.
            Time.Advance(TimeSpan.FromSeconds((drop - 1) / 30.0));
            Frames();
            Assert.True(Offset(view) >= last);
            last = Offset(view);
        }
        // 1500 units a second, of which e^-2 a second is left.
        Assert.InRange(last, 190 + 700, 190 + 760);
        Frames(40);
        var rest = view.Content.Position;
        Frames(5);
        Assert.Equal(rest, view.Content.Position);
    }

    [Fact]
    public void Beyond_an_end_it_gives_less_and_less_and_comes_back()
    {
        var view = View();
        Drag(Vector2.Zero, new Vector2(0, -60), 5);
        var pulled = -Offset(view);
        // The finger goes 290 past the start, but the content follows only part of the way.
        Assert.InRange(pulled, 80, 200);
        Assert.True(view.Position.Y > 1);
        Move(0, -600);
        Assert.InRange(-Offset(view), pulled + 20, 400);
        // Back where the drag was recognised, the pull is gone entirely, so the resistance depends
        // on the finger's place and not on its path.
        Move(0, -10);
        Assert.Equal(0, Offset(view), 0.5f);
        Move(0, -300);
        Frames(5);
        Release();
        Frames(30);
        Assert.Equal(0, Offset(view));

        // 0.05 stands 120 units before the end at 2400, so the drag crosses it. The view may
        // overshoot but must settle exactly at the end.
        view.Position = new Vector2(0, 0.05f);
        Drag(Vector2.Zero, new Vector2(0, 60), 3);
        Release();
        var furthest = 0f;
        for (var i = 0; i < 60; i++, furthest = Math.Max(furthest, Offset(view)))
            Frames();
        Assert.InRange(furthest, 2405, 2550);
        Assert.Equal(2400, Offset(view), 0.2f);
        Assert.True(view.AtEnd);
    }

    /// <summary>
    /// No frame runs between a change of size and the reading, so the view must measure anew.
    /// Offset 1000 is the end of content 1600 long, and the middle once it is 2600 long. Content
    /// shorter than the view is at both ends.
    /// </summary>
    [Fact]
    public void The_position_counts_from_the_layout_as_it_is_now()
    {
        var view = View(length: 500);
        Assert.True(view.AtStart && view.AtEnd);
        var positions = new List<float>();
        view.Scrolled += position => positions.Add(position.Y);
        Frames(2);
        view.Content.SizeDelta = new Vector2(600, 1600);
        view.Position = new Vector2(0, -3);
        Assert.Equal(1000, Offset(view), 0.1f);
        view.Content.SizeDelta = new Vector2(600, 2600);
        Assert.Equal(0.5f, view.Position.Y, 0.001f);
        Frames(3);
        Assert.Equal([1, 0, 0.5f], positions);
        Assert.False(view.AtStart || view.AtEnd);
    }

    [Fact]
    public void A_touch_on_a_gliding_view_only_stops_it()
    {
        var view = View(length: 9000);
        var clicks = 0;
        view.Content.Object.Add<Button>().Clicked += () => clicks++;
        Drag(Vector2.Zero, new Vector2(0, 50), 4);
        Release();
        // The press catches the glide and is used up by that, so its release is no click. Only the
        // tap on the resting view counts.
        Press(0, 0);
        var stopped = Offset(view);
        Release();
        Frames(5);
        Assert.Equal(stopped, Offset(view));
        Assert.Equal(0, clicks);
        Tap(0, 0);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Drags_across_or_past_the_end_go_to_the_view_around()
    {
        var page = View();
        // The strip lies 300 below the top of the content, which is the middle of the page's view,
        // so the drags begin on it.
        var strip = View(page.Content.Object, horizontal: true, y: 1200, size: 300);
        var clicks = 0;
        strip.Content.Object.Add<Button>().Clicked += () => clicks++;
        Drag(new Vector2(0, 0), new Vector2(0, 40), 2);
        Release();
        // Switching the page off and on ends its glide, so that before is a resting offset.
        page.Enabled = false;
        page.Enabled = true;
        Assert.Equal(0, Offset(strip));
        Assert.InRange(Offset(page), 60, 200);
        var before = Offset(page);
        // 120 sideways less 10 is 110 for the strip. The slight movement upward must not reach the
        // page.
        Drag(new Vector2(0, 100), new Vector2(-40, 3), 3);
        Assert.InRange(Offset(strip), 100, 115);
        Assert.Equal(before, Offset(page));
        Release();
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void A_view_lets_go_of_a_drag_that_was_handed_on_without_its_end()
    {
        var page = View();
        var list = View(page.Content.Object, length: 400, y: 1200, size: 300);
        var hands = list.Object.Add<HandsOn>();
        hands.To = page;
        // The list first scrolls its own 100 units, then the page goes on with the same finger, and neither runs ahead.
        Drag(Vector2.Zero, new Vector2(0, 30), 8);
        Assert.Equal(100, Offset(list), 0.1f);
        Assert.InRange(Offset(page), 110, 160);
        Release();
        var released = Offset(page);
        Frames(90);
        // The page glides on although no end of the drag was sent to it. If it still thought
        // itself held, it would not keep the position set next.
        Assert.True(Offset(page) > released);
        page.Position = new Vector2(0, 0);
        Frames(10);
        Assert.Equal(2400, Offset(page), 0.1f);
    }

    /// <summary>Gives begins always and drags at the end to another view, but never the end of a drag.</summary>
    private sealed class HandsOn : Component, IPointerTarget
    {
        public ScrollView To { get; set; } = null!;
        public PointerAction Handles => PointerAction.BeginDrag | PointerAction.Drag;

        public void OnPointer(PointerAction action, PointerEvent e)
        {
            // The begin is always passed on, so that the page is ready when the list reaches its
            // end in the middle of the drag.
            if (action == PointerAction.BeginDrag || Object.Get<ScrollView>()!.AtEnd)
                Pointer.Send(To.Object, action, e);
        }
    }

    [Fact]
    public void The_wheel_scrolls_and_a_disabled_view_stands()
    {
        var view = View();
        // The wheel works on what lies under the pointer, so the pointer is moved there first. Two
        // notches scroll 240.
        Input.Move(At(0, 0));
        Input.Turn(new Vector2(0, -2));
        Frames(20);
        Assert.Equal(240, Offset(view), 0.5f);
        view.Enabled = false;
        Input.Turn(new Vector2(0, -2));
        Drag(Vector2.Zero, new Vector2(0, 40), 5);
        Release();
        Assert.Equal(240, Offset(view), 0.5f);
    }

    /// <summary>
    /// The part fills 2150 to 2250 of the content. From above, its lower edge is brought to the
    /// view's lower edge: 2250 - 600 = 1650. From 2400 its upper edge decides, 2150. At 1650 it is
    /// already in view and nothing moves.
    /// </summary>
    [Fact]
    public void It_brings_a_part_into_view_and_goes_no_further()
    {
        var view = View();
        var part = Node("part", view.Content.Object, y: -700, width: 600, height: 100).Rect;
        foreach (var (from, to) in new[] { (0, 1650), (1650, 1650), (2400, 2150) })
        {
            view.Position = new Vector2(0, 1 - from / 2400f);
            view.Reveal(part);
            Frames(30);
            Assert.Equal(to, Offset(view), 0.5f);
        }
    }
}
