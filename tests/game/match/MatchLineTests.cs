/*
 * Signs a member in, opens the list of matches and feeds the socket client messages at awkward
 * moments. The constructor clears the static client and match data before the login, then waits
 * for two matches, whose ids the tests use as the one asked for and the other one. ProcessOneMsg
 * hands a message straight to the client, so it comes before the real server's answer, for which
 * Until lets the app run.
 */
using Game.Tests.Account;
using Qel.Protocol.Sockets;
using static Qel.Protocol.SocketCommandID;

namespace Game.Tests.Match;

/// <summary>A member on the list of matches, against the real server, where a push comes at a bad time.</summary>
public class MatchLineTests : LoginWorld
{
    private readonly int first, second;

    public MatchLineTests()
    {
        MatchInforSocketClient.Forget();
        MatchTradeDataMgr.ClearMatchTradeData();
        MatchInforDataMgr.ClearMathInforListInfor();
        Server.Controls.Run("settled", "on");
        PlayerPrefsManager.SetBool("UIHomeModeule_Guide", false);
        BeginAsMember();
        UIMatchListPage.EntryMathListPageAll();
        // The tests need two different matches, so a list with one is not enough.
        Until(() => MatchInforDataMgr.mAllMatchInforModels.Count > 1);
        (first, second) = (MatchInforDataMgr.mAllMatchInforModels[0].matchId, MatchInforDataMgr.mAllMatchInforModels[1].matchId);
    }

    private static MatchInforSocketClient Client => MatchInforSocketClient.Instance;

    [Fact]
    public void A_late_push_of_the_last_match_is_not_taken_for_the_one_that_was_asked_for()
    {
        int? arrived = null;
        Client.RequestGetMatchMarcket(first, _ => arrived = MatchTradeDataMgr.mCurMatchID, isShowMask: true);
        // This push comes while the request for the first match is still open. If the client took
        // it for the answer, the callback would see the wrong match.
        Client.ProcessOneMsg(SocketReply.Write(SOCKET_COMMAND_MATCH_INFO, new MatchModelResponce { matchId = second }));
        Until(() => arrived is not null);

        Assert.Equal(first, arrived);
    }

    [Fact]
    public void Pushed_markets_open_no_match_that_was_not_tapped()
    {
        MatchTradeDataMgr.mCurMatchModel = new() { matchId = second };
        // The market is stored with the match, but the list has to stay the current page.
        Client.ProcessOneMsg(SocketReply.Write(SOCKET_COMMAND_PLAYS_INFO, new MatchModelResponce { matchId = second, plays = [new()] }));
        Pass(1);

        Assert.Equal((1, NameDefine.UIMatchListPageName), (MatchTradeDataMgr.mCurMatchModel.plays.Count, Page));
    }

    [Fact]
    public void Leaving_before_the_room_has_answered_leaves_no_mask()
    {
        Client.RequestGetMatchInforList(isShowMask: true);
        // The other page opens before any time has passed, so the request is still waiting for its
        // answer.
        UITaskMainPage.ShowTaskView(TaskMenuEnum.None);
        Pass(5);

        Assert.Equal((false, false), (Client.mIsListeningSocket, UILoadingMaskPage.IsShowing));
    }

    [Fact]
    public void A_match_that_shows_already_is_asked_for_again_without_a_word()
    {
        MatchTradeDataMgr.SetCurMatchID(first);
        Client.RequestGetMatchMarcket(first, null, isShowMask: false);
        // The page is opened only when the match has its data.
        Until(() => MatchTradeDataMgr.mCurMatchModel is not null);
        MatchViews.OpenMatchPage();
        Pass(1);

        Client.RequestEntrySocket(isShowMask: false);
        // The client has entered anew for a match that is on the screen, and gets a refusal
        // without a body. No text window may tell the player of it.
        Client.ProcessOneMsg(SocketReply.Write(SOCKET_COMMAND_MATCH_INFO, null, OnDisConnect));
        Pass(0.5);
        Assert.Null(UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIGenerateTextPopWindowName, 1));
    }

    public override void Dispose()
    {
        // The page goes first, then the socket stops, and only then is the client forgotten,
        // because Client would otherwise name another instance. The base comes last.
        UIPageManager.CurUIBaseChangePage?.HidePage();
        Client.StopSocketPlay(true);
        MatchInforSocketClient.Forget();
        MissionDataMgr.ClearData();
        base.Dispose();
    }
}
