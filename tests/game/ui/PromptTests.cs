/*
 * Drives the ready-made windows as a player would: loading mask, help window, prompts, passing
 * messages, tips, picture prompt, flying coins and progress. The constructor opens an English page
 * for them to stand on. Tests call the utility or the window's own opener, let time pass with
 * Seconds, press buttons by name with Click, and collect the answers in mChosen in the order they
 * came. Windows are looked up by name in the manager's cache, and a closed one may be used again,
 * so several tests open the same window twice to see that nothing of its first use remains.
 */
using Corvane.Localization;

namespace Game.Tests.UI;

public class PromptTests : PageWorld
{
    /// <summary>
    /// The test framework makes a new instance for each test, so the list starts empty without
    /// being cleared.
    /// </summary>
    private readonly List<string> mChosen = [];

    public PromptTests()
    {
        // The base constructor has run by now, so the page manager is ready. The language is fixed
        // because texts such as "Notice" are compared in English.
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        UIPageManager.OpenChangePage<DiaryPage>("P", "Test/Page");
    }

    [Fact]
    public void The_mask_is_seen_only_when_answers_are_slow()
    {
        UILoadingMaskPage.ShowMask(2);
        Seconds(1);
        // A second request doesn't restart the wait of the first: the spinner shows 2.2 seconds
        // after the first call, though just 1.2 after this one.
        UILoadingMaskPage.ShowMask(2);
        Assert.True(UILoadingMaskPage.IsShowing);
        Assert.False(IsSpinning);
        Seconds(1.2);
        Assert.True(IsSpinning);

        // Each HideMask(false) takes back one request. Two are open, so the mask stays and goes on
        // spinning.
        UILoadingMaskPage.HideMask(false);
        Assert.True(IsSpinning);
        // A new request with a longer wait puts the spinner away again, while the mask itself
        // remains. Two requests are open once more, hence the two calls needed to end it.
        UILoadingMaskPage.ShowMask(10);
        Assert.False(IsSpinning);
        UILoadingMaskPage.HideMask(false);
        Assert.True(UILoadingMaskPage.IsShowing);
        UILoadingMaskPage.HideMask(false);
        Assert.False(UIPageManager.IsCurShowPopWindow());
    }

    [Fact]
    public void Answers_after_the_mask_has_given_up_take_nothing_from_later_requests()
    {
        var log = new List<string>();
        Log.Sink = (_, line) => log.Add(line);
        UILoadingMaskPage.ShowUILoadingMask("https://host/Logout?token=abc123&t=1", 2);
        UILoadingMaskPage.ShowMask(2);
        // By now the mask has given up by itself with both requests unanswered. The log names the
        // address it waited for, with the token's value replaced by stars.
        Seconds(15.2);
        Assert.False(UILoadingMaskPage.IsShowing);
        Assert.Contains(log, static line => line.Contains("/Logout?token=***&t=1"));

        // The late answers find no open request. If they took the count below zero, the mask of
        // the next request would not show.
        UILoadingMaskPage.HideMask(false);
        UILoadingMaskPage.HideMask(false);
        UILoadingMaskPage.ShowMask(2);
        Assert.True(UILoadingMaskPage.IsShowing);

        // With true the mask ends at once, whatever number of requests is open, and leaves the
        // cache as well.
        UILoadingMaskPage.HideMask(true);
        Assert.Null(UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UILoadingMaskPageName, 0));
    }

    [Fact]
    public void An_animated_window_closes_once_and_only_when_it_stands_open()
    {
        var window = UIHelpPopWindow.ShowHelpPopWindow("How it works", "Help")!;
        // The window is still opening, so this call is ignored along with its callback, and the
        // window goes on to its full size.
        window.HidePopWindow(() => mChosen.Add("too early"));
        Seconds(0.4);
        Assert.True(window.mIsActivite);
        Assert.Equal(new(1), window.GetComponentByName<LayoutRect>("Panel").Scale);

        window.HidePopWindow(() => mChosen.Add("closed"));
        // The window is already closing from the call before. A second callback must be neither
        // added nor put in place of the first.
        window.HidePopWindow(() => mChosen.Add("twice"));
        Seconds(0.4);
        Assert.False(window.mIsActivite);
        Assert.Equal(["closed"], mChosen);

        // Hidden on its way it forgets the callback, and opens anew.
        UIHelpPopWindow.ShowHelpPopWindow("How it works", "Help");
        Seconds(0.4);
        window.HidePopWindow(() => mChosen.Add("never"));
        // Hides the window directly in the middle of its closing. The waiting callback has to be
        // dropped there, or it would run when the window, used again below, next closes.
        UIPageManager.HidePopwindow(window);
        UIHelpPopWindow.ShowHelpPopWindow("How it works", "Help");
        Seconds(0.4);
        Assert.True(window.mIsActivite);
        Assert.Equal(["closed"], mChosen);
    }

    [Fact]
    public void A_window_keeps_taps_waiting_only_as_long_as_it_moves()
    {
        var window = UIHelpPopWindow.ShowHelpPopWindow("How it works", "Help")!;
        var panel = window.GetComponentByName<LayoutRect>("Panel");

        // Counts the frames until the effect state changes, and demands that the panel's size
        // differs after each of them. A frame without movement, in which taps would wait for
        // nothing, fails the test.
        int FramesInWhichItMoves()
        {
            var state = window.mEffectState;
            var frames = 0;
            for (; window.mEffectState == state; frames++)
            {
                var before = panel.Scale;
                Frames();
                Assert.NotEqual(before, panel.Scale);
            }
            return frames;
        }

        // Five to eight frames are at most about 0.27 seconds, so the 0.4 that other tests wait is
        // enough for a window to stand open.
        Assert.InRange(FramesInWhichItMoves(), 5, 8);
        Click(window, "onClose");
        Assert.InRange(FramesInWhichItMoves(), 3, 5);
        Assert.False(window.mIsActivite);
    }

    [Theory]
    [InlineData(PromptType.PROMPT_HAVE_TITLE, PromptButtonStateEnum.DoubleButton, "onConfirm onCancel")]
    [InlineData(PromptType.PROMPT_HAVE_TITLE, PromptButtonStateEnum.OnlySureButton, "onConfirm")]
    [InlineData(PromptType.PROMPT_HAVE_TITLE, PromptButtonStateEnum.OnlyCancelButton, "onCancel")]
    [InlineData(PromptType.PROMPT_OnlyMiddleBtn_AndClose, PromptButtonStateEnum.DoubleButton, "onConfirm")]
    public void A_prompt_shows_the_buttons_it_needs(PromptType type, PromptButtonStateEnum buttons, string shown)
    {
        // The prompt type goes before the button state: the last case asks for two buttons and
        // gets the confirm button alone. The empty title is filled with "Notice".
        UIPageHelpUtility.PushGeneralPromptPage(type, true, "", "@SystemBusy", 0, "Yes", "No", buttons, null, null, false);

        var prompt = Prompt()!;
        // The names are checked in this fixed order, so the expected string must list them in the
        // same one.
        Assert.Equal(shown.Split(' '),
            new[] { "onConfirm", "onCancel", "onCloseButton" }.Where(name => prompt.GetGameObjectByName(name).ActiveInScene));
        Assert.Equal("Notice", prompt.GetComponentByName<Text>("titleTxt").Value);
    }

    [Fact]
    public void Prompts_stack_and_answer_once()
    {
        foreach (var number in new[] { 1, 2, 3 })
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "@", $"Question {number}", "Yes", "No",
                () => mChosen.Add($"yes {number}"), () => mChosen.Add($"no {number}"), true);
        // Offers one button text but asks for two buttons; no prompt comes of it, and the count
        // below stays at 3.
        UIPageHelpUtility.PushSpecialPromptPage(true, "", "Nothing", "Yes", PromptButtonStateEnum.DoubleButton, null, true);

        var prompts = UIPageManager.s_AllAcivityPopWIndows[NameDefine.UIGeneratePopupPageName];
        Assert.Equal(3, prompts.Count);
        // From the newest to the oldest, each with another button. Closing counts as cancelling,
        // which gives "no 1", and each prompt must call its own callbacks although the three share
        // a name.
        Click(prompts[2], "onConfirm");
        Click(prompts[1], "onCancel");
        Click(prompts[0], "onCloseButton");

        Assert.Equal(["yes 3", "no 2", "no 1"], mChosen);
        Assert.Null(Prompt());
        // A title of a lone "@" has no key behind it and is shown as it stands.
        Assert.Equal("@", prompts[0].GetComponentByName<Text>("titleTxt").Value);
    }

    [Fact]
    public void An_answer_may_lead_to_a_question_on_another_page()
    {
        static void Ask(string question, Action? then) => UIPageHelpUtility.PushErrorRetryView(then, false, true, "", question, "");
        // The callback runs while the first prompt is being answered. It changes the page, which
        // hides the windows of P, and then asks again; the clean-up after the first answer must
        // not close the second prompt.
        Ask("First", static () =>
        {
            UIPageManager.OpenChangePage<DiaryPage>("Q", "Test/Page");
            Ask("Second", null);
        });

        Click(Prompt()!, "onConfirm");

        Assert.Equal("Second", Prompt()?.GetComponentByName<Text>("promptTxt1").Value);
    }

    [Fact]
    public void A_text_of_any_length_leaves_the_buttons_in_sight_and_is_read_from_its_top()
    {
        // The second round gets the prompt that was kept from the first, scrolled away from its
        // top.
        foreach (var _ in (int[])[1, 2])
        {
            UIPageHelpUtility.PushErrorRetryView(null, false, true, "", string.Join('\n', Enumerable.Range(0, 200)), "");
            Seconds(0.4);
            var view = Prompt()!.transform!.Below<ScrollView>().Single();
            Assert.True(view is { AtStart: true, AtEnd: false });
            // Two hundred lines would be far higher than the screen of 1334, so the panel has to
            // stop growing and let the text scroll.
            Assert.InRange(Prompt()!.GetComponentByName<LayoutRect>("Panel").Size.Y, 600, 1000);
            // Moves the text away from its top before closing, so that the next round fails if the
            // old position is kept.
            view.Position = new(0, 0);
            Click(Prompt()!, "onConfirm");
        }
    }

    [Fact]
    public void Messages_go_by_themselves()
    {
        // An empty message must open nothing at all, not an empty box.
        UIPageHelpUtility.PushErrorMessage("");
        Assert.False(UIPageManager.IsCurShowPopWindow());

        UIPageHelpUtility.PushErrorMessage("@SystemBusy");
        var toast = UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIGenerateTextPopWindowName, 1)!;
        Assert.Equal(LocalizationManager.GetLocalizationByKey("@SystemBusy"), toast.GetComponentByName<Text>("promptTxt2").Value);
        UIPageHelpUtility.ShowTipMessage("One");
        Seconds(1);
        UIPageHelpUtility.ShowTipMessage("Two");
        Assert.Equal(2, UIPageManager.s_AllAcivityPopWIndows[NameDefine.UIGeneralTipPopWindowName].Count(static tip => tip.mIsActivite));
        // The message has stood for 1.9 seconds and is still there; at 2.2 it is gone. The second
        // tip started at second 1 and has ended by 2.7, so tips last less than 1.7.
        Seconds(0.9);
        Assert.True(toast.mIsActivite);
        Seconds(0.3);
        Assert.False(toast.mIsActivite);
        Seconds(0.5);
        Assert.False(UIPageManager.IsCurShowPopWindow());

        // What tells of a wrong code doesn't lie over the picture that has the right one.
        var picture = UIVerificationPopup.ShowVerificationPopup()!.GetComponentByName<Image>("CapthchaImg").Rect;
        Seconds(0.4);
        UIPageHelpUtility.PushErrorMessage("@SystemBusy");
        var message = toast.GetComponentByName<LayoutRect>("Content");
        // World y grows upwards: the lower edge of the message must be above the upper edge of the
        // picture. The toast is the same window as before, shown again.
        Assert.True(message.ToWorld(new(0, message.Own.Y)).Y > picture.ToWorld(new(0, picture.Own.Top)).Y);
    }

    [Fact]
    public void Messages_that_he_hears_only_once_stand_one_below_the_other_but_never_fill_the_screen()
    {
        // Repeated texts give one line, and no more than the newest three are kept: 1, 2, 3, 4 and
        // "Busy" leave 3, 4 and "Busy".
        foreach (var sale in (int[])[1, 2, 1, 3, 4, 4])
            Phrases.TellAnywhere($"Sold for {sale} coins");
        Phrases.Tell("Busy");
        var toast = UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIGenerateTextPopWindowName, 1)!;
        Assert.Equal("Sold for 3 coins\nSold for 4 coins\nBusy", toast.GetComponentByName<Text>("promptTxt2").Value);
        Seconds(2.2);
        Assert.False(UIPageManager.IsCurShowPopWindow());
    }

    [Fact]
    public void What_a_player_hears_only_once_he_may_read_after_he_has_signed_out_but_not_the_next_one()
    {
        Phrases.TellAnywhere("You got 200 coins");
        EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_LoginSuccess); // the same player's, after a long absence
        // A login by itself doesn't clear the message. Only one that follows the player's end
        // does, since the message might then be read by somebody else.
        PlayerEnd.Come();
        Assert.True(UIPageManager.IsCurShowPopWindow());
        EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_LoginSuccess);
        Assert.False(UIPageManager.IsCurShowPopWindow());
    }

    [Fact]
    public void Tips_show_only_what_they_are_given()
    {
        UITipsPopupPage.ShowTipsPop("", "", "@SystemBusy", "@confirm", "", confirmAction: () => mChosen.Add("yes"));
        var tips = UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UITipsPopupPageName, 1)!;
        // The empty cancel text and the empty title switch their nodes off instead of leaving a
        // blank button and heading.
        Assert.False(tips.GetGameObjectByName("onCancel").Active);
        Assert.False(tips.GetGameObjectByName("promptTitle").Active);
        Click(tips, "onConfirm");
        Assert.Equal(["yes"], mChosen);

        var prizes = Enumerable.Repeat(new UIShowPrizeInfor("", BusiType.Coin, "1,000", "", BusiItemProType.None), 5).ToList();
        UIUnLockTipsPopupPage.ShowTipsPop(prizes, "Unlock", "Play more", "OK", () => mChosen.Add("unlock"));
        // An empty list of prizes is turned away, so the window keeps the title "Unlock" and its
        // callback. Of the five prizes given before, three are shown.
        UIUnLockTipsPopupPage.ShowTipsPop([], "Nothing", "", "", null);
        var unlock = UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIUnLockTipsPopupPageName, 1)!;
        Assert.Equal(3, unlock.GetGameObjectByName("PrizeContainer").Children.Count(static item => item.Active));
        Assert.Equal("Unlock", unlock.GetComponentByName<Text>("titleTxt").Value);

        // However often it is tapped on its way in and out.
        for (; unlock.mIsActivite; Frames())
            Click(unlock, "onConfirm");
        Assert.Equal(["yes", "unlock"], mChosen);
    }

    [Fact]
    public void A_picture_prompt_can_be_a_passing_text()
    {
        var prompt = UIPageManager.ShowPopWindow<UIImageGeneratePopupPage>(NameDefine.UIImageGeneratePopupPageName,
            PathDefine.UIImageGeneratePopupPagePath)!;
        // The text about missing cash is shown here without the button to recharge.
        prompt.SetMessage(PromptType.PROMPT_HAVE_TITLE, false, "Done", "No cash", "Sorry", "OK", "", 0,
            PromptButtonStateEnum.OnlySureButton, null, () => mChosen.Add("no"), true);
        Assert.False(prompt.GetGameObjectByName("RechargeBtn").Active);
        Assert.True(prompt.GetGameObjectByName("Insufficient").ActiveInScene);

        // As plain text the prompt closes by itself after the given 2 seconds. That isn't an
        // answer, so the callback for "no" must not run.
        prompt.SetMessage(PromptType.PROMPT_OnlyText, true, "", "", "Saved", "", "", 2, PromptButtonStateEnum.DoubleButton, null,
            () => mChosen.Add("no"), false);
        Seconds(1.9);
        Assert.True(prompt.mIsActivite);
        Seconds(0.4);
        Assert.False(prompt.mIsActivite);
        Assert.Empty(mChosen);

        // A question that takes the place of such a text stays.
        prompt.ShowPage();
        prompt.SetMessage(PromptType.PROMPT_OnlyText, true, "", "", "Saved", "", "", 1, PromptButtonStateEnum.DoubleButton, null,
            null, false);
        // Replaces the text while its second is still running. The old timer has to be stopped, or
        // it would close the question before the two seconds below are over.
        prompt.SetMessage(PromptType.PROMPT_HAVE_TITLE, true, "Done", "", "Go on?", "OK", "", 0, PromptButtonStateEnum.OnlySureButton, null,
            null, false);
        Seconds(2);
        Assert.True(prompt.mIsActivite);
    }

    [Fact]
    public void Coins_fly_and_are_gone()
    {
        var page = UIPageManager.CurUIBaseChangePage!;
        var coins = UICoinFlayEffect.GetUICoinFlayEffectWidget(page.transform, page)!;
        // Counts the active icons, as those that have landed may stay in the container switched
        // off.
        int Flying() => coins.GetGameObjectByName("Content").Children.Count(static icon => icon.Active);

        coins.ShowCoinFlay(0.5f, new(375, 600), new(700, 1300));
        Assert.Equal(12, Flying());
        Seconds(0.5);
        coins.ShowCoinFlay(0, new(375, 600), new(700, 1300));
        // The second flight begins while the widget is still in use from the first, and exactly
        // five icons are active right after it.
        Assert.Equal(5, Flying());
        Seconds(3);
        Assert.False(coins.mIsActivite);
        Assert.Equal(0, Flying());
    }

    [Theory]
    [InlineData(0.456f, "45%100")]
    [InlineData(0.999f, "99%100")]
    [InlineData(1, "100%100")]
    public void Progress_follows_its_messages(float progress, string shown)
    {
        var page = UIPageManager.CurUIBaseChangePage!;
        // The widget must exist before the message is sent, as it learns of progress by listening.
        var widget = UIPageManager.CreateWidgetInstance<UIProgressChangeWidget>(NameDefine.UIProgressChangeWidgetName,
            PathDefine.UIProgressChangeWidgetPath, page, page.transform)!;

        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAsssetUpgradeProgressChange, "Loading", progress);

        Assert.Equal(shown, widget.GetComponentByName<Text>("ProgressText").Value);
        // The bar gets the exact value, not the cut percentage of the text.
        Assert.Equal(progress, widget.GetComponentByName<Image>("ProgressBar").FillAmount);
    }

    /// <summary>
    /// A mask that isn't found gives null, and the comparison with true turns that into false.
    /// </summary>
    private static bool IsSpinning =>
        UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UILoadingMaskPageName, 1)?.GetComponentByName<Image>("loading").Enabled == true;

    /// <summary>
    /// Null means that no prompt is showing; tests use this to see that one has closed.
    /// </summary>
    private static UIBasePopWindow? Prompt() => UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIGeneratePopupPageName, 1);
}
