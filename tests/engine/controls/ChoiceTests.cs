/*
 * Checks toggles in a group, a drop-down and a slider through taps and properties, on the scene
 * that Stage sets up. Places count from the middle of the stage, so the sizes given to the nodes
 * decide what a tap hits. The tests compare the recorded events as well as the final state,
 * because a change told twice or in the wrong order would not show in the state.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>Controls by which one thing is chosen among several.</summary>
public class ChoiceTests : Stage
{
    [Fact]
    public void One_toggle_of_a_group_is_on_and_tells_each_change_once()
    {
        var group = Node("group");
        group.Add<ToggleGroup>();
        var lines = new List<string>();
        var (every, once) = (Switch("every", -50), Switch("once", 50));
        every.On = true;
        // Switching the first toggle on is preparation, so what it told is dropped.
        lines.Clear();

        Tap(50, 0);
        Assert.Equal(["every False", "once True"], lines);
        Assert.True(once.Mark!.Active && !every.Mark!.Active);
        // A tap on the toggle that is on leaves it on and tells nothing, as the list of four
        // events further down shows.
        Tap(50, 0);
        Assert.True(once.On);
        every.On = true;
        once.On = false;
        Assert.Equal(["every False", "once True", "once False", "every True"], lines);

        // The toggles of a copy form a group of their own: switching one there turns off its
        // neighbour in the copy, but not the toggle in the group it was copied from.
        var copy = group.Clone(Root);
        copy.Find("once")!.Get<Toggle>()!.On = true;
        Assert.False(copy.Find("every")!.Get<Toggle>()!.On);
        Assert.True(every.On);

        Toggle Switch(string name, float x)
        {
            var toggle = Node(name, group, x).Add<Toggle>();
            toggle.Mark = Node("mark", toggle.Object);
            toggle.Changed += on => lines.Add($"{name} {on}");
            return toggle;
        }
    }

    [Fact]
    public void A_drop_down_opens_over_the_page_and_closes_by_a_choice_or_a_press_elsewhere()
    {
        // The mask is 300 high and the opened list 450, so the list can only be seen and tapped
        // whole if it escapes the mask.
        var page = Node("page", width: 700, height: 300);
        page.Add<Mask>();
        var field = Node("dates", page, width: 200, height: 50);
        var behind = Node("behind", y: -200, width: 700, height: 300).Add<Button>();
        var clicks = 0;
        var chosen = new List<int>();
        behind.Clicked += () => clicks++;
        var dates = field.Add<DropDown>();
        dates.Changed += chosen.Add;
        dates.Label = Node("label", field).Add<Text>();
        dates.List = Node("list", field).Add<RecyclingList>();
        dates.Item = Node("item", field, width: 200, height: 60);
        dates.Item.Add<Text>();
        dates.List.Object.Active = false;
        dates.Item.Active = false;
        dates.Add(Enumerable.Range(1, 30).Select(static day => $"{day}.07."));
        Assert.Equal("1.07.", dates.Label.Value);

        Tap(0, 0);
        Assert.True(dates.IsOpen);
        Assert.Equal(450, dates.List.Rect.Size.Y, 0.1f);
        // This point lies beside the list but on the button behind. The press closes the list and
        // must not reach the button, so clicks stays 0.
        Tap(300, -300);
        Assert.Equal((false, 0, 0), (dates.IsOpen, clicks, dates.Index));

        Tap(0, 0);
        Input.Strike(Key.Escape);
        Frames();
        Assert.False(dates.IsOpen);

        Tap(0, 0);
        // The list begins at the field's lower edge, -25. 150 units further down is the middle of
        // the third row of 60, which has index 2.
        Tap(90, -25 - 150);
        Assert.Equal((false, 2), (dates.IsOpen, dates.Index));
        Assert.Equal("3.07.", dates.Label.Value);
        // Setting the same index tells nothing, and 99 is brought down to 29, the last of 30
        // entries. Clear tells nothing either, hence just 2 and 29 in chosen.
        dates.Index = 2;
        dates.Index = 99;
        Tap(0, 0);
        Assert.Equal(29, dates.List.LastVisible);
        page.Active = false;
        Assert.False(dates.IsOpen);
        dates.Clear();
        Assert.Equal([2, 29], chosen);
        Assert.Equal((0, ""), (dates.Index, dates.Label.Value));
        Frames();
        // Only page and behind may remain at the root, so nothing that opening the list put there
        // is left over.
        Assert.Equal(2, Root.Children.Count);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_slider_carries_its_marker()
    {
        var bar = Node("bar", width: 400, height: 10);
        var marker = Node("marker", bar, width: 20, height: 20).Rect;
        bar.Add<Slider>().Value = 0.75f;
        // The bar runs from -200 to 200, and three quarters of its 400 units end at 100.
        Assert.Equal(new Vector2(100, 0), marker.LocalPosition);
    }
}
