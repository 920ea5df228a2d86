/*
 * Plays touches at chosen places and counts the effects that show under TopScreenEffect. Touch
 * presses, runs frames and releases; Run steps the game and then ticks the click manager by hand,
 * so effects only start and age in frames that go through it.
 */
using System.Numerics;

namespace Game.Tests.UI;

public class TouchEffectTests : PageWorld
{
    private static SceneObject Place => Scene.Find("TopScreenEffect")!;

    private void Touch(Vector2 at, int frames = 1)
    {
        Input.Press(at);
        Run(frames);
        Input.Release();
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Frames();
            ScreenClickManager.S_Instance.UpdateTick(Clock.RealTime);
        }
    }

    private static int Showing => Place.Children.Count(static effect => effect.Active);

    [Fact]
    public void An_effect_plays_where_each_touch_begins_and_is_used_again()
    {
        Touch(new Vector2(100, 200), 5);
        var first = Assert.Single(Place.Children);
        Assert.Equal(new Vector2(100 - 375, 200 - 667), first.Rect.LocalPosition, static (a, b) => Vector2.Distance(a, b) < 0.01f);
        // The first effect has had 9 frames here and 11 at the count of two; after 9 more it is
        // gone while the second still shows. The third touch then wakes the first object, so there
        // are still two children.
        Run(4);
        Touch(new Vector2(300, 300));
        Run(1);
        Assert.Equal(2, Showing);
        Run(9);
        Assert.Equal(1, Showing);
        Touch(new Vector2(400, 400));
        Assert.Equal((2, true), (Place.Children.Count, first.Active));

        ScreenClickManager.StopCickEffect();
        Run(20);
        Touch(new Vector2(400, 400));
        Assert.Equal(0, Showing);
        ScreenClickManager.RestartCickEffect();
        Run(1);
        Touch(new Vector2(400, 400));
        Assert.Equal(1, Showing);
    }
}
