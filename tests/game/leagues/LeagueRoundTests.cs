/*
 * Plays league rounds from bet to payout on the real pages, against a test server that can drop
 * the line, lose answers or fail requests. Start opens a room, Hurry moves the round on, and Pass
 * and Until let time run while a condition is watched. The tests compare two balances: the booked
 * one, which changes when the server pays, and the shown one, which must wait until the cards have
 * revealed the winners.
 */
using Qel.Protocol.Sockets;

namespace Game.Tests.Leagues;

public class LeagueRoundTests : LeagueWorld
{
    /// <summary>
    /// The trouble is a plain string, compared in CloseBets and in the choice of the frame length
    /// below. "nothing" and "long frames" match no case in CloseBets, so there the round runs
    /// undisturbed.
    /// </summary>
    [Theory]
    [InlineData("nfl", "nothing")]
    [InlineData("nba", "long frames")]
    [InlineData("mlb", "long frames")]
    [InlineData("virtualcup", "long frames")]
    [InlineData("nba", "comes back in the match")]
    [InlineData("virtualcup", "comes back in the match")]
    [InlineData("mlb", "line lost as the bets close")]
    [InlineData("nfl", "line lost in the match")]
    [InlineData("virtualcup", "line lost in the match")]
    [InlineData("nba", "background")]
    [InlineData("nfl", "balance overtakes the matches")]
    public void The_cards_show_the_winners_that_are_paid_and_the_balance_waits_for_them(string room, string trouble)
    {
        Start(room);

        // Each team gets another sum, so the win tells which of them were paid.
        foreach (var (index, team) in DataOf(room).mCurModel!.Teams.Index().ToList())
            for (var bets = 0; bets < (index % 2 == 0 ? 1 : 2 + index / 2); bets++)
                Bet(room, team);
        Pass(2);
        var before = ShownBalance;
        // Eight teams get 1, 2, 1, 3, 1, 4, 1 and 5 bets. That makes 18 bets of 100.
        Assert.Equal(StartCoins - 1800, before);

        CloseBets(room, trouble);
        // The shown balance is checked in each frame, so a win that shows before the last card has
        // settled fails here. Frames of 1.3 seconds test that steps may be skipped over.
        Until(() => Table.Cards.Count > 0 && Table.Cards.All(static card => card.mIsCompleteSettlement), trouble == "long frames"
            ? 1.3
            : 1 / 30.0, () => Assert.Equal(before, ShownBalance));

        // The cast to int drops the fraction for each winner before adding up; rounding the sum
        // instead could differ by some coins.
        var won = Table.Cards.Select(WinnerOn).Sum(static team => (int)(team.myAmount * (decimal)team.odds));
        Assert.Equal(before + won, BookedBalance);
        // The booked balance is already complete, while the shown one may still be counting up but
        // must not leave this range.
        Until(() => ShownBalance == before + won, eachFrame: () => Assert.InRange(ShownBalance, before, before + won));
        Assert.Equal(before + won, OauthDataMgr.UserConin);
        Assert.False(UILoadingMaskPage.IsShowing);
    }

    [Theory]
    [InlineData("nfl")]
    [InlineData("virtualcup")]
    public void Who_has_missed_the_bets_of_a_round_sees_its_own_matches(string room)
    {
        Start(room);
        Server.Controls.Run("drop");
        for (var phase = 0; phase < 3; phase++)
            Hurry(room);

        Until(() => Table.Cards.Count == 2 && Table.Cards.All(static card => card.mIsCompleteSettlement));
        // Must be read now, since the cards are replaced when the next match begins.
        var winners = Table.Cards.Select(static card => WinnerOn(card).id).ToList();
        Until(() => Table.Cards.Count == 1);

        // The winner of the first card plays at home in the final and that of the second is the
        // guest.
        Assert.Equal(winners, [Table.Cards[0].mHomeTeam.id, Table.Cards[0].mGuestTeam.id]);
    }

    [Fact]
    public void The_clock_ends_the_bets_and_runs_again_after_a_missed_match()
    {
        Start("mlb");
        Until(() => TextOf("countdownText") == "0");
        // At zero the bets are closed, so this one must not cost anything.
        Bet("mlb", Table.Cards[0].mHomeTeam);
        Assert.Equal(StartCoins, BookedBalance);

        Server.Controls.Run("drop");
        Hurry("mlb");
        Hurry("mlb");
        Until(() => Table.Cards.Count == 2 && TextOf("countdownText") != "0");
        Bet("mlb", Table.Cards[0].mHomeTeam);

        Assert.Equal(StartCoins - 100, BookedBalance);
    }

    [Fact]
    public void An_entry_that_times_out_is_tried_again_a_second_later_without_the_mask()
    {
        Start("nfl");
        Pass(1);
        // With the model gone, its return marks the moment when a new entry has succeeded.
        NFLDataMgr.Instance.ClearData();

        NFLSocketClient.Instance.RequestEntry(true);
        // Feeds the timeout of the entry in by hand, without waiting for a real one.
        NFLSocketClient.Instance.ProcessOneMsg("""{"retCode":-1100,"retData":{"cmd":100}}""");
        Pass(0.9);
        Assert.Null(NFLDataMgr.Instance.mCurModel);

        // 0.9 seconds have passed, so the entry must succeed between 0.9 and 1.9 seconds after the
        // timeout.
        var due = Time.GetUtcNow().AddSeconds(1);
        Until(static () => NFLDataMgr.Instance.mCurModel is not null,
            eachFrame: () => Assert.True(!UILoadingMaskPage.IsShowing && Time.GetUtcNow() < due));
    }

    [Fact]
    public void A_late_refusal_of_an_earlier_bet_is_not_taken_for_that_of_the_next()
    {
        Start("nfl");
        Pass(1);
        var team = Table.Cards[0].mHomeTeam;

        EventTrigger.TriggerMessage((int)DataOf("nfl").Messages.SelectMatch, team);
        // The refusal carries the id "earlier" and arrives while the new bet is still open, so it
        // must not undo that bet.
        NFLSocketClient.Instance.ProcessOneMsg(SocketReply.Write(SocketCommandID.SOCKET_COMMAND_GAME_BET, null, 400, "Late", "earlier"));
        Pass(2);

        // Whatever became of the bet, the coins taken and the amount on the team have to agree.
        Assert.Equal(StartCoins - BookedBalance, team.myAmount);
    }

    [Fact]
    public void What_was_ordered_elsewhere_and_is_known_late_leaves_the_round_alone()
    {
        Start("nfl");
        Pass(1);
        var round = NFLDataMgr.Instance.mCurModel;
        var known = Orders.SettledLate;

        // The answer to the order gets lost and asking for its outcome fails as well, so the
        // outcome is known late.
        Server.Controls.Run("lose", RequestPaths.MissionTurnReceive.Path);
        Server.Controls.Run("fail", RequestPaths.GetOrderOutcomeUrl.Path);
        MissionMuduleManager.RequestTurnReceive(OpenTurnableType.Free, null);
        Until(() => Orders.SettledLate > known);
        Pass(1);

        // Compares the object itself: a reloaded round would be a new model, even with equal
        // content.
        Assert.Same(round, NFLDataMgr.Instance.mCurModel);
    }

    [Fact]
    public void A_stake_that_the_coins_do_not_cover_is_not_chosen()
    {
        Start("nfl");
        Pass(1);
        OauthDataMgr.UpdateCoinAmount(4999, true, true);

        // Tap looks an object up by name, so the fourth stake gets a name of its own.
        Scene.Find("BottomContainer")!.Children[3].Name = "Dearest";
        Tap("Dearest");

        // The refused tap leaves the earlier stake of 100 selected.
        Assert.Equal(100, NFLDataMgr.Instance.SelectBettingAmount);
        Assert.True(IsShown(NameDefine.UICoinInsufficientPageName));
    }

    /// <summary>
    /// Troubles before the end of the bets come first, then Hurry closes them, and the switch adds
    /// those that strike during the match. Moving Hurry would change which phase is hit.
    /// </summary>
    private void CloseBets(string room, string trouble)
    {
        if (trouble == "balance overtakes the matches")
        {
            Until(() => TextOf("countdownText") == "0");
            // Sends a balance before the matches are known. The caller still expects the old
            // number on the screen.
            OauthDataMgr.UpdateCoinAmount(StartCoins, true, true);
        }
        if (trouble == "line lost as the bets close")
            Server.Controls.Run("drop");
        if (trouble == "comes back in the match")
        {
            UIPageManager.BackPage();
            Pass(1);
        }
        Hurry(room);
        Pass(1);
        switch (trouble)
        {
            case "line lost in the match":
                Server.Controls.Run("drop");
                break;
            case "background":
                Loop.SetFocus(false);
                Settle();
                // The clock moves four seconds in one step while the app has no focus, so the
                // match has to catch up afterwards.
                Time.Advance(TimeSpan.FromSeconds(4));
                Loop.SetFocus(true);
                break;
            case "comes back in the match":
                Pass(2);
                // The page was left before the bets closed and returns about three seconds into
                // the match.
                Open(room);
                break;
        }
    }
}
