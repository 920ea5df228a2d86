/*
 * Plays through the inbox and the notices of wins with a guest who has logged in against the local
 * server. The server's controls supply messages and cut the connection, while the tests tap and
 * scroll as a player would and then read the static lists of MessageDataMgr and NoticeDataMgr.
 * Start has to come first in each test, and Pass gives requests the time to be answered.
 */
namespace Game.Tests.Social;

public sealed class InboxTests : SocialWorld
{
    [Fact]
    public void Pages_follow_each_other_also_after_a_failure_and_after_a_prize()
    {
        Start();
        // With 45 messages and 20 to a page, the list grows from 20 to 40 to 45.
        Server.Controls.Run("messages", "45", "100");
        Tap("InboxEntry");
        Tap("OnMessages");
        Assert.Equal(20, MessageDataMgr.mAllMessage.Count);

        Server.Controls.Run("offline", "on");
        ScrollToEnd();
        // The failed request neither loses the first page nor brings up the panel for an empty
        // list.
        Assert.Equal((20, false), (MessageDataMgr.mAllMessage.Count, IsShown("panelHaveNoData")));
        Server.Controls.Run("offline", "off");
        ScrollToEnd();
        Assert.Equal(40, MessageDataMgr.mAllMessage.Count);

        // Ids run down from 45, so index 30 is id 15, on the second page.
        var collected = MessageDataMgr.mAllMessage[30];
        var list = Scene.Find("UIEnhancedScroller")!.Below<ScrollView>().First();
        list.Position = new(0, 0.5f);
        MessageMuduleManager.RequestMessageReceiveAward(collected.id);
        Pass(1);
        Assert.Equal((40, UserMsgStatus.Received), (MessageDataMgr.mAllMessage.Count, collected.status));
        // Collecting a prize must not make the list jump from where the player has scrolled.
        Assert.Equal(0.5f, list.Position.Y, 0.01f);
        ScrollToEnd();
        // Comparing all ids in order also finds a message that was loaded twice or left out.
        Assert.Equal(Enumerable.Range(1, 45).Reverse(), MessageDataMgr.mAllMessage.Select(static message => (int)message.id));
    }

    /// <summary>
    /// Bold words become links of kind -1 and the jump word one of kind -2, with their neighbouring
    /// spaces made non-breaking. If both words are the same, the bold one wins. If the bold word
    /// isn't in the text, or the value is no object, the message stays as it is, even where the
    /// jump word would match.
    /// </summary>
    [Theory]
    [InlineData("""{"boldStr":"AB12","jumpStr":"here"}""", "Enter\u00A0[-1#AB12]\u00A0[-2#here]:\u00A0[-1#AB12]")]
    [InlineData("""{"boldStr":"AB12","jumpStr":"AB12"}""", "Enter\u00A0[-1#AB12]\u00A0here:\u00A0[-1#AB12]")]
    [InlineData("""{"boldStr":"CD34","jumpStr":"here"}""", "Enter AB12 here: AB12")]
    [InlineData("17", "Enter AB12 here: AB12")]
    public void Marked_words_of_a_message_become_links(string clickValue, string shown)
    {
        Start();
        UIPageManager.ShowPopWindow<UIInBoxDetailPopWindow>(NameDefine.UIInBoxDetailPopWindowName, PathDefine.UIInBoxDetailPopWindowPath)!
            .ShowMessageDetailView(new() { content = "Enter AB12 here: AB12", clickValue = clickValue });
        Assert.Equal(shown, Assert.Single(Scene.Find("DetailContent")!.Below<Text>(withInactive: false)).Value);
    }

    [Fact]
    public void Unseen_wins_are_sorted_and_end_with_their_player()
    {
        Start();
        Tap("OnRanking");
        static void Save(MatchAwards wins) => NoticeDataMgr.S_Instance.SaveMatchWinReward(new() { data = wins }, null);
        Save(new() { pickAwards = [new() { bonus = 5 }] });
        Assert.False(NoticeDataMgr.IsMultipleAward);
        // This save replaces the one with bonus 5, and its two picks come out with the larger
        // bonus first.
        Save(new()
        {
            pickAwards = [new() { bonus = 10 }, new() { bonus = 30 }],
            lottoAwards = [new()],
        });
        Assert.True(NoticeDataMgr.IsMultipleAward);
        Assert.Equal([30, 10], NoticeDataMgr.mBall5Response!.pickAwards.Select(static win => win.bonus));

        OauthModuleManager.RequestLogoutOauth();
        Pass(1);
        Assert.Equal((null, null), (NoticeDataMgr.mBall5Response, NoticeDataMgr.mBadgeModel));
    }

    /// <summary>
    /// Goes to the top first, so that arriving at 0 is a movement even if the list already stood at
    /// its end, as it does after the failed request.
    /// </summary>
    private void ScrollToEnd()
    {
        var list = Scene.Find("UIEnhancedScroller")!.Below<ScrollView>().First();
        list.Position = new(0, 1);
        Pass(0.1);
        list.Position = new(0, 0);
        Pass(1);
    }
}
