/*
 * Exercises the page manager from outside: pages, popup windows and widgets are opened, hidden,
 * gone back to and swept away, and the asserts look at the returned objects, the manager's static
 * state and the diary that PageWorld keeps. Nearly all tests go through the helpers Open and Show,
 * which use the "Test/…" templates, and through Sweep, which lets time pass and then has overdue
 * hidden pages unloaded. The nested Page counts its updates and stores Tab when it hides, so a
 * test can tell a kept page from a rebuilt one. Since the manager is static, the order of calls
 * within a test matters: each step builds on the pages the steps before it left open or hidden.
 */
using System.Collections;
using System.Diagnostics;
using Corvane.Localization;

namespace Game.Tests.UI;

public class PageTests : PageWorld
{
    [Fact]
    public void What_a_page_runs_ends_when_it_hides()
    {
        var page = Open("P");
        page.RegisterUpdateCallback(UpdateCallbackUsage.Update | UpdateCallbackUsage.LateUpdate, false);
        // Update is registered a second time on purpose. After three frames the counter must stand
        // at 3 and not at 6, so a repeated registration may not add a second call per frame.
        page.RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        page.StartCoroutine(Count(page));
        var widget = UIPageManager.CreateWidgetInstance<Part>("part", "Test/Widget", page, page.transform)!;

        Frames(3);
        // Steps is one ahead of the frames because StartCoroutine runs Count up to its first yield
        // at once: 1 step at the start and 3 in the frames make 4.
        Assert.Equal((3, 3, 4), (page.Frames, page.LateFrames, page.Steps));
        UIPageManager.OpenChangePage<Page>("Q", "Test/Page");
        Frames(3);
        Assert.Equal((3, 3, 4), (page.Frames, page.LateFrames, page.Steps));
        Assert.False(widget.mIsActivite);

        // It is the same page that comes back, and its parts are its own business.
        Assert.Same(page, Open("P"));
        Assert.False(widget.mIsActivite);
        Assert.Same(widget, UIPageManager.GetOrCreateWidgetInstance<Part>("part", "Test/Widget", page, page.transform));
        Frames();
        // The page is back and a frame has passed, yet the counter stays at 3: hiding drops the
        // registrations, and a page that returns has to register its callbacks again.
        Assert.Equal(3, page.Frames);
    }

    [Fact]
    public void Elements_are_found_by_name()
    {
        var page = Open("P");

        // m_Title carries no name in its attribute and is found as "Title", while Heading names
        // the node itself. Both end at the same scene object, one as its Text component and one as
        // the object.
        Assert.Equal("Title", page.m_Title.Name);
        Assert.Same(page.m_Title.Object, page.Heading);
        Assert.Same(page.Heading.Rect, page.GetComponentByName<LayoutRect>("Title"));
        // A node that exists but yields nothing for the wanted type gives null without a log line.
        // A name that doesn't exist, such as "Titel" below, gives null and exactly one error that
        // quotes the name.
        Assert.Null(page.GetComponentByNameType("Title", typeof(Graphic)));
        Assert.Empty(Errors);

        Assert.Null(page.GetComponentByName<Text>("Titel"));
        Assert.Contains("Titel", Assert.Single(Errors));
    }

    [Fact]
    public void Texts_follow_the_language_also_on_hidden_pages()
    {
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        var page = Open("P");
        Assert.Equal("Settings", page.m_Title.Value);
        Open("Q");

        // P is hidden behind Q at this moment. Its text must change right here, as the assert
        // reads it without opening the page again.
        LocalizationManager.ChangeLanguage(Language.zh_CN, true);

        Assert.Equal("设置", page.m_Title.Value);
    }

    [Fact]
    public void The_back_key_reaches_only_what_stands_on_top()
    {
        var page = UIPageManager.OpenChangePage<DiaryPage>("P", "Test/Page")!;
        var (lower, upper) = (Show("W1"), Show("W2"));
        foreach (var window in new[] { lower, upper })
        {
            window.mIsOpenBackCloseBit = true;
            window.OnBack = () => Diary.Add(window.PageName);
        }
        page.OnBack = () => Diary.Add("page");
        // This window is shown last and so lies above W2, but the first press still has to reach
        // W2: a window under this name doesn't hold the key back from those below.
        UIPageManager.ShowPopWindow<DiaryWindow>(NameDefine.UIHeadInforPopupName, "Test/Bar");

        string Back()
        {
            // Throws away what the diary held before the press, so the result has just the lines
            // this one key caused.
            Read();
            Input.Strike(Key.Escape);
            Frames();
            return string.Join(' ', Read());
        }

        Assert.Equal("W2", Back());
        UIPageManager.HidePopwindow(upper);
        Assert.Equal("W1", Back());
        UIPageManager.HidePopwindow("W1");
        // With both windows gone the page stands on top, but it answers only once
        // mIsOpenBackMenuBackPage is set. The loading mask then silences it again, although the
        // flag stays on.
        Assert.Equal("", Back());
        page.mIsOpenBackMenuBackPage = true;
        Assert.Equal("page", Back());
        UILoadingMaskPage.ShowMask(2);
        Assert.Equal("", Back());
        UILoadingMaskPage.HideMask(true);

        // One that goes at once leaves the key to nobody else, though it hears of it before the others do.
        var quick = Show("W3");
        quick.mIsOpenBackCloseBit = true;
        quick.OnBack = () => UIPageManager.HidePopwindow(quick);
        // Brings back the W1 instance from above, with its flag and its OnBack still set; the last
        // press counts on that. Showing W3 once more then puts it above W1 again.
        lower = Show("W1");
        Show("W3");
        // The diary also gets "hidden: W3" from this press, so the test looks for the absence of
        // W1 and not for an empty string. W1 becomes the top window while the key is still being
        // handed round and must wait for the next press.
        Assert.DoesNotContain("W1", Back());
        Assert.False(quick.mIsActivite);
        Assert.Equal("W1", Back());
    }

    [Fact]
    public void All_windows_of_a_page_hide_with_it_also_those_of_one_name()
    {
        Open("P");
        // ToList matters: without it each later look at prompts would run the query again and open
        // three more windows.
        var prompts = Enumerable.Range(0, 3).Select(static _ => Show("prompt", another: true)).ToList();
        // Hiding by name takes one window, the first of the three, as the states false, true, true
        // show.
        UIPageManager.HidePopwindow("prompt");
        var free = UIPageManager.ShowPopWindow<DiaryWindow>("free", "Test/Window", isBelongCurPage: false)!;
        Assert.Equal([false, true, true], prompts.Select(static prompt => prompt.mIsActivite));
        // Drops the lines so far, among them the "hidden: prompt" of the window just closed. The
        // count of 2 below therefore stands for the two that the page change hides.
        Read();

        Open("Q");

        Assert.DoesNotContain(prompts, static prompt => prompt.mIsActivite);
        Assert.Equal(2, Read().Count(static line => line == "hidden: prompt"));
        Assert.True(free.mIsActivite);
        Assert.Same(prompts[0], Show("prompt"));

        UIPageManager.HideAllPopWindows();
        Assert.False(UIPageManager.IsCurShowPopWindow());
        // After HideAllPopWindows the free window is not handed out again, unlike the prompt
        // above: the same name now gives another instance.
        Assert.NotSame(free, Show("free"));
    }

    [Fact]
    public void Without_a_template_nothing_changes()
    {
        var page = Open("P");
        Read();

        // A missing template has to be noticed before anything is changed or announced. Each call
        // returns null, the diary gets no "before" line, and P stays the current page with the
        // single entry on record.
        Assert.Null(UIPageManager.OpenChangePage<Page>("Q", "Test/Nothing"));
        Assert.Null(UIPageManager.ShowPopWindow<DiaryWindow>("W", "Test/Nothing"));
        Assert.Null(UIPageManager.CreateWidgetInstance<Part>("part", "Test/Nothing", page, page.transform));
        Assert.Same(page, Open("P"));

        Assert.True(page.mIsActivite);
        Assert.Same(page, UIPageManager.CurUIBaseChangePage);
        Assert.Empty(Read());
        Assert.Single(UIPageManager.s_ChangePageRecord);
    }

    [Fact]
    public void Going_back_passes_pages_that_are_not_on_record()
    {
        // X is missing from the records expected below: opening the home page starts the record
        // anew, so going back never leads past it.
        foreach (var name in new[] { "X", NameDefine.UIHomePageName, "A", "B" })
            Open(name);
        Assert.True(UIPageManager.IsPreviousPageMatch("A"));
        // Becomes the current page without an entry. The first step back therefore goes to B, the
        // top of the record, and takes nothing off it.
        UIPageManager.OpenChangePage<Page>("loading", "Test/Page", isNeedRecordPage: false);

        // Goes back and describes the result as "current: newest … oldest", so "A: A" followed by
        // the home page means A is shown, with the home page as the only one below it.
        string Back(int times)
        {
            UIPageManager.BackPage(times);
            return string.Join(' ',
                UIPageManager.s_ChangePageRecord.Select(static record => record.mPageName)
                .Prepend(UIPageManager.CurUIBaseChangePage!.PageName + ":"));
        }

        Assert.Equal($"B: B A {NameDefine.UIHomePageName}", Back(1));
        Assert.Equal($"A: A {NameDefine.UIHomePageName}", Back(1));
        Assert.Equal("B", UIPageManager.PreviousPageMatchPage);
        Open("B");
        Assert.Equal($"{NameDefine.UIHomePageName}: {NameDefine.UIHomePageName}", Back(2));
        // There is nothing left to go back to, so the home page remains the current one, though
        // its own entry is taken off the record.
        Assert.Equal($"{NameDefine.UIHomePageName}:", Back(1));
    }

    [Fact]
    public void A_page_that_was_destroyed_gets_its_parameters_back()
    {
        static void Leave() => UIPageManager.OpenChangePage<DiaryPage>("B", "Test/Page");
        Open("A").Tab = 3;
        Leave();
        // Long enough for the hidden A to be destroyed, so BackPage must build a new Page whose
        // Tab starts at 0; the 3 can only come from the stored parameters.
        Sweep(10);

        UIPageManager.BackPage();

        var page = Assert.IsType<Page>(UIPageManager.CurUIBaseChangePage);
        Assert.Equal(3, page.Tab);
        Leave();
        // A is hidden already and its stored value is still 3. Opening it by name gives 7, the
        // field of the kept page: stored parameters are applied on the way back and not on a plain
        // opening.
        page.Tab = 7;
        Assert.Equal(7, Open("A").Tab);
    }

    [Fact]
    public void Hidden_pages_end_after_their_time()
    {
        // Moves the clock away from its start, so that a time counted from there instead of from
        // the moment of hiding would show up.
        Sweep(5);
        var page = Open("P");
        var window = Show("W");
        var keptWindow = Show("kept");
        Open("Q");
        UIPageManager.HidePopwindow(Show("late"));

        // P and its two windows were hidden at second 5. At 9 W is still kept, and showing and
        // hiding it restarts its time. At 11 "kept" has been hidden for six seconds and is gone,
        // while W, hidden for two, remains. P lasts longer than a window: it is there at 11 and
        // gone at 15.
        Sweep(4);
        Assert.Same(window, Show("W"));
        UIPageManager.HidePopwindow(window);
        Sweep(2);
        Assert.Equal([false, true, true],
            new UIBasePage[] { keptWindow, window, page }.Select(static hidden => hidden.IsPrefabInstanceEnable));
        Sweep(4);
        Assert.False(page.IsPrefabInstanceEnable);
        Assert.Null(UIPageManager.GetCurUIPageByName("P"));
        Assert.NotSame(page, Open("P"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_sweep_during_the_change_of_pages_spares_the_kept_one_that_opens()
    {
        var page = Open("P");
        Open("Q");
        Sweep(1);
        // Sweeps in the middle of the change with a clock a minute ahead, which makes every hidden
        // page overdue, also P, which is about to open. It must come through as the same instance
        // and reach Showing.
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyBeforeChangePage,
            static (_, _, _) => UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.RealTime + 60));

        Assert.Same(page, Open("P"));

        Assert.Equal(UIBasePage.UIPageStateEnum.Showing, page.mUIPageState);
    }

    [Fact]
    public void A_widget_shown_on_a_hidden_page_stops_listening_when_the_page_ends()
    {
        var page = Open("P");
        Open("Q");
        // The widget comes to a page that is hidden already, so it misses the page's own hiding.
        // Ending the page must still end it and take its listener off, or Heard would go to 1.
        var late = UIPageManager.CreateWidgetInstance<Part>("part", "Test/Widget", page, page.transform)!;

        Sweep(11);
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnBackKey);

        Assert.Equal((UIBasePage.UIPageStateEnum.Destroyed, 0), (late.mUIPageState, late.Heard));
    }

    [Fact]
    public void A_widget_is_made_when_it_is_first_asked_for_and_again_after_its_end()
    {
        var page = Open("P");
        // Binding only notes where the widget belongs; reading TargetWidget makes it. After
        // HideTargetVidget(true) the next read makes another, and the page's list holds that one
        // alone, so the ended one must have been taken out.
        var reference = new UIWidgetReference<Part>().BindWidget(page, page.transform, "part", "Test/Widget");
        Assert.Empty(page.mAllContainWidgets);

        var first = reference.TargetWidget;
        reference.HideTargetVidget(true);

        Assert.NotSame(first, reference.TargetWidget);
        Assert.Same(reference.TargetWidget, Assert.Single(page.mAllContainWidgets));
    }

    [Fact]
    public void A_page_whose_copy_is_gone_gets_a_new_one()
    {
        var page = Open("P");
        Open("Q");
        // Destroys the scene objects behind the manager's back. The page object itself is kept, so
        // its element fields must be bound again to the new copy; otherwise m_Title would still
        // point at the destroyed node.
        page.transform!.DestroyNow();

        Assert.Same(page, Open("P"));
        Assert.True(page.m_Title.Object.ActiveInScene);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_fault_in_a_hook_does_not_end_the_change_of_pages()
    {
        UIPageManager.OpenChangePage<Page>("P", "Test/Page", beforeVisibleAct: static _ => throw new InvalidOperationException("broken"));

        // Both messages must go out although the hook threw between them. The double space is an
        // empty "from" name, as no page was open before P.
        Assert.Equal(["before:  → P", "after:  → P"], Read());
        Assert.Contains("broken", Assert.Single(Errors));
        Assert.Equal("broken", Assert.Single(Caught).Message);
        Caught.Clear();
    }

    [Fact]
    public void A_thousand_pages_leave_nothing_behind()
    {
        static int Objects() => Scene.Roots.Sum(static root => root.Below<LayoutRect>().Count());
        Open("Q");
        Frames();
        var before = Objects();
        var gone = new List<WeakReference>();

        for (var i = 0; i < 1000; i++)
        {
            // Names repeat after seven rounds, so within a hundred rounds the same kept page is
            // noted many times; hence the Distinct at the end. The last round also ends with a
            // sweep, which leaves Q as the only page in the scene.
            gone.Add(OpenWithWindow(i));
            UIPageManager.OpenChangePage<Page>("Q", "Test/Page");
            if (i % 100 == 99)
                Sweep(11);
        }

        Assert.Equal(before, Objects());
        Assert.All(UIPageManager.s_AllAcivityPopWIndows.Values, Assert.Empty);
        GC.Collect();
        // The last one left its parameters for the way back.
        Assert.Single(gone.Select(static page => page.Target).OfType<Page>().Distinct());
    }

    [Fact]
    public void A_kept_page_opens_within_a_frame()
    {
        static void Show() =>
            UIPageManager.ShowPopWindow<DiaryWindow>(NameDefine.UISettingPopWindowName, PathDefine.UISettingPopWindowPath);
        Open("P");
        // The first showing builds the window from its template and is not timed; the loop
        // measures the return of a kept one.
        Show();

        var times = Enumerable.Range(0, 20).Select(_ =>
        {
            UIPageManager.HidePopwindow(NameDefine.UISettingPopWindowName);
            Frames();
            var start = Stopwatch.GetTimestamp();
            Show();
            Frames();
            return Stopwatch.GetElapsedTime(start);
        });

        // The quickest had the least of other programs in it.
        Assert.True(times.Min() < TimeSpan.FromSeconds(1 / 30.0));
    }

    /// <summary>
    /// The manager returns null when the template is missing; "Test/Page" is among the templates
    /// PageWorld serves.
    /// </summary>
    private static Page Open(string name) => UIPageManager.OpenChangePage<Page>(name, "Test/Page")!;

    /// <summary>
    /// With another set, a window of this name that is already showing is left alone and a further
    /// one is made; otherwise that window itself is returned.
    /// </summary>
    private static DiaryWindow Show(string name, bool another = false) =>
        UIPageManager.ShowPopWindow<DiaryWindow>(name, "Test/Window", isCreateInstanceIfIsShowing: another)!;

    /// <summary>Opens a page of its own with a window and a widget; only a weak hand stays on it.</summary>
    private static WeakReference OpenWithWindow(int number)
    {
        var page = Open($"P{number % 7}");
        Show("W");
        UIPageManager.CreateWidgetInstance<Part>("part", "Test/Widget", page, page.transform);
        return new WeakReference(page);
    }

    /// <summary>Lets so many seconds pass, then ends the pages whose time is over.</summary>
    private void Sweep(int seconds)
    {
        // Thirty frames make a second here. The extra frame after the sweep lets the world run
        // once more before a test looks at the result.
        Frames(seconds * 30);
        UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.RealTime);
        Frames();
    }

    private static IEnumerator Count(Page page)
    {
        while (true)
        {
            page.Steps++;
            yield return null;
        }
    }

    private class Part : UIBaseWidget
    {
        public int Heard;

        protected override void RegistEventMessage() => Listen(UIEventUsage.UINotifyOnBackKey, _ => Heard++);
    }

    private class Page : UIBaseChangePage
    {
        [Element] public Text m_Title = null!;
        [Element("Title")] public SceneObject Heading = null!;

        public int Frames, LateFrames, Steps, Tab;

        protected override void UpdateCall() => Frames++;
        protected override void LateUpdateCall() => LateFrames++;

        /// <summary>
        /// Runs at each hiding and stores Tab as it is then; later changes to the field don't reach
        /// the stored value. The parameters go in first, then the process is registered, then the
        /// base carries on with hiding.
        /// </summary>
        protected override void OnBeforeInVisible()
        {
            AddBackPageParameters("tab", Tab);
            RegisterBackPageProcess();
            base.OnBeforeInVisible();
        }

        /// <summary>
        /// Writes to the page it is handed and not to itself, because the one that registered may
        /// have been destroyed and replaced by then. It relies on "tab" holding an int, as
        /// OnBeforeInVisible puts it there.
        /// </summary>
        protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
        {
            ((Page)uIBaseChange).Tab = (int)parameters["tab"]!;
            base.OnBackPageProcessCallback(uIBaseChange, parameters);
        }
    }
}
