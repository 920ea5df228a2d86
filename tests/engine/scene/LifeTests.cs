/*
 * Pins down the life of scene objects: the order of component hooks, cloning from templates,
 * routines, focus loss, errors and destruction. Small private components write a line from their
 * hooks into the static Recorder.Lines, and the tests compare that list with the expected order
 * after running frames through World. The list is shared by the tests here, so the constructor
 * empties it before each one. A frame lasts 1/30 s of game time, which the routine's wait is
 * measured against.
 */
using System.Collections;

namespace Engine.Tests;

public class LifeTests : World
{
    private sealed class Recorder : Component
    {
        public static readonly List<string> Lines = [];
        [Stored] public SceneObject? Friend;
        [Stored] public List<Component> Friends = [];
        [Stored] public Seat[] Seats = [];
        /// <summary>
        /// Carries no [Stored], so a clone must start with 0 here although the source holds 5.
        /// </summary>
        public int Used;

        protected override void OnCreated() => Lines.Add($"{Name} created");
        protected override void OnActivated() => Lines.Add($"{Name} activated");
        protected override void OnStart() => Lines.Add($"{Name} start");
        protected override void OnFrame() => Lines.Add($"{Name} frame");
        protected override void OnDeactivated() => Lines.Add($"{Name} deactivated");
        protected override void OnDestroyed() => Lines.Add($"{Name} destroyed");
    }

    private struct Seat
    {
        [Stored] public SceneObject Guest;
    }

    /// <summary>
    /// xUnit builds a new instance for each test, so this clears what the test before left in the
    /// static list.
    /// </summary>
    public LifeTests() => Recorder.Lines.Clear();

    [Fact]
    public void Hooks_run_in_order_and_only_while_active()
    {
        var parent = new SceneObject("parent");
        parent.Add<Recorder>();
        var child = new SceneObject("child", parent);
        child.Add<Recorder>();
        Frames();
        // Switching off the parent must reach the child too: neither logs a frame while it is off,
        // and "start" does not come again after it is switched back on.
        parent.Active = false;
        Frames();
        parent.Active = true;
        // Destroy waits for the end of the frame. The parent is still alive right after it and
        // gets one more frame hook before both objects are deactivated and then destroyed.
        parent.Destroy();
        Assert.True(parent.Alive());
        Frames();
        Assert.False(child.Alive());
        Assert.Equal(
        [
            "parent created", "parent activated", "child created", "child activated",
            "parent start", "child start", "parent frame", "child frame",
            "parent deactivated", "child deactivated",
            "parent activated", "child activated", "parent frame", "child frame",
            "parent deactivated", "child deactivated", "parent destroyed", "child destroyed",
        ], Recorder.Lines);
    }

    private sealed class Waker : Component
    {
        public SceneObject Sleeper = null!;

        protected override void OnFrame() => Sleeper.Active = true;
    }

    [Fact]
    public void What_is_shown_in_the_middle_of_a_frame_starts_before_its_first_frame_hook()
    {
        var sleeper = new SceneObject("sleeper") { Active = false };
        new SceneObject("waker").Add<Waker>().Sleeper = sleeper;
        sleeper.Add<Recorder>();
        // The waker switches the sleeper on during the first frame. Two "sleeper frame" lines in
        // two frames show that it starts and takes its frame hook within that same frame.
        Frames(2);
        Assert.Equal(["sleeper created", "sleeper activated", "sleeper start", "sleeper frame", "sleeper frame"], Recorder.Lines);
    }

    [Fact]
    public void A_clone_has_stored_members_and_references_of_its_own()
    {
        // A template runs no hooks, so the list is still empty when the clone is made, and the
        // lines afterwards come from the copy alone.
        var source = new SceneObject("source", null, template: true);
        var hidden = new SceneObject("hidden", source) { Active = false };
        var outside = new SceneObject("outside");
        var recorder = source.Add<Recorder>();
        recorder.Friend = hidden;
        recorder.Friends = [recorder, hidden.Add<Recorder>()];
        recorder.Seats = [new Seat { Guest = hidden }];
        recorder.Used = 5;
        Assert.Empty(Recorder.Lines);

        var copy = source.Clone(outside);

        var twin = copy.Get<Recorder>()!;
        // References to objects inside the cloned tree must point into the copy, whether they sit
        // in a field, a list or a struct within an array.
        Assert.Same(copy.Find("hidden"), twin.Friend);
        Assert.Equal([twin, copy.Find("hidden")!.Get<Recorder>()!], twin.Friends);
        Assert.Same(copy.Find("hidden"), twin.Seats[0].Guest);
        Assert.Equal(0, twin.Used);
        // The hidden child is inactive, so it is created but not activated.
        Assert.Equal(["source created", "hidden created", "source activated"], Recorder.Lines);
        Assert.False(copy.IsTemplate);
    }

    [Fact]
    public void A_routine_goes_on_when_its_wait_is_over_and_ends_with_its_object()
    {
        var lines = new List<string>();
        var host = new SceneObject("host").Add<Recorder>();
        host.StartRoutine(Steps());
        // StartRoutine runs up to the first yield at once, before any frame.
        Assert.Equal(["begun"], lines);
        host.Enabled = false; // only the object counts
        Frames();
        Assert.Equal(["begun", "next frame"], lines);
        // Four frames are 0.133 s, enough for the wait of 0.1 s and for the nested routine, which
        // must end before "outer" is added.
        Frames(4);
        Assert.Equal(["begun", "next frame", "waited", "inner", "outer"], lines);
        // Going inactive ends the routine for good; switching the object on again does not resume
        // it. The two yields before "never" keep that line out of reach until here.
        host.Object.Active = false;
        host.Object.Active = true;
        Frames(5);
        Assert.Equal(5, lines.Count);

        IEnumerator Steps()
        {
            lines.Add("begun");
            yield return null;
            lines.Add("next frame");
            yield return Wait.Seconds(0.1f);
            lines.Add("waited");
            yield return Inner();
            lines.Add("outer");
            yield return null;
            yield return null;
            lines.Add("never");
        }

        IEnumerator Inner()
        {
            lines.Add("inner");
            yield break;
        }
    }

    [Fact]
    public void A_pause_in_the_background_counts_for_real_time_only()
    {
        Frames();
        Loop.SetFocus(false);
        Time.Advance(TimeSpan.FromMinutes(1));
        Loop.SetFocus(true);
        Frames();
        // The minute without focus is kept out of Delta, which stays at one frame. UnscaledDelta
        // takes it in, and the tolerance of 0.1 covers the frame itself.
        Assert.Equal(1 / 30f, Clock.Delta, 0.001f);
        Assert.Equal(60, Clock.UnscaledDelta, 0.1f);
    }

    [Fact]
    public void Errors_in_hooks_are_logged_and_the_frame_goes_on()
    {
        // The thrower is made first, so its exception comes before the recorder's turn and would
        // stop it if it were not caught for each hook.
        new SceneObject("bad").Add<Thrower>();
        new SceneObject("good").Add<Recorder>();
        Frames();
        Assert.Single(Errors);
        Assert.Contains("good frame", Recorder.Lines);
    }

    private sealed class Thrower : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void What_destroys_itself_in_its_hooks_ends_once_and_takes_the_unborn_with_it()
    {
        // The quitter stands before the recorder, so the object is gone before the recorder in the
        // copy is created; no line from the recorder may appear.
        var source = new SceneObject("source", null, template: true);
        source.Add<Quitter>();
        source.Add<Recorder>();

        Assert.False(source.Clone().Alive());
        Frames();
        Assert.Equal(["quitter destroyed"], Recorder.Lines);
    }

    private sealed class Quitter : Component
    {
        /// <summary>
        /// Destroying the component here leads to its OnDestroyed, which destroys the whole object.
        /// That second call meets a component already ending and must not run its hook again.
        /// </summary>
        protected override void OnCreated() => DestroyNow();

        protected override void OnDestroyed()
        {
            Recorder.Lines.Add("quitter destroyed");
            Object.DestroyNow();
        }
    }

    [Fact]
    public void A_frame_keeps_its_order()
    {
        var witness = new SceneObject("witness").Add<Witness>();
        Loop.Draw = () => Recorder.Lines.Add("drawing");
        witness.StartRoutine(Steps());
        // The setter logs on each update, and a length of 1 s keeps the tween running through the
        // single frame.
        Tween.To(null, static () => 0, static _ => Recorder.Lines.Add("tween"), 1, 1);
        // Asked for before the frame, yet carried out at its end, so the witness still gets its
        // hooks and "destroyed" comes last.
        witness.Destroy();
        Frames();
        Assert.Equal(["fixed step", "frame", "routine", "tween", "late", "drawing", "end of frame", "destroyed"], Recorder.Lines);

        static IEnumerator Steps()
        {
            yield return null;
            Recorder.Lines.Add("routine");
            yield return Wait.EndOfFrame;
            Recorder.Lines.Add("end of frame");
        }
    }

    private sealed class Witness : Component
    {
        protected override void OnFixedStep() => Recorder.Lines.Add("fixed step");
        protected override void OnFrame() => Recorder.Lines.Add("frame");
        protected override void OnLateFrame() => Recorder.Lines.Add("late");
        protected override void OnDestroyed() => Recorder.Lines.Add("destroyed");
    }
}
