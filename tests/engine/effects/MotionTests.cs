/*
 * Steps a motion along its curves by whole frames, thirty to a second, and checks position, scale,
 * angle and alpha while it plays, after a change of name and when its object is switched off.
 */
using System.Numerics;

namespace Engine.Tests;

public class MotionTests : World
{
    [Fact]
    public void Parts_of_a_name_play_together_and_stop_puts_them_back()
    {
        var clock = new SceneObject("clock");
        clock.Rect.Position = new Vector2(10, 20);
        clock.Rect.Scale = new Vector2(-2, 2);
        var hand = new SceneObject("hand", clock);
        var motion = clock.Add<Motion>();
        motion.Parts =
        [
            new MotionPart { Name = "ring", Moves = MotionKind.Y, By = new Curve(new(0, 0), new(0.5f, 40), new(1, 0)) },
            new MotionPart { Name = "ring", Moves = MotionKind.Scale, By = new Curve(new(0, 1), new(0.5f, 0), new(1, 1)) },
            new MotionPart
            {
                Name = "ring",
                Target = hand.Rect,
                Moves = MotionKind.Alpha,
                By = new Curve(new(0, 1), new(0.2f, 0.5f)),
                Once = true,
            },
            new MotionPart { Name = "turn", Moves = MotionKind.Angle, By = new Curve(new(0, 0), new(0.1f, 90)), Once = true },
        ];
        motion.Play();
        Frames(15);
        motion.Play("ring");
        // Fifteen frames are half a second, the turning point of both looping curves: 20 + 40
        // gives 60, and 2 * 0 gives 0. Playing the name that already plays must not begin it anew.
        Assert.Equal((new Vector2(10, 60), 0f), (Round(clock.Rect.Position), MathF.Round(clock.Rect.Scale.Y, 3)));
        Assert.Equal(0.5f, hand.Get<CanvasGroup>()!.Alpha);
        // With the 15 before, these 225 frames make 8 full rounds of one second, so the loops are
        // back at their start.
        Frames(30 * 7 + 15);
        Assert.True(motion.IsPlaying);
        Assert.Equal(new Vector2(10, 20), Round(clock.Rect.Position));

        motion.Play("turn");
        // Compared without rounding: another name must put back the exact starting values.
        Assert.Equal((new Vector2(10, 20), new Vector2(-2, 2), 1f),
            (clock.Rect.Position, clock.Rect.Scale, hand.Get<CanvasGroup>()!.Alpha));
        Frames(5);
        Assert.Equal((90f, false), (clock.Rect.Angle, motion.IsPlaying));
        motion.PlaysByItself = true;
        clock.Active = false;
        Assert.Equal(0, clock.Rect.Angle);
        clock.Active = true;
        Assert.True(motion.IsPlaying);
    }

    private static Vector2 Round(Vector2 value) => new(MathF.Round(value.X, 1), MathF.Round(value.Y, 1));
}
