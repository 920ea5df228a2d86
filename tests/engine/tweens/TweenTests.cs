/*
 * Runs tweens and sequences frame by frame and checks the values, callbacks and states they reach.
 * World's Frames moves time on by 1/30 s a frame, so 0.1 s takes three frames, and the expected
 * positions follow from that. Most tests move the shared object "thing", which xUnit creates anew
 * for each test. The smoothing test calls Smooth.Damp directly and needs no frames.
 */
using System.Numerics;

namespace Engine.Tests;

public class TweenTests : World
{
    private readonly SceneObject thing = new("thing");

    [Theory]
    [InlineData(Ease.Unset, 0.75)]
    [InlineData(Ease.Linear, 0.5)]
    [InlineData(Ease.OutQuad, 0.75)]
    [InlineData(Ease.InCirc, 0.1339746)]
    [InlineData(Ease.InOutQuad, 0.5)]
    [InlineData(Ease.OutQuart, 0.9375)]
    [InlineData(Ease.OutBack, 1.0876975)]
    public void Each_ease_has_its_course(Ease ease, double half)
    {
        // Six frames in all, so three reach the halfway point. There OutQuad gives 1 - 0.5² =
        // 0.75, which an unset ease must match.
        thing.Rect.MoveXTo(100, 0.2f).By(ease);
        Frames(3);
        Assert.Equal(100 * half, thing.Rect.Position.X, 0.01);
        Frames(3);
        Assert.Equal(100, thing.Rect.Position.X);
    }

    [Fact]
    public void The_start_value_is_read_when_the_wait_is_over()
    {
        var lines = new List<string>();
        thing.Rect.MoveXTo(100, 0.1f).By(Ease.Linear).OnDone(() => lines.Add("there"));
        // Made while the position is still 0. Reading the start value now would give a move from 0
        // to 0 instead of from 100.
        var back = thing.Rect.MoveXTo(0, 0.1f).By(Ease.Linear).After(0.2f).OnStart(() => lines.Add($"back from {thing.Rect.Position.X}"));
        // An inactive object does not stop its tweens.
        thing.Active = false;
        Frames(7);
        Assert.Equal(["there", "back from 100"], lines);
        // Seven frames are 0.233 s: 0.2 s of waiting and a third of the move from 100 to 0.
        Assert.Equal(66.67f, thing.Rect.Position.X, 0.01f);
        Assert.True(back.IsPlaying && !back.IsDone);
        back.Pause();
        Frames(3);
        Assert.Equal(66.67f, thing.Rect.Position.X, 0.01f);
        back.Resume();
        Frames(3);
        Assert.True(!back.IsPlaying && back.IsDone);
    }

    [Fact]
    public void Counted_amounts_end_exact_and_a_curve_ends_where_it_says()
    {
        var amount = 0.1;
        // The amount is a double, as a float could not hold 123456789.07 exactly.
        var count = Tween.To(null, () => amount, value => amount = value, 123456789.07, 1);
        var shake = thing.Rect.MoveXTo(50, 1).By(new Curve(new(0, 0), new(0.5f, 1), new(1, 0)));
        Frames(15);
        Assert.Equal(50, thing.Rect.Position.X, 0.01f);
        count.Complete();
        shake.Complete();
        Assert.Equal(123456789.07, amount);
        // The curve returns to 0 at its end, so completing leaves the object at its start and not
        // at the target of 50.
        Assert.Equal(0, thing.Rect.Position.X);
    }

    [Fact]
    public void Runs_repeat_from_the_start_and_killed_ones_say_nothing()
    {
        var (steps, done) = (0, 0);
        var run = thing.Rect.MoveXTo(90, 0.1f).By(Ease.Linear).Times(2).InFixedSteps().OnStep(() => steps++).OnDone(() => done++);
        for (var frame = 1; frame <= 2; frame++)
        {
            Frames();
            Assert.Equal(30 * frame, thing.Rect.Position.X, 0.01f);
        }
        Frames(5);
        Assert.InRange(steps, 10, 15);
        // Two runs of 0.1 s take six frames, and OnDone comes once after both.
        Assert.Equal((1, 90f), (done, thing.Rect.Position.X));
        // Completing or killing a finished tween must neither call OnDone again nor undo IsDone.
        run.Complete();
        run.Kill();
        Assert.True(run.IsDone);

        var forever = thing.Rect.MoveXTo(0, 0.1f).Times(-1).OnDone(() => done++);
        var other = new SceneObject("other").Rect.MoveXTo(5, 0.1f);
        Frames(100);
        Tween.KillAll(thing);
        Assert.True(other.IsDone && !forever.IsPlaying && !forever.IsDone);
        thing.Rect.MoveXTo(1000, 0.1f).OnDone(() => done++);
        thing.DestroyNow();
        Frames(10);
        // Still 1: neither the killed endless tween nor the one whose object was destroyed may
        // call OnDone.
        Assert.Equal(1, done);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_sequence_runs_in_turn_and_takes_what_joins_on_the_way()
    {
        var lines = new List<string>();
        var sequence = new Sequence().Then(Step("a")).Join(Step("b")).Rest(0.1f).Then(Step("c"));
        sequence.OnDone(() => lines.Add("all"));
        Frames(5);
        Assert.Equal(["a", "b"], lines);
        Frames(3);
        // Eight frames are 0.267 s, when "c" is running from 0.2 to 0.3 s. The sequence must grow,
        // so "all" has to wait for "late".
        sequence.Join(Step("late").After(0.1f));
        Frames(2);
        Assert.Equal(["a", "b", "c"], lines);
        Frames(5);
        Assert.Equal(["a", "b", "c", "late", "all"], lines);

        var twice = new Sequence().Then(thing.Rect.MoveXTo(30, 0.1f)).Then(thing.Rect.MoveXTo(0, 0.1f)).Times(2);
        Frames(9);
        // One pass takes six frames, so nine end halfway through the second, near the peak of 30.
        Assert.InRange(thing.Rect.Position.X, 25, 30);
        Frames(4);
        Assert.True(twice.IsDone);
        Assert.Equal(0, thing.Rect.Position.X);

        Tween Step(string name) => thing.Rect.ScaleTo(Vector2.One, 0.1f).OnDone(() => lines.Add(name));
    }

    [Fact]
    public void A_turn_takes_the_short_way_or_the_full_one()
    {
        thing.Rect.Angle = 350;
        thing.Rect.TurnTo(10, 0.2f).By(Ease.Linear);
        Frames(3);
        // The short way from 350 to 10 goes up through 360. The remainder brings 0 and 360 both to
        // about 0.
        Assert.Equal(0, Math.Abs(MathF.IEEERemainder(thing.Rect.Angle, 360)), 0.01f);
        Tween.CompleteAll(thing);
        Assert.Equal(10, thing.Rect.Angle, 0.01f);
        thing.Rect.Angle = 0;
        thing.Rect.TurnTo(-720, 0.8f, shortWay: false).By(Ease.Linear);
        Frames(6);
        // Six of 24 frames turn by a quarter of -720, which is -180 and reads as 180.
        Assert.Equal(180, thing.Rect.Angle, 0.1f);
        Frames(30);
        Assert.Equal(0, thing.Rect.Angle, 0.01f);
    }

    [Fact]
    public void Smoothing_meets_its_numbers()
    {
        var velocity = 0f;
        // The last argument limits the speed; without it a distance of 100,000 would give a far
        // greater velocity.
        Smooth.Damp(0, 100_000, ref velocity, 10 / 30f, 1 / 30f, 1600);
        Assert.Equal(524.1f, velocity, 0.1f);
        var value = 0f;
        velocity = 0;
        for (var i = 0; i < 60; i++)
            value = Smooth.Damp(value, 10, ref velocity, 0.2f, 1 / 30f);
        Assert.Equal(10, value, 0.01f);
        // This speed would carry the value past 10 within one step, so it must stop exactly there
        // with no velocity left.
        velocity = -50;
        Assert.Equal(10, Smooth.Damp(10.1f, 10, ref velocity, 0.2f, 1 / 30f));
        Assert.Equal(0, velocity);
    }

    [Fact]
    public void A_sequence_whose_targets_are_destroyed_ends_silently()
    {
        var coin = new SceneObject("coin");
        // Writes into Errors on purpose, so that the final check covers both a logged error and an
        // unwanted OnDone.
        var flight = new Sequence().Then(coin.Rect.MoveXTo(100, 0.1f)).Rest(0.1f).OnDone(() => Errors.Add("landed"));
        coin.Destroy();
        Frames(10);
        Assert.False(flight.IsPlaying);
        Assert.Empty(Errors);
    }
}
