/*
 * Presses the wheel's button for a given time, lets seconds pass and counts in asked how often the
 * wheel wants a result. A press raises a message, the handler from the constructor starts the
 * wheel, and the wheel then calls the request function given in Show. Show must therefore run
 * before the first press.
 */
using Game.Tests.UI;

namespace Game.Tests.Tasks;

/// <summary>The golden wheel on its real template, under a page that spins it at every press.</summary>
public class TurntableTests : PageWorld
{
    /// <summary>
    /// Seconds that a spin and the pause after it take; the waits below are reckoned from them.
    /// </summary>
    private const double Spin = 12, Rest = 3;

    private readonly UIGoldenTurntableWidget8_1 wheel;
    private int asked;

    public TurntableTests()
    {
        var page = UIPageManager.OpenChangePage<Holder>("Holder", "Test/Page")!;
        wheel = UIGoldenTurntableWidget8_1.GetUIGoldenTurntableWidget8_1(page, page.transform!)!;
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyTurnableOperateButtonClick, _ => wheel.BegingTrunabltPlay());
    }

    [Fact]
    public void It_takes_no_press_while_it_turns_and_rests_on_its_sector_whatever_it_began_with()
    {
        Show(isSupportAutoPlay: false, results: 9);
        Press(0.1);
        // Eleven of twelve seconds are over, so the next press falls into the turn and must not
        // count.
        Seconds(Spin - 1);
        Press(0.1);
        Assert.False(wheel.GetGameObjectByName("SectorFrame").Active);

        Seconds(1.3);
        Assert.Equal((1, true), (asked, wheel.GetGameObjectByName("SectorFrame").Active));
        // The remainder keeps its sign in C#, so 360 is added before the second one: -270 becomes
        // 90.
        Assert.Equal(90, (wheel.GetGameObjectByName("WheelContainer").Rect.Angle % 360 + 360) % 360, 0.01);
    }

    [Theory]
    [InlineData(false, 1.5, 9, 1)]
    [InlineData(true, 0.9, 9, 1)]
    [InlineData(true, 1.5, 9, 3)]
    [InlineData(true, 1.5, 1, 2)] // until the page has no result
    public void Only_a_long_press_where_the_page_allows_it_has_spins_follow_by_themselves(bool isSupportAutoPlay, double pressed,
        int results, int requests)
    {
        Show(isSupportAutoPlay, results);
        Press(pressed);
        // 32 seconds hold spins that begin at about 0, 15 and 30, hence three requests. With a
        // single result the second request is refused and no third follows.
        Seconds(2 * (Spin + Rest) + 2);
        Assert.Equal(requests, asked);
    }

    [Fact]
    public void Another_press_ends_them()
    {
        Show(isSupportAutoPlay: true, results: 9);
        Press(1.5);
        Press(1.5);
        // Long enough for a second spin, which must not come because the press during the first
        // one ended the series.
        Seconds(2 * (Spin + Rest));
        Assert.Equal(1, asked);
    }

    /// <summary>
    /// Counts each request and answers yes to as many as results allows, then no.
    /// </summary>
    private void Show(bool isSupportAutoPlay, int results) =>
        wheel.ShowTurnableView(isSupportAutoPlay, -22.5f, static () => UITurntablePage.GetAngle(8, 3),
            answer => answer(++asked <= results));

    private void Press(double seconds)
    {
        Pointer.Send(wheel.GetGameObjectByName("OperateButton"), PointerAction.Down, new PointerEvent());
        Seconds(seconds);
        Click(wheel, "OperateButton");
    }

    private sealed class Holder : UIBaseChangePage;
}
