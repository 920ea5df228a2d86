/*
 * Tests how presses, moves, keys and the wheel given to Input reach scene objects through Pointer,
 * and how Button and InputField answer them. Coordinates are relative to the middle of the stage.
 * Objects made by Listening write what they hear to one shared list, so a test can check the order
 * across several objects. Calls straight to Input only queue something for the next frame, which
 * lets a test put several events into one frame. The later tests count frames closely, because
 * buttons refuse presses for a while after something new has come under the pointer.
 */
using System.Numerics;

namespace Engine.Tests;

public class PointerTests : Stage
{
    private readonly List<string> heard = [];

    private sealed class Listener : Component, IPointerTarget
    {
        public Action<PointerAction, PointerEvent> Heard { get; set; } = static (_, _) => { };
        public PointerAction Handles { get; set; }
        public void OnPointer(PointerAction action, PointerEvent e) => Heard(action, e);
    }

    /// <summary>
    /// Adds a new Listener with each call, so an object passed in twice writes each event twice.
    /// </summary>
    private SceneObject Listening(SceneObject node, PointerAction actions)
    {
        var listener = node.Add<Listener>();
        listener.Handles = actions;
        listener.Heard = (action, _) => heard.Add($"{node.Name} {action}");
        return node;
    }

    /// <summary>
    /// Names of the objects hit at a point, the front one first.
    /// </summary>
    private string[] Hits(float x, float y) => [.. Pointer.HitAll(At(x, y)).Select(static hit => hit.Name)];

    [Fact]
    public void The_front_object_is_hit_where_it_shows_and_takes_touches()
    {
        var panel = Node("panel", width: 400, height: 400);
        panel.Add<Box>();
        Node("label", panel).Add<Text>();
        // The corner of 50 turns the 100 by 100 mask into a circle around x = 100. The child is
        // 300 wide and reaches from -50 to 250, but counts only inside that circle: the point
        // (145, 45) lies in the square, yet about 64 from the middle.
        var cut = Node("cut", panel, x: 100, width: 100, height: 100);
        cut.Add<Mask>().Corner = 50;
        Node("wide", cut, width: 300, height: 300).Add<Box>();
        var turned = Node("turned", panel, x: -100, width: 100, height: 20);
        turned.Add<Button>();
        // Turned by 90 degrees and doubled in height, the 100 by 20 button covers x from -120 to
        // -80 and y from -50 to 50. So (-115, 45) hits it, while (-60, 0) would do so only if it
        // weren't turned.
        turned.Rect.Angle = 90;
        turned.Rect.Scale = new Vector2(1, 2);
        var hidden = Node("hidden", panel);
        hidden.Add<Box>();
        hidden.Active = false;
        Node("flat", panel).Add<Box>();
        // A width scaled to zero can't be converted back into the object's own space, and nothing
        // of it shows, so it must not be hit.
        panel.Find("flat")!.Rect.Scale = new Vector2(0, 1);

        Assert.Equal(["panel"], Hits(0, 0));
        Assert.Equal(["wide", "panel"], Hits(100, 0));
        Assert.Equal(["panel"], Hits(145, 45));
        Assert.Equal(["turned", "panel"], Hits(-115, 45));
        Assert.Equal(["panel"], Hits(-60, 0));
        Assert.Empty(Hits(300, 0));
        panel.Get<Box>()!.HitTarget = false;
        Assert.Empty(Hits(0, 0));
    }

    [Fact]
    public void A_touch_presses_the_nearest_that_handles_it_and_drags_the_nearest_that_drags()
    {
        var list = Listening(Node("list", width: 400, height: 400), PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag);
        var card = Listening(Node("card", list, width: 300, height: 300), PointerAction.Click);
        Listening(Node("button", card), PointerAction.Down | PointerAction.Up | PointerAction.Click);
        Tap(0, 0);
        Assert.Equal(["button Down", "button Up", "button Click"], heard);

        heard.Clear();
        // The card takes the click here although it doesn't handle Down. The press after it goes
        // to the button, but the drag goes to the list, the nearest that handles dragging; the
        // button then hears Up without Click.
        Tap(100, 0);
        Press(0, 0);
        Move(100, 0);
        Release();
        Assert.Equal(["card Click", "button Down", "list BeginDrag", "button Up", "list Drag", "list EndDrag"], heard);

        heard.Clear();
        Press(0, 0);
        // Nine units are too few to begin a drag, so the click survives a slightly unsteady
        // finger.
        Move(0, 9);
        Release();
        Assert.Equal("button Click", heard[^1]);

        // The release got lost.
        heard.Clear();
        Press(0, 0);
        // A new press ends the one still open with Up but no Click, so nothing stays pressed.
        Tap(100, 0);
        Assert.Equal(["button Down", "button Up", "card Click"], heard);
    }

    [Fact]
    public void Who_is_pressed_and_dragged_hears_the_whole_way_and_the_click_after_it()
    {
        const PointerAction all = PointerAction.Down | PointerAction.Up | PointerAction.Click | PointerAction.BeginDrag
            | PointerAction.Drag | PointerAction.EndDrag | PointerAction.Enter | PointerAction.Exit;
        Listening(Node("ring"), all);
        Listening(Node("pit", x: 200), PointerAction.Drop);
        Press(0, 0);
        // Both moves fall before the same frame, which gives one Drag. As the ring is both pressed
        // and dragged and the release is still over it, the Click comes too, unlike where another
        // object takes the drag.
        Input.Move(At(5, 0));
        Input.Move(At(20, 0));
        Frames();
        Frames();
        Release();
        Assert.Equal(
        [
            "ring Enter",
            "ring Down",
            "ring BeginDrag",
            "ring Drag",
            "ring Up",
            "ring Click",
            "ring EndDrag",
            "ring Exit",
        ], heard);
        heard.Clear();
        // Let go over the pit, the ring gets no Click, and the pit hears Drop before the drag ends
        // for the ring.
        Drag(Vector2.Zero, new Vector2(100, 0), 2);
        Release();
        Assert.Equal(["ring Drag", "ring Up", "pit Drop", "ring EndDrag"], heard[^4..]);
    }

    [Fact]
    public void A_sent_event_reaches_exactly_one_object_and_survives_its_errors()
    {
        var outer = Listening(Node("outer"), PointerAction.Click);
        var inner = Listening(Node("inner", outer), PointerAction.Click);
        var thrower = inner.Add<Listener>();
        thrower.Handles = PointerAction.Click;
        thrower.Heard = static (_, _) => throw new InvalidOperationException("broken");
        // The object now has three listeners with the throwing one in the middle. The third still
        // hears the click, the error is recorded once, and the parent hears nothing although it
        // handles Click.
        Listening(inner, PointerAction.Click);
        Pointer.Send(inner, PointerAction.Click, new PointerEvent());
        Assert.Equal(["inner Click", "inner Click"], heard);
        Assert.Single(Errors);
        inner.Active = false;
        Pointer.Send(inner, PointerAction.Click, new PointerEvent());
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void Touches_have_phases_and_last_a_frame_at_least()
    {
        var phases = new List<TouchPhase?>();
        // Three events before the first frame. They are spread over one frame each, so a tap
        // shorter than a frame is still seen to begin and end.
        Input.Press(At(0, 0));
        Input.Release();
        Input.Press(At(50, 0));
        for (var i = 0; i < 4; i++)
            Note();
        Input.Move(At(60, 0));
        Note();
        Input.Release();
        Note();
        Note();
        Assert.Equal(
        [
            TouchPhase.Began,
            TouchPhase.Ended,
            TouchPhase.Began,
            TouchPhase.Held,
            TouchPhase.Moved,
            TouchPhase.Ended,
            null,
        ], phases);

        void Note()
        {
            Frames();
            phases.Add(Input.Touches.Count == 0 ? null : Input.Touches[0].Phase);
            // PressBegan has to agree with the phase in each frame, also for the second touch that
            // waited in the queue.
            Assert.Equal(phases[^1] == TouchPhase.Began, Input.PressBegan);
        }
    }

    [Fact]
    public void Keys_that_a_field_takes_do_not_count_as_pressed()
    {
        var watcher = Root.Add<KeyWatcher>();
        var field = Node("field", x: 200).Add<InputField>();
        field.Ended += value => watcher.Seen.Add($"ended {value}");
        var button = Listening(Node("button"), PointerAction.Down);
        // Writes to the watcher's list instead of the shared one, to show that the field has ended
        // before the button hears Down.
        button.Get<Listener>()!.Heard = (_, _) => watcher.Seen.Add("button");
        Tap(200, 0);
        Assert.Same(field, Input.Typing);
        // Q and Return are taken by the field, which ends with an empty value; only Escape reaches
        // the watcher. Struck again with no field typed in, Q and Return both count.
        Strike(Key.Q, Key.Escape, Key.Return);
        Strike(Key.Q, Key.Return);
        Tap(200, 0);
        Input.Type("ab");
        Tap(0, 0);
        Assert.Equal(["ended ", "Escape", "Q", "Return", "ended ab", "button"], watcher.Seen);

        void Strike(params Key[] keys)
        {
            foreach (var key in keys)
                Input.Strike(key);
            Frames(2);
        }
    }

    [Fact]
    public void Digits_struck_without_a_press_all_reach_the_first_empty_field()
    {
        var phone = DigitsField(x: -200);
        var code = DigitsField(x: 200);
        Type(Key.D5, Key.D5, Key.D1);
        Assert.Equal(("551", ""), (phone.Value, code.Value));

        // The first field keeps its 551 and is no longer typed in, so the next digits pass it by
        // and go to the one still empty.
        phone.Leave();
        Type(Key.D4, Key.D2);
        Assert.Equal(("551", "42"), (phone.Value, code.Value));

        InputField DigitsField(float x)
        {
            var field = Node("field", x: x).Add<InputField>();
            field.Kind = InputKind.Digits;
            return field;
        }

        // All within one frame, as when it takes long. The system sends texts only once a field is typed in.
        void Type(params Key[] keys)
        {
            foreach (var key in keys)
                Input.Strike(key);
            Frames();
        }
    }

    [Fact]
    public void After_a_form_is_sent_typing_goes_on_as_soon_as_nothing_covers_the_field()
    {
        var field = Node("code", x: -200).Add<InputField>();
        field.Kind = InputKind.Digits;
        field.Limit = 2;
        var send = Node("send", x: 200).Add<Button>();
        send.Key = Key.Return;
        var sent = new List<string>();
        send.Clicked += () => sent.Add(field.Value);

        Tap(-200, 0);
        Type("11");
        Input.Strike(Key.Return);
        // Typed in the same frame as the Return that sends 11. With a limit of two digits, 22 can
        // only be sent if it replaces the old value instead of being added to it.
        Type("22");
        Tap(200, 0);
        Tap(0, 300);
        var question = Node("question", x: -200).Add<Button>();
        question.Key = Key.Return;
        question.Clicked += () => question.Object.Active = false;
        // While covered, the field gets neither the text nor the Return. The question has only
        // just appeared, so its key doesn't answer at once either, but does after 15 more frames.
        Input.Cover();
        Type("no");
        Input.Strike(Key.Return);
        Frames();
        Assert.True(question.IsActive);
        Frames(15);
        Input.Strike(Key.Return);
        Frames();
        Input.Uncover();
        Type("33");
        Input.Strike(Key.Return);
        Frames();
        // No value is sent twice, so the Return that answered the question didn't press the send
        // button as well.
        Assert.Equal(["11", "22", "33"], sent);

        void Type(string text)
        {
            Input.Type(text);
            Frames();
        }
    }

    private sealed class KeyWatcher : Component
    {
        public List<string> Seen { get; } = [];

        /// <summary>
        /// Keys of one frame are sorted by name, so the expected list doesn't depend on the order
        /// of the enum.
        /// </summary>
        protected override void OnFrame() =>
            Seen.AddRange(Enum.GetValues<Key>().Where(Input.KeyPressed).Select(static key => $"{key}").Order());
    }

    [Fact]
    public void A_button_shows_pressed_only_while_held_and_under_the_finger_and_may_take_a_double_click_as_one()
    {
        var button = Node("button").Add<Button>();
        var clicks = 0;
        button.Clicked += () => clicks++;
        Press(0, 0);
        Assert.True(button.IsPressed);
        Move(200, 0);
        Assert.False(button.IsPressed);
        Move(10, 0);
        Assert.True(button.IsPressed);
        Release();
        Assert.False(button.IsPressed);
        Assert.Equal(1, clicks);
        Tap(0, 0);
        Assert.Equal(2, clicks);
        // With this set, a tap right after the last click counts as part of it. It is cleared
        // again below, so that there only Interactable can stop the click.
        button.Switches = true;
        Tap(0, 0);
        Assert.Equal(2, clicks);
        button.Interactable = false;
        button.Switches = false;
        Tap(0, 0);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_double_click_presses_nothing_that_has_only_just_come_under_the_pointer()
    {
        // The narrow button covers x from 50 to 70, so a tap at 55 hits it. It has been there from
        // the start and therefore answers at once, even straight after a press elsewhere.
        var (pay, more) = (Node("pay").Add<Button>(), Node("more", x: 60, width: 20).Add<Button>());
        var banner = Node("banner", y: 600).Add<Button>();
        var clicks = new List<string>();
        foreach (var button in new[] { pay, more, banner })
            button.Clicked += () => clicks.Add(button.Name);
        Tap(0, 0);
        Tap(0, 0);
        Tap(55, 0);
        Tap(0, 0);
        // From now on a click on pay puts the banner in front of it, and the tap that follows at
        // once is not taken.
        pay.Clicked += () => banner.Rect.Position = Vector2.Zero;
        Tap(0, 0);
        Tap(5, 5);
        Assert.Equal(["pay", "pay", "more", "pay", "pay"], clicks);

        // Each press that nothing took makes the wait longer.
        Frames(10);
        Tap(5, 5);
        Frames(10);
        Tap(5, 5);
        Assert.Equal("pay", clicks[^1]);
        // Waiting 15 frames after the last refused press is enough where 10 were not.
        Frames(15);
        Tap(5, 5);
        Assert.Equal("banner", clicks[^1]);

        // Who never stops gets through all the same.
        banner.Clicked += () => pay.Object.SiblingIndex = int.MaxValue;
        Tap(5, 5);
        clicks.Clear();
        for (var i = 0; i < 5; i++)
        {
            Frames(5);
            Tap(5, 5);
        }
        // Taps five frames apart would keep extending the wait, yet one of the five gets through.
        Assert.Equal(["pay"], clicks);
    }

    [Fact]
    public void What_spends_at_once_has_to_be_seen_for_longer_where_something_else_was_pressed()
    {
        var (next, pay) = (Node("next").Add<Button>(), Node("pay", y: 600).Add<Button>());
        pay.Wary = true;
        var paid = 0;
        pay.Clicked += () => paid++;
        next.Clicked += () => (next.Rect.Position, pay.Rect.Position) = (pay.Rect.Position, next.Rect.Position);
        Tap(0, 0);
        // A plain button answered after 15 frames in the test above; a wary one still refuses
        // after 24. The refused press doesn't start it all over, so 24 more are enough.
        Frames(24);
        Tap(0, 0);
        Assert.Equal(0, paid);
        // Who presses again sees by then what he presses, and afterwards it answers at once.
        Frames(24);
        Tap(0, 0);
        Tap(0, 0);
        Assert.Equal(2, paid);

        // So does what a drag brings there.
        var list = Node("list", width: 400, height: 400);
        Listening(list, PointerAction.BeginDrag | PointerAction.Drag);
        pay.Rect.Position = new Vector2(0, 600);
        // The drag is over the list, and pay is moved into its place afterwards. One frame later
        // it can be pressed, as the last thing done there was no click.
        Drag(Vector2.Zero, new Vector2(0, 100), 2);
        Release();
        pay.Rect.Position = Vector2.Zero;
        list.Active = false;
        Frames();
        Tap(0, 0);
        Assert.Equal(3, paid);

        // And what the mouse wheel brings there.
        Listening(pay.Object, PointerAction.Scroll);
        (next.Rect.Position, pay.Rect.Position) = (Vector2.Zero, new Vector2(0, 600));
        Frames(120);
        Tap(0, 0);
        // The tap before has just swapped the buttons, which alone would hold pay back for more
        // than 24 frames. The wheel lifts that, so five are enough.
        Input.Turn(Vector2.UnitY);
        Frames(5);
        Tap(0, 0);
        Assert.Equal(4, paid);
    }

    [Fact]
    public void A_touch_is_seen_to_end_where_it_ended_however_soon_the_next_begins()
    {
        Press(0, 0);
        Input.Release();
        // This move comes after the release, so the ended touch must stay at 0 and not jump to 50.
        Input.Move(At(50, 0));
        Press(60, 0);
        Assert.Equal([new Touch(At(0, 0), TouchPhase.Ended)], Input.Touches);
        Frames();
        Assert.Equal([new Touch(At(60, 0), TouchPhase.Began)], Input.Touches);
    }
}
