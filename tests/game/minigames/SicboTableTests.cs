/*
 * Plays the dice table against the real server and breaks the connection, or the server itself, at
 * different moments of a round. SitDown brings the player to the table, and the test bets, breaks
 * the line and waits for a new round before it compares coins, chips and windows. A second test
 * checks when the question window gives its answer.
 */
using Game.Tests.Social;

namespace Game.Tests.MiniGames;

public sealed class SicboTableTests : SocialWorld
{
    /// <summary>The player has 100 of his 10,000 coins on small, which the next throw would double.</summary>
    [Theory]
    [InlineData("server", null, 10_000)]
    [InlineData("server", 1, 10_100)]
    [InlineData("line", 1, 10_100)]
    [InlineData("line", 4, 10_100)]
    public void After_a_break_the_stake_is_paid_or_given_back_once_and_the_table_takes_bets(string broken, int? secondsAfterThrow,
        long coins)
    {
        SitDown();
        // The dice are fixed beforehand: 1 + 2 + 4 = 7 is small, so the bet wins.
        Server.Controls.Run("sicbo", "124");
        Tap("UISicboBigSmallContentItem");
        Assert.Equal(9900, OauthDataMgr.UserConin);
        // The issue is kept to tell a new round from the one with the bet.
        var issue = SicboDataMgr.mSicboResponseEntrySicboModel!.issue;
        // Null means that the break comes before the throw, so the stake goes back: 9,900 + 100.
        // Otherwise the win is paid: 9,900 + 200.
        if (secondsAfterThrow is { } seconds)
        {
            Server.Controls.Run("hurry", "sicbo");
            Pass(seconds);
        }

        if (broken == "server")
            RestartServer();
        else
            Server.Controls.Run("drop");
        // The status alone would not do, as the old round may still be on the client.
        Until(() => SicboDataMgr.mSicboResponseEntrySicboModel is { status: SicboStateEnum.WaitStart } round && round.issue != issue);
        Pass(2);

        Assert.Equal((coins, 0), (OauthDataMgr.UserConin, SicboDataMgr.mBigSmallBetCount));
        Assert.Contains(Scene.Find("UIHeadInforPopup")!.Below<Text>(), text => text.Value == $"{coins:N0}");
        Assert.DoesNotContain(Scene.All<UISicboBetShowCoin>(), static chip => chip.Object.Active && chip.IsSelfBet);
        Assert.False(IsShown("UISicboResultWidget") || UILoadingMaskPage.IsShowing);
        // A new bet shows that the table is open again and that the balance is not just a number
        // on the screen.
        Tap("UISicboBigSmallContentItem");
        Assert.Equal(coins - 100, OauthDataMgr.UserConin);
    }

    [Theory]
    [InlineData("ConfirmButton", true)]
    [InlineData("CancelButton", false)]
    public void A_question_is_answered_once_its_window_has_closed(string button, bool answer)
    {
        Start();
        List<(bool, bool)> heard = [];
        // The callback notes whether the window is still visible at that moment, and the list
        // would show a second call.
        UIPageManager.ShowPopWindow<UISicboPromPopWindow>(NameDefine.UISicboPromPopWindowName, UISicboPromPopWindow.TemplatePath)!
            .ShowSicboTipView("Leave the table?", "Leave",
                isConfirmed => heard.Add((isConfirmed, IsShown(NameDefine.UISicboPromPopWindowName))));
        Pass(1);
        Tap(button);
        Assert.Equal([(answer, false)], heard);
    }

    private void SitDown()
    {
        // This has to come before the entry, or the wait below would end at once with an old
        // model.
        SicboDataMgr.ClearData(); // whatever an earlier test has left
        PlayerPrefsManager.SetBool("UISicboModeule_Guide", false);
        Start();
        APPFunctionJumpManager.S_Instance.EntrySicbo();
        Until(static () => SicboDataMgr.mSicboResponseEntrySicboModel is not null);
        Pass(1);
    }
}
