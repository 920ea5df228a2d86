/*
 * Plays the draw page through its client classes while commands to the server's controls set up
 * sales, lost answers and breaks in the line. A test first calls Start, or GoOnToSpeaker which
 * builds on it, to sign in and stand on an open sale; only the unlock test works on the state
 * alone. Until and Pass then let the game run, and the results are read from the treasure state,
 * the user's money and the scene. Because state and client are singletons shared with the page,
 * Dispose hides the page before the world is taken down.
 */
using Game.Tests.Account;
using Qel.Protocol.Sockets;

namespace Game.Tests.OnePush;

/// <summary>A member on the issue page, against the real server, where the line or the player gets in the way.</summary>
public class DrawPageTests : LoginWorld
{
    /// <summary>
    /// The pubId of each product. They belong to the names in the control commands, so "envelope"
    /// must go with 1 and "speaker" with 5.
    /// </summary>
    private const int Envelope = 1, Mug = 2, Speaker = 5, Drone = 8;

    private static TreasureDataMgr State => TreasureDataMgr.S_Instance;

    private static TreasureSocketClient Client => TreasureSocketClient.Instance;

    /// <summary>
    /// The member starts with 1. A purchase of one ticket at 0.1 that reached the server leaves 1
    /// ticket and 0.9, even though its answer was lost; one that never got there leaves 0 tickets
    /// and the full 1.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 0.9)]
    [InlineData(false, 0, 1)]
    public void A_purchase_whose_answer_is_lost_shows_as_if_it_had_come_and_one_that_never_arrived_as_failed(
        bool hasArrived, int tickets, double money)
    {
        Start("envelope", Envelope);
        Server.Controls.Run(hasArrived ? ["lose", "rooms"] : ["rooms", "off"]);
        if (!hasArrived)
            Server.Controls.Run("drop");

        Client.RequestTreassureBetAmount(1, 0.1, 5, false, 0, 0, 0, 0, 0);
        // The popup alone is not enough: the time after it gives a late answer or retry the chance
        // to count the ticket twice or to leave the loading mask up.
        Until(() => IsShown(hasArrived ? "UIOnePushBetSuccessPopwindow" : "UIOnePushBetFailPopwindow"));
        Pass(10);

        Assert.Equal((tickets, money, false), (State.TotalMyBuyCount, OauthDataMgr.UserMoney, UILoadingMaskPage.IsShowing));
    }

    [Fact]
    public void Leaving_before_the_room_has_answered_leaves_no_mask()
    {
        Start("envelope", Envelope);

        Client.RequestEntrySocket(isShowMask: true);
        // No time passes between the request and the jump, so an answer can only find the page
        // already left.
        APPFunctionJumpManager.JumpToHomePage();
        Pass(5, 1 / 30.0);

        Assert.Equal((false, false), (Client.mIsListeningSocket, UILoadingMaskPage.IsShowing));
    }

    /// <summary>
    /// Each row makes one limit bite: none allowed at a time, 10 held against a limit of 5, or none
    /// left. The first message carries the limit itself, hence "up to 0".
    /// </summary>
    [Theory]
    [InlineData(0, 0, 5, "You can buy up to 0 at a time.")]
    [InlineData(5, 10, 5, "You already have all the tickets")]
    [InlineData(5, 0, 0, "There aren't enough tickets.")]
    public void One_unit_too_many_is_told_and_not_sent(int singleLimit, int held, int left, string line)
    {
        Start("envelope", Envelope);
        // Only the client's record is changed, so the refusal has to come from the numbers the
        // page holds. Start must run first, as it fills this record.
        var record = State.mCurTreasureData!;
        record.singleLimit = singleLimit;
        record.buyNum = held;
        record.leftUnit = left;

        Tap("PlayButton");

        Assert.StartsWith(line, TextOf("FailText"));
        // Still the 1 from the start: no ticket was paid for.
        Assert.Equal(1, OauthDataMgr.UserMoney);
    }

    [Fact]
    public void The_rollers_land_on_the_winning_number_before_the_page_or_the_barrage_tells_it()
    {
        Start("envelope", Envelope);
        Server.Controls.Run("draw", "envelope", "lose");
        // While this flag is set the new result is held in NewCacheIssuseData. Number, winner and
        // length of the barrage are noted now, to be compared once the reveal is over.
        Until(() => State.mIsCacheingData);
        var number = State.NewCacheIssuseData!.openNo;
        var winner = State.NewCacheIssuseData.winnerName;
        var news = State.AllProductBarrageItemResponse.Count;

        // Checked on the frames of the reveal: the winner widget stays hidden and the barrage gets
        // no new entry.
        Until(() => !State.mIsCacheingData,
            eachFrame: () => Assert.Equal((false, news),
                (IsShown("UIOnePushchaseWinnerWidget"), State.AllProductBarrageItemResponse.Count)));

        var rollers = Scene.Find("PositionNumberPanel")!.Below<UIOnpushcasePostionNumber>();
        // A digit is 110 high, so a roller at 330 stands on 3. One that stopped between two digits
        // would put a fraction into the string and fail the comparison.
        Assert.Equal(number, string.Concat(rollers.Select(static roller => roller.Object.Find("Panel")!.Rect.Position.Y / 110)));
        Assert.Equal((winner, winner), (TextOf("UserNameText"), State.AllProductBarrageItemResponse[0].username));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_reveal_that_is_cut_off_holds_nothing_back(bool isByGoingHome)
    {
        Start("envelope", Envelope);
        Server.Controls.Run("draw", "envelope", "lose");
        // The reveal must be under way before the page is left, or there would be nothing to cut
        // off.
        Until(() => IsShown("PositionNumberPanel"));
        if (isByGoingHome)
            APPFunctionJumpManager.JumpToHomePage();
        else
            UIOnePushchaseProductListPage.ShowProductListView();
        Pass(1);

        UIOnePushchasePage.ShowOnePushMainView(0, Envelope, true, true);
        Until(() => IsShown("RemainBg"));
        // The next sale begins while the page is open again. If the reveal that was cut off still
        // held data back, the button would not come and this wait would fail.
        Server.Controls.Run("draw", "envelope", "open");
        Until(() => IsShown("PlayButton"));

        Assert.False(IsShown("UIOnePushchaseOpeningAnimationPopwindow"));
    }

    [Fact]
    public void Nothing_is_bought_of_an_issue_that_is_not_on_the_screen()
    {
        Start("envelope", Envelope);
        Server.Controls.Run("draw", "mug", "open");
        // Noted before the other issue is asked for, to prove that the page keeps the one it
        // shows.
        var shown = State.mCurIssuseId;

        UIOnePushchasePage.ShowOnePushMainView(int.MaxValue, Mug, true, true);
        // Sent with no time passed since the call above, so the page still shows the envelope
        // while the mug is wanted. The issue, the product and the money must all stay as they
        // were.
        Client.RequestTreassureBetAmount(1, 0.1, 5, false, 0, 0, 0, 0, 0);
        Pass(1);
        Assert.Equal((shown, Envelope, 1.0), (State.mCurIssuseId, State.mCurpubId, OauthDataMgr.UserMoney));

        // The refused purchase must not block the next one: the button buys one ticket of the
        // issue that is shown.
        Tap("PlayButton");
        Assert.Equal((shown, 1), (State.mCurTreasureData!.issueId, State.TotalMyBuyCount));
    }

    [Fact]
    public void All_buyers_come_once_also_after_an_issue_that_had_few()
    {
        GoOnToSpeaker(left: "1");

        // Holds the list at Y 0 on each frame, however it grows, until the state says that the
        // buyers are complete.
        Until(() => State.mIsFinisheShowPlayerData,
            eachFrame: static () => Scene.Find("PlayerScroller")!.Get<ScrollView>()!.Position = default);

        var buyers = State.mCurTreasureData!.buyers!;
        // The ids must run from the count down to 1, for three buyers 3, 2, 1, so that a gap, a
        // repeat or a wrong order shows.
        Assert.Equal(Enumerable.Range(1, buyers.Count).Reverse(), buyers.Select(static buyer => buyer.id));
        // With one ticket left the purchases add up to 99.
        Assert.Equal(99, buyers.Sum(static buyer => buyer.buyNum));
    }

    [Fact]
    public void Neither_new_buyers_nor_the_next_sale_push_away_the_ones_that_are_read()
    {
        GoOnToSpeaker(left: "50");
        Pass(1);
        var list = Scene.Find("PlayerScroller")!;
        // In the middle of the list, where rows put in above would push away those in view.
        list.Get<ScrollView>()!.Position = new(0, 0.5f);
        Pass(1);
        var (first, read) = FirstRow();

        Server.Controls.Run("draw", "speaker", "sell", "20");
        // New buyers come in before the old ones, so the same buyer gets a higher index. The index
        // has to grow while the texts stay.
        Until(() => FirstRow().Index > first);
        Pass(1);

        Assert.Equal(read, FirstRow().Texts);

        Server.Controls.Run("draw", "speaker", "lose");
        Until(() => IsShown("UIOnePushchase_NextIssuesWidget"));
        Server.Controls.Run("draw", "speaker", "open");
        Pass(3);
        // The list of the finished sale stays in place although the next one has opened.
        Assert.Equal(read, FirstRow().Texts);

        (int Index, string Texts) FirstRow()
        {
            // Reads the index and the texts of the first row in use, since a recycled row object
            // says nothing about which buyer it shows.
            var row = list.Get<RecyclingList>()!.Rows.First();
            return (row.Index, string.Join(" ", row.Object.Below<Text>().Select(static text => text.Value)));
        }
    }

    /// <summary>
    /// Only product 8 is on the list. From "[8,77]" the 77 is dropped and 8 is open; an array of
    /// strings or broken JSON opens nothing and stays stored as it was.
    /// </summary>
    [Theory]
    [InlineData("[8,77]", "[8]", 1)]
    [InlineData("""["8"]""", """["8"]""", 0)]
    [InlineData("{", "{", 0)]
    public void An_unlock_lasts_as_long_as_its_product(string stored, string kept, int isOpen)
    {
        // Must be stored before the product list is saved, which is when the unlocks are matched
        // with the products.
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.OnePushchaseEntranceIsOpenKey, stored);

        State.SaveTreasureProductList(new() { List = [new() { pubId = Drone, issueId = 108 }] });
        // Brings only a new number of tickets. It has to go into the existing row, without adding
        // a second one or closing the product again.
        State.UpdateProductInfor(new() { pubId = Drone, issueId = 108, leftUnit = 3 });

        var row = Assert.Single(State.TreasureProductListResponse!.List!);
        Assert.Equal((isOpen, 3), (row.isOpenStatus, row.leftUnit));
        Assert.Equal(kept, PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.OnePushchaseEntranceIsOpenKey, ""));
    }

    public override void Dispose()
    {
        // There may be no page, as after the unlock test, which opens none.
        UIPageManager.CurUIBaseChangePage?.HidePage();
        base.Dispose();
    }

    /// <summary>A page that has shown another draw goes on to that of the speaker, which has so many tickets left.</summary>
    private void GoOnToSpeaker(string left)
    {
        // The envelope comes first so that the page has old data to replace. The wait at the end
        // is needed because the product only changes once the speaker's data has come.
        Start("envelope", Envelope);
        Server.Controls.Run("draw", "speaker", "open");
        Server.Controls.Run("draw", "speaker", "sell", left);
        UIOnePushchasePage.ShowOnePushMainView(0, Speaker, true, true);
        Until(() => State.mCurTreasureData!.pubId == Speaker);
    }

    /// <summary>Signs in as an old hand, and enters a sale that has just begun.</summary>
    private void Start(string product, int pubId)
    {
        // The sale and the tutorial flags must be set before signing in and entering, so that no
        // guide covers the page. When Start returns, the play button is in view and half a second
        // has passed.
        Server.Controls.Run("settled", "on");
        Server.Controls.Run("draw", product, "open");
        foreach (var tutorial in new[]
        {
            "UIHomeModeule_Guide",
            PlayerPrefsKeyDefine.OnePushchaseFirstTimeEntryKey,
            PlayerPrefsKeyDefine.OnePushchaseFirstTime_VoucherEntryKey,
        })
            PlayerPrefsManager.SetBool(tutorial, false);
        BeginAsMember();
        UIOnePushchasePage.ShowOnePushMainView(0, pubId, true, true);
        Until(() => IsShown("PlayButton"));
        Pass(0.5);
    }
}
