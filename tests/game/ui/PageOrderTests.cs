/*
 * Opens pages and windows that write each hook into the shared Diary and compares the whole list
 * with the expected one. The actions passed to Open and Show write there too, so the lists also
 * fix where these run between the hooks and the messages. Read hands over the entries and starts
 * anew, so it is called before a step to drop what the preparation wrote.
 */
namespace Game.Tests.UI;

/// <summary>The order of hooks and messages on which every page relies.</summary>
public class PageOrderTests : PageWorld
{
    [Fact]
    public void A_new_page_is_ready_before_the_old_one_hides_with_its_windows()
    {
        Open("A");
        UIPageManager.ShowPopWindow<DiaryWindow>("W", "Test/Window");
        Read();

        Open("B");

        // B is built while A still shows, then A hides and takes its window along, and only then
        // does B become visible. An entry ends in "inactive" if the page was not active when the
        // hook began.
        Assert.Equal([
            "B.OnInitialed", "B.GetUIComponentReference", "B.RegisterButtonEvent", "B.OnTranslationLocalizationComponent",
            "A.OnBeforeInVisible", "W.OnBeforeInVisible", "W.OnAfterInVisible inactive", "hidden: W", "A.OnAfterInVisible inactive",
            "before: A → B",
            "B first action", "B.OnBeforeVisible", "B.OnAfterVisible",
            "after: A → B"], Read());
        // The record has the newest page first.
        Assert.Equal(["B", "A"], UIPageManager.s_ChangePageRecord.Select(static record => record.mPageName));

        Open("A");

        // A still exists, so the hooks that build a page don't run again, but its first action
        // does.
        Assert.Equal([
            "B.OnBeforeInVisible", "B.OnAfterInVisible inactive",
            "before: B → A",
            "A first action", "A.OnBeforeVisible inactive", "A.OnAfterVisible",
            "after: B → A"], Read());
    }

    [Fact]
    public void A_window_is_announced_once_it_stands_on_top()
    {
        Open("P");
        var below = UIPageManager.ShowPopWindow<DiaryWindow>("W0", "Test/Window");
        Read();

        var window = Show();

        Assert.Equal([
            "W.OnInitialed", "W.GetUIComponentReference", "W.RegisterButtonEvent", "W.OnTranslationLocalizationComponent",
            "W first action", "W.OnBeforeVisible", "W.OnAfterVisible",
            "shown: W"], Read());
        Assert.Equal(["W0", "W"], UIPageManager.CurUIBaseChangePage!.mAllContainSubPopWindows);
        Assert.Same(window, UIPageManager.TryGetUIPopWindowFromCache("W", 1));

        // Brings W0 above W, so that showing W again has to move it back to the top.
        below!.ShowPage();
        Read();
        Show();

        // A window that is already open gets its second action and OnReShowPage instead of the
        // hooks for becoming visible.
        Assert.Equal(["W second action", "W.OnReShowPage", "shown: W"], Read());
        // The last child is the topmost one.
        Assert.Equal(["W0", "W"], UIPageManager.mUIPopWindow.Children.Select(static instance => instance.Name));
    }

    /// <summary>
    /// Passes both actions each time, so the diary tells which of them was chosen.
    /// </summary>
    private static void Open(string name) => UIPageManager.OpenChangePage<DiaryPage>(name, "Test/Page",
        beforeVisibleAct: static page => Diary.Add($"{page.PageName} first action"),
            beforeRereflushAct: static page => Diary.Add($"{page.PageName} second action"));

    private static UIBasePopWindow? Show() => UIPageManager.ShowPopWindow<DiaryWindow>("W", "Test/Window",
        beforeVisibleAct: static page => Diary.Add($"{page.PageName} first action"),
            beforeRereflushAct: static page => Diary.Add($"{page.PageName} second action"));
}
