/*
 * Plays the slot machine through its buttons and follows one spin from the tap to the paid win,
 * with failures, pages left in mid-spin and time in the background thrown in. A test opens a
 * machine with a stake, orders the window that the server draws next, spins, and lets time pass
 * before it compares the page with the server. The order has to come before the tap, and the
 * expected sums start from the 10000 coins of a new visitor.
 */
using static Qel.Brenlo.UISlotMachineBasePage;

namespace Game.Tests.MiniGames;

public sealed class SlotMachineTests : SlotWorld
{
    [Fact]
    public void A_spin_takes_the_stake_at_once_and_shows_the_win_when_the_reels_stand()
    {
        Open(stake: 1000);

        // Each spin costs 1000, so the balance goes 10000, 9000, 10500, 24500, 29500. The last
        // window wins on three rows at once, and their wins add up to 6000.
        foreach (var (window, bonus) in new[] { (NoWin, 0), (SmallWin, 2500), (BigWin, 15000), ("222 333 444", 1500 + 2000 + 2500) })
        {
            var before = OauthDataMgr.UserConin;
            Order(window);
            Press("OnPlay");
            Pass(0.1);
            Input.Release();
            Pass(Frame);
            Assert.Equal((SlotchPlayButtonState.Stop, "Stop"), (Machine.mSlotchPlayButtonState, TextOf("PlayText1")));
            Pass(1.5);
            // Only the stake is gone while the reels turn; a win shown now would give the result
            // away.
            Assert.Equal($"{before - 1000:N0}", ShownBalance);
            Assert.NotEqual(ReelState.None, Machine.mReelStateInfor);

            Pass(3);
            Assert.Equal(window, Window);
            Assert.Equal($"{before - 1000 + bonus:N0}", ShownBalance);
            Pass(12);
            Assert.Equal(SlotchPlayButtonState.None, Machine.mSlotchPlayButtonState);
        }
        Assert.Equal(2500 + 15000 + 6000, Machine.mTotalWinAccount);
        Assert.Equal(ServerBalance, OauthDataMgr.UserConin);
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_reels_stop_one_after_the_other_and_then_the_lines_light_up()
    {
        Open(stake: 100);
        Spin("712 374 567");
        var reels = Machine.transform!.Below<VerticalLoopCircleTween>().ToList();
        // All reels have to be turning first. Before the start none of them scrolls, and the next
        // wait would end at once.
        SecondsUntil(() => reels.TrueForAll(static reel => reel.IsScrolling));
        SecondsUntil(() => !reels[0].IsScrolling);
        Assert.InRange(SecondsUntil(() => !reels[1].IsScrolling), 0.2, 0.35);
        Assert.InRange(SecondsUntil(() => !reels[2].IsScrolling), 0.2, 0.35);
        // At the moment the last reel stands, 10,000 less the stake of 100 is shown and no line is
        // lit. The 1,200 for the three sevens across the window follows within the next 1.6
        // seconds.
        Assert.Equal(("712 374 567", "... ... ...", "9,900"), (Window, Lights, ShownBalance));

        Pass(0.6);
        Assert.Equal("x.. .x. ..x", Lights);
        Pass(1);
        Assert.Equal("11,100", ShownBalance);
        Pass(10);
        Spin(NoWin);
        Pass(5);
        Assert.Equal("... ... ...", Lights);
    }

    /// <summary>
    /// Only "lost" gets as far as the draw: 10000 - 1000 + 2500 = 11500. In the other cases the
    /// server still has 10000, so the app must not keep the stake it took off.
    /// </summary>
    [Theory]
    [InlineData("refused", 10000)]
    [InlineData("empty", 10000)]
    [InlineData("lost", 11500)] // the server has paid, only nobody has heard of it
    [InlineData("too late", 10000)]
    public void A_spin_without_an_answer_is_told_and_the_balance_is_the_servers(string failure, int balance)
    {
        Open(stake: 1000);
        Failure = failure;
        // Nothing in the test takes this back, so the second spin counts on the failure having run
        // out by then.
        if (failure == "refused")
            Server.Controls.Fail("/Slots/Go");
        if (failure == "too late")
            Slow(11);
        Spin(SmallWin);
        SecondsUntil(NameDefine.UIGenerateTextPopWindowName);

        Pass(1);
        AssertAtRest(balance);

        // The machine is ready, and the next spin is right again.
        Failure = "";
        Pass(3);
        Slow(0);
        Spin(SmallWin);
        Pass(10);
        AssertAtRest(balance + 1500);
    }

    [Fact]
    public void Whoever_leaves_in_mid_spin_or_ends_the_game_has_the_servers_balance()
    {
        Open(stake: 1000);
        Spin(SmallWin);
        Pass(1);
        Tap("BackButton");
        Pass(1);
        // The server paid while the reels were still turning: 10000 - 1000 + 2500. The page that
        // was left can't show the win any more, so the balance has to arrive without it.
        Assert.Equal((NameDefine.UISlotMachineListPageName, "11,500"), (Page, ShownBalance));

        Tap("ItemButton");
        Assert.Equal((1000, 0), (Machine.mCurBettingCount, Machine.mTotalWinAccount));
        Spin(BigWin);
        Pass(0.5);
        BeginAgain();
        // 11500 - 1000 + 15000, although the app began anew half a second into the spin.
        Assert.Equal((NameDefine.UIHomePageName, 25500), (Page, OauthDataMgr.UserConin));
        Assert.Empty(Errors);
    }

    /// <summary>Coming back from the background asks for the balance, which holds the win already.</summary>
    [Fact]
    public void The_background_neither_gives_the_win_away_nor_loses_it()
    {
        Open(stake: 1000);
        Spin(BigWin);
        Away(120);
        Pass(1);
        // The server's balance is 24,000 by now, but the spin is still being shown, so the top bar
        // stays at the balance without the win and the stake is locked.
        Assert.Equal(("9,000", false), (ShownBalance, CanChangeStake));
        Pass(12);
        AssertAtRest(24000);

        // After a very long time the app begins anew.
        Spin(SmallWin);
        // Here the spin is not played to its end: the home page has 24000 - 1000 + 2500, the top
        // bar is no longer held back and the sound of the reels is gone.
        Away(24 * 3600);
        Pass(5);
        Assert.Equal((NameDefine.UIHomePageName, 25500, false), (Page, OauthDataMgr.UserConin, UIHeadInforPopup.m_IsDlayRefreshView));
        Assert.DoesNotContain("slotSpin", Sounds);
    }

    [Fact]
    public void A_balance_that_overtakes_the_answer_does_not_lose_the_stake_twice()
    {
        Open(stake: 5000);
        Slow(2);
        Spin(NoWin);
        // This stands for a balance from the server that has the stake off already, 10000 - 5000,
        // and comes before the delayed answer. Taking the stake off it once more would show 0.
        OauthDataMgr.UpdateCoinAmount(5000, false, true);
        SecondsUntil(static () => Machine.mReelStateInfor != ReelState.None);
        Pass(1.5);

        Assert.Equal("5,000", ShownBalance);
    }

    [Fact]
    public void A_machine_that_was_left_does_not_play_the_answer_it_has_missed()
    {
        Open(stake: 1000);
        Slow(3);
        Spin(SmallWin);
        // One second passes elsewhere, so the answer, three seconds late, comes when the machine
        // is on show again. It may bring the balance up to date but must not start the reels.
        GoElsewhere();
        UIPageManager.BackPage();
        Pass(5);

        AssertAtRest(11500);
    }

    [Fact]
    public void A_machine_without_reels_takes_no_stake()
    {
        Start();
        OpenList();
        // It comes after OpenList, which asks the server for a description too, and before the tap
        // that opens the machine. The stakes are in order; only the window of two by two leaves
        // the machine without strips.
        SlotMachineDataMgr.SaveSlotMachineData(new() { data = new() { betLevels = [100, 200], initItems = [[1, 2], [3, 4]] } }, null);
        Tap("ItemButton");
        Spin(SmallWin);

        Assert.True(IsShown(NameDefine.UIGenerateTextPopWindowName));
        AssertAtRest(10000);
    }

    [Fact]
    public void A_machine_that_could_not_be_shown_again_is_shown_the_next_time()
    {
        Open(stake: 500);
        GoElsewhere();
        Pass(300, frame: 1); // so long that the page is made anew
        // Set only now, after the long wait, so that it strikes the request made on the way back
        // to the machine.
        Server.Controls.Fail("/Slots");
        UIPageManager.BackPage();
        Pass(1);
        Assert.Equal("0", TextOf("TotalWonAmount"));
        GoElsewhere();
        UIPageManager.BackPage();
        Pass(3);
        Spin(SmallWin);
        Pass(10);

        Assert.Equal((SlotMachineType.YingChao, SmallWin), (Machine.mSlotMachineEnum, Window));
        // 10000 - 500 + 1250, two and a half times the stake of 500.
        AssertAtRest(10750);
    }

    [Fact]
    public void Coming_back_to_a_machine_shows_it_again()
    {
        Open(stake: 500);
        Spin(SmallWin);
        Pass(10);
        GoElsewhere();
        Assert.Null(SlotMachineDataMgr.mSlotResponse);
        UIPageManager.BackPage();
        Pass(1);

        Assert.Equal((NameDefine.UISlotYingChaoPageName, 500, 0), (Page, Machine.mCurBettingCount, Machine.mTotalWinAccount));
        // The page made its way back with the window of the description, not with the one the last
        // spin ended on. The stake is kept, while the total won starts from 0.
        Assert.Equal(string.Join(' ', SlotMachineDataMgr.mCurSlotMachine!.initItems.Select(static row => string.Concat(row))), Window);
        Spin(SmallWin);
        Pass(4);
        Assert.Equal(SmallWin, Window);
    }

    [Fact]
    public void Stakes_go_up_and_down_as_far_as_the_balance_covers_them()
    {
        Open();
        Assert.Equal("5000", TextOf("BetAmount"));
        // Without a stored stake the machine takes 5000, the highest that 10000 coins cover, so
        // there is no way further up.
        Assert.Equal((true, false, false), (CanPress("OnMinus"), CanPress("OnPlus"), CanPress("OnMax")));
        foreach (var (button, stake) in new[]
        {
            ("OnMinus", 2000),
            ("OnMinus", 1000),
            ("OnMinus", 500),
            ("OnMinus", 100),
            ("OnPlus", 500),
            ("OnMax", 5000),
        })
        {
            Assert.True(CanPress(button));
            Tap(button);
            Assert.Equal($"{stake}", TextOf("BetAmount"));
            // The name of the event carries the stake plus one, such as slots_Bet_2001 for 2000,
            // while the button for the highest stake has an event of its own.
            Assert.Contains(button == "OnMax" ? "TraceEvent_Common(max_bet)" : $"TraceEvent_Common(slots_Bet_{stake + 1})", Calls);
        }

        // A balance that only just covers a stake takes the one below it.
        OauthDataMgr.UpdateCoinAmount(2000, true, true);
        // With exactly 2000 coins this button goes to 1000, whereas opening a machine with 2000
        // coins does take 2000, as the next test shows.
        Tap("OnMax");
        Assert.Equal(1000, SlotMachineDataMgr.GetLocalStoreSlotBettingAccount(SlotMachineType.YingChao));

        // One that doesn't cover it leads to more coins and not to the server.
        OauthDataMgr.UpdateCoinAmount(999, true, true);
        // The stake is 1000, one coin more than the app has. The server still holds 10000, because
        // the balance was changed in the app alone.
        Tap("OnPlay");
        Assert.Equal(SlotchPlayButtonState.None, Machine.mSlotchPlayButtonState);
        Assert.Equal(10000, ServerBalance);
    }

    [Fact]
    public void A_machine_opens_with_the_last_stake_or_else_the_highest_that_is_covered()
    {
        Open();
        // In turn: the last stake is on offer and covered; 700 is not on offer, so the highest
        // covered one is taken; 5000 is not covered, so it is 2000; and 99 coins cover nothing,
        // which leaves the lowest, 100.
        foreach (var (last, balance, stake) in new[] { (500, 10000, 500), (700, 10000, 5000), (5000, 2000, 2000), (500, 99, 100) })
        {
            SlotMachineDataMgr.SetLocalStoreSlotBettingAccount(SlotMachineType.YingChao, last);
            OauthDataMgr.UpdateCoinAmount(balance, true, true);
            Machine.ShowSlotMachine(SlotMachineType.YingChao);

            Assert.Equal(($"{stake}", stake),
                (TextOf("BetAmount"), PlayerPrefsManager.GetInt($"LastSlotBetAmount_{OauthDataMgr.Uid}_Slot_1", 0)));
        }
    }

    [Fact]
    public void Without_a_description_the_list_asks_again_before_a_machine_opens()
    {
        Start();
        Server.Controls.Fail("/Slots");
        OpenList();
        Assert.NotEqual("", TextOf("Message"));

        Tap("onRetry");
        Pass(1);
        Tap("ItemButton");
        Assert.Equal(NameDefine.UISlotYingChaoPageName, Page);
    }

    /// <summary>
    /// One sign for each cell, row by row as in Window: x where any emitter below the cell gives
    /// off sparks.
    /// </summary>
    private static string Lights => Cells(static cell => cell.Object.Below<Emitter>().Any(static sparks => sparks.IsEmitting) ? "x" : ".");

    /// <summary>
    /// Opens a list page under another name on top of the machine, so that BackPage leads back to
    /// the machine.
    /// </summary>
    private void GoElsewhere()
    {
        UIPageManager.OpenChangePage<UISlotMachineListPage>("Elsewhere", PathDefine.UISlotMachineListPagePath);
        Pass(1);
    }
}
