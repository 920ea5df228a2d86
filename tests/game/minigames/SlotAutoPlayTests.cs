/*
 * Tests the slot machine's automatic spinning, which a long press starts and a tap ends, with
 * slow, failed and late answers. Each test opens the machine with a stake, orders the results of
 * the coming spins and holds the button, then lets time pass and compares the balance and the
 * state. A player starts with 10,000 coins, and at a stake of 100 a small win pays 250.
 */
using static Qel.Brenlo.UISlotMachineBasePage;

namespace Game.Tests.MiniGames;

public sealed class SlotAutoPlayTests : SlotWorld
{
    [Fact]
    public void A_long_press_spins_until_the_next_tap()
    {
        Open(stake: 100);
        Order(NoWin);
        Order(NoWin);

        Hold(0.6);
        Pass(4);
        // Each spin takes its stake, so the balance tells how many have begun: one by now, two
        // after the next wait.
        Assert.Equal(9900, OauthDataMgr.UserConin);
        Pass(4);
        Assert.Equal(9800, OauthDataMgr.UserConin);
        Tap("OnPlay");
        Pass(10);

        AssertAtRest(9800);
        // A single spin after the end shows that the machine still works: 9,800 - 100 + 250 =
        // 9,950.
        Spin(SmallWin);
        Pass(10);
        Assert.Equal(9950, OauthDataMgr.UserConin);
    }

    /// <summary>The finger that ends the spinning goes down before a spin is asked for and up while it is on its way.</summary>
    [Fact]
    public void Who_ends_the_spinning_while_a_spin_is_on_its_way_still_gets_its_win()
    {
        Open(stake: 100);
        Order(NoWin);
        Hold(0.6);
        Order(SmallWin);
        // The reels must be at rest, so that the finger goes down between two spins. The answer
        // then takes 2 seconds, and the release after 1.5 falls into the wait.
        SecondsUntil(static () => Machine.mReelStateInfor == ReelState.None);
        Slow(2);
        Press("OnPlay");
        Pass(1.5);
        Input.Release();
        Pass(15);

        Assert.Equal(SmallWin, Window);
        AssertAtRest(10050);
    }

    /// <summary>Who gives up waiting loses nothing, and can't pay for a second spin meanwhile.</summary>
    [Fact]
    public void An_answer_that_comes_after_all_is_played()
    {
        Open(stake: 100);
        // The network would otherwise give up before the answer, which takes 20 seconds. The
        // setting is static and is put back at the end.
        UnityNetworkManager.ResetGlobalTimeOut(60);
        Order(NoWin);
        Order(SmallWin);
        Hold(0.6);
        Pass(3);
        Slow(20);
        Assert.InRange(SecondsUntil(NameDefine.UIGeneratePopupPageName), 15, 18);
        Pass(0.5);
        Tap("onConfirm");
        Tap("OnPlay");
        // The first late spin is still open, so the tap must not start another one.
        Assert.Equal(SlotchPlayButtonState.None, Machine.mSlotchPlayButtonState);

        Pass(15);
        Assert.Equal(SmallWin, Window);
        AssertAtRest(10050);
        UnityNetworkManager.ResetGlobalTimeOut(10);
    }

    /// <summary>
    /// Half a second is already a long press. One frame of 2 seconds is still a tap, as a stalled
    /// game can't tell how long the finger was really down.
    /// </summary>
    [Theory]
    [InlineData(0.4, Frame, SlotchPlayButtonState.Stop)]
    [InlineData(0.5, Frame, SlotchPlayButtonState.AutoPlay)]
    [InlineData(2, 2, SlotchPlayButtonState.Stop)] // the game has stalled
    public void Half_a_second_tells_a_tap_from_a_long_press(double seconds, double frame, SlotchPlayButtonState state)
    {
        Open(stake: 100);
        Press("OnPlay");
        Pass(Frame);
        Pass(seconds, frame);
        Input.Release();
        Pass(Frame);

        Assert.Equal(state, Machine.mSlotchPlayButtonState);
    }

    [Fact]
    public void A_tap_during_a_big_win_ends_the_spinning()
    {
        Open(stake: 100);
        Order(BigWin);
        Hold(0.6);
        SecondsUntil(NameDefine.UISlotYingChaoBigWinPopWindowName);
        Pass(1);
        Tap("OnPlay");
        Pass(15);

        // The big win pays 1,500, and no further stake is taken: 10,000 - 100 + 1,500.
        AssertAtRest(11400);
    }

    [Fact]
    public void The_spinning_ends_with_the_coins_and_offers_more()
    {
        // Two spins without a win use up all 10,000 coins, so a third can't be paid.
        Open(stake: 5000);
        Order(NoWin);
        Order(NoWin);
        Hold(0.6);
        Pass(15);

        AssertAtRest(0);
        Assert.True(IsShown(NameDefine.UICoinInsufficientPageName) || IsShown(NameDefine.UIExchangeCoinPageName));
    }

    /// <summary>
    /// The first spin leaves 9,900. With "empty" the second costs nothing, while with "lost" its
    /// stake and win both count: 9,900 - 100 + 250.
    /// </summary>
    [Theory]
    [InlineData("empty", 9900)]
    [InlineData("lost", 10050)]
    public void The_spinning_ends_with_a_spin_that_fails(string failure, int balance)
    {
        Open(stake: 100);
        Order(NoWin);
        Order(SmallWin);
        Hold(0.6);
        Pass(1);
        Failure = failure;
        SecondsUntil(NameDefine.UIGenerateTextPopWindowName);
        // The failure ends here, so that later requests get through and the balance can settle.
        Failure = "";
        Pass(20);

        AssertAtRest(balance);
    }

    /// <summary>The answer arrives in the background. The machine looks for it every few frames, so each of them is tried.</summary>
    [Fact]
    public void Time_in_the_background_is_no_waiting_for_the_server()
    {
        Open(stake: 100);
        Order(NoWin);
        Hold(0.6);
        for (var frames = 1; frames <= 4; frames++)
        {
            Order(NoWin);
            Slow(1);
            SecondsUntil(static () => UILoadingMaskPage.IsShowing);
            // The pause starts one frame later in each round, so that it meets every step of the
            // machine's search for the answer.
            Pass(frames * Frame);
            Slow(0);
            // Time moves on without a frame, so the answer is due before the machine can look for
            // it.
            Time.Advance(TimeSpan.FromSeconds(1));
            Away(120);
            Pass(1);

            Assert.False(IsShown(NameDefine.UIGeneratePopupPageName));
            Assert.Equal(SlotchPlayButtonState.AutoPlay, Machine.mSlotchPlayButtonState);
        }
        Tap("OnPlay");
        Pass(10);
        // One spin before the loop and four in it cost 500 coins.
        AssertAtRest(9500);
    }
}
