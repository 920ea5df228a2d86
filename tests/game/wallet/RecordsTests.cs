/*
 * Drives the transaction record pages by raising the events that server answers would raise, with
 * made-up orders in them. The constructor points all server roles at a listener that stays silent,
 * so the page's own requests cannot interfere. Tests open a page, pass orders through Answer and
 * inspect the rows of the one active list. ScrollTo doubles as a check: after each move it
 * compares every row's height with that of the card in it.
 */
using System.Net;
using System.Net.Sockets;
using Corvane.Localization;
using Game.Tests.UI;

namespace Game.Tests.Wallet;

/// <summary>The records page with answers that the tests make up.</summary>
public class RecordsTests : PageWorld
{
    private const TradeTransactionTypeEnum All = TradeTransactionTypeEnum.All;

    /// <summary>Takes the page's own requests and never answers, so that no failure comes between the made-up answers.</summary>
    private readonly TcpListener mSilentServer = new(IPAddress.Loopback, 0);

    public RecordsTests()
    {
        // Started before its endpoint is read: port 0 lets the system choose a port, which is
        // known only from then on.
        mSilentServer.Start();
        HttpProtocolUrls.KeepServers(Enum.GetValues<HostRole>()
            .ToDictionary(static role => role, _ => $"http://{mSilentServer.LocalEndpoint}/v1"), [], "");
        HttpProtocolUrls.InitailedHttpServerUrl();
        CommonDataMgr.GoBit = 1 << 3;
        SignIn(LoginType.LOGIN_TYPE_DEFAULT);
    }

    /// <summary>
    /// Single makes this fail if no list, or more than one, is active.
    /// </summary>
    private static RecyclingList List => Scene.All<RecyclingList>().Single(static list => list.Object.ActiveInScene);

    /// <summary>
    /// Three games times three languages give nine cases, since texts of another language can
    /// change the height of a row.
    /// </summary>
    public static IEnumerable<object[]> Lotteries =>
        from game in new[] { TransactionGameType.Lotto, TransactionGameType.Pick, TransactionGameType.Super5Ball }
        from language in new[] { Language.en_US, Language.zh_CN, Language.zh_HK }
        select new object[] { game, language };

    [Theory]
    [MemberData(nameof(Lotteries))]
    public void Rows_are_as_high_as_was_reckoned_through_500_orders_and_back(TransactionGameType game, Language language)
    {
        LocalizationManager.ChangeLanguage(language, true);
        // Numbers are joined by commas and the special ball follows a bar. The draws match the
        // lines only in part, so rows hold both hits and misses.
        var (line, draw) = game switch
        {
            TransactionGameType.Lotto => ("1,2,3,4,5,6|7", "1,2,3,10,11,12|7"),
            TransactionGameType.Pick => ("1,2,3|1", "3,2,1"),
            _ => ("4,2,1|3", "4,9,1,7,3"),
        };
        APPFunctionJumpManager.JumpToUIAllTransactionPage(game, All, null);
        // 25 answers of 20 orders each make the 500 rows counted below.
        for (var page = 0; page < 25; page++)
        {
            // Every third order waits for its draw, and the number of lines runs from 1 to 8.
            // Order 7, for example, is drawn and has 8 lines, while order 9 waits and has 2.
            Answer(game, All,
            [
                .. Enumerable.Range(page * 20, 20)
                .Select(number => Order(number % 3 == 0 ? "" : draw, [.. Enumerable.Repeat(line, 1 + number % 8)])),
            ]);
            ScrollTo(0.01f);
            // Unfolds the first row in view that offers it, so that folded and unfolded heights
            // are mixed while the list grows. The pattern also passes over rows whose button is
            // missing or hidden.
            if (List.Rows.Select(static row => row.Object.FindBelow("ViewMoreButton"))
                .FirstOrDefault(static more => more is { ActiveInScene: true }) is { } more)
                Pointer.Send(more, PointerAction.Click, new PointerEvent());
            ScrollTo(0);
        }
        Assert.Equal(500, List.RowCount);
        // Goes back from the bottom to the top in steps of 0.04; each stop checks the rows then in
        // view.
        for (var share = 0f; share <= 1; share += 0.04f)
            ScrollTo(share);
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_order_unfolds_for_as_long_as_its_list_shows()
    {
        // Repeat puts the same order object into the list ten times, so an unfolded state kept on
        // that object would unfold all ten rows.
        List<LotyProjectResponse> orders = [.. Enumerable.Repeat(Order("3,9,12,20,25,30|7",
            [.. Enumerable.Repeat("3,8,12,19,25,33|7", 6)]), 10)];
        APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.Lotto, All, null);
        Answer(TransactionGameType.Lotto, All, orders);

        Pointer.Send(List.Rows.First().Object.FindBelow("ViewMoreButton")!, PointerAction.Click, new PointerEvent());
        // Going to the bottom and back takes the first row out of view before it is measured.
        ScrollTo(0);
        ScrollTo(1);

        // The first row is still unfolded at 772, while the second, showing the same order, stays
        // folded at 740.
        Assert.Equal([772, 740], List.Rows.Take(2).Select(static row => row.Rect.Size.Y));
        Assert.EndsWith("<color=#0aff0a>3-9-12-20-25-30</color><color=#3863ff>-7</color>",
            List.Rows.First().Object.FindBelow("WinningNumber")!.Get<Text>()!.Value);
    }

    [Fact]
    public void The_compact_row_lights_each_colour_by_itself_unfolds_and_forgets_the_order_before()
    {
        var row = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UIAllSuperLottoItemPath,
            Scene.Find(StartScene.UIRoot))!.GetOrAdd<UIAllSuperLottoItem>();
        // The first five lines have 7 as an ordinary number and 9 as the special one, just the
        // other way round from the draw. Neither may light up.
        var drawn = new TranscaletionSuperPickRecordItemInfor(Order("3,9,12,20,25,30|7",
            [.. Enumerable.Repeat("3,7,12,19,25,33|9", 5), "1,2,4,5,6,30|7"]));
        var waiting = new TranscaletionSuperPickRecordItemInfor(Order("", "1,2,3,4,5,6|7"));
        // Lists the numbers of the lit balls in one line, in the order in which they stand.
        string Lit(UIAllSuperLottoSettled line) =>
            string.Join(' ', line.Object.Below<UIShowSelectNumber>().Where(static ball => ball.Object.FindBelow("ShowSel")!.Active)
                .Select(static ball => ball.Object.Below<Text>().First().Value));

        row.InitShowView(drawn.mLotyProjectResponse);
        Assert.Equal(UIAllSuperLottoItem.GetSuperLottoRecordItemHeight(drawn), row.Rect.Size.Y, 0.1);

        Pointer.Send(row.Object.FindBelow("MoreBtn")!, PointerAction.Click, new PointerEvent());
        // The click unfolds only the row. The height is reckoned from the record, so its flag has
        // to be set by hand to match.
        drawn.mIsExpandAllReocord = true;
        Assert.Equal(UIAllSuperLottoItem.GetSuperLottoRecordItemHeight(drawn), row.Rect.Size.Y, 0.1);
        // The fifth line hits 3, 12 and 25, but neither its ordinary 7 nor its special 9. The
        // sixth hits 30 and the special 7.
        Assert.Equal(["3 12 25", "30 7"], row.Object.Below<UIAllSuperLottoSettled>().TakeLast(2).Select(Lit));

        // The same row object is filled again while unfolded. It must shrink to the height of a
        // waiting order with one line.
        row.InitShowView(waiting.mLotyProjectResponse);
        Assert.Equal(UIAllSuperLottoItem.GetSuperLottoRecordItemHeight(waiting), row.Rect.Size.Y, 0.1);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(TransactionGameType.Lotto)]
    [InlineData(TransactionGameType.Pick)]
    [InlineData(TransactionGameType.Super5Ball)]
    public void An_order_that_makes_no_sense_is_a_plain_row(TransactionGameType game)
    {
        APPFunctionJumpManager.JumpToUIAllTransactionPage(game, All, null);

        // Covers an order without lines, codes that are no numbers, empty and null bets, too few
        // or too many numbers, and a record with nothing but an unknown status. Each must still
        // give a row, without an error.
        Answer(game, All,
        [
            Order("1,2,3"),
            Order("?", "x,y|z", "", null),
            Order("1", "1,2,3,4,5|1"),
            Order("1,2", "1,2,3,4,5,6,7,8,9|99"),
            new() { status = 77 },
        ]);
        ScrollTo(0);

        Assert.Equal(5, List.RowCount);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(ProjectStatus.Wait, 0, "-- -- ")]
    [InlineData(ProjectStatus.Done, 2500, "Settled 2,500 Won")]
    [InlineData(ProjectStatus.Done, 0, "Settled 0 Lose")]
    [InlineData(ProjectStatus.Done, 1000, "Canceled 1,000 ")]
    [InlineData(ProjectStatus.CashOut, 0, "Cashed out 1,200 ")]
    [InlineData((ProjectStatus)77, 0, "  ")]
    public void A_football_bet_tells_what_came_of_it(ProjectStatus status, int bonus, string shown)
    {
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.ScoreGame, TradeTransactionTypeEnum.Settlemented, null);

        // The stake is 1000. A settled bonus of 2500 counts as won, 0 as lost, and exactly 1000 as
        // canceled; a cash-out shows its own 1200 instead of the bonus. The second record has no
        // orders and only has to pass without an error.
        var records = new ResponseModelOfListOfMatchProjectListResponse
        {
            data =
            [
                new() { amount = 1000, status = status, orders = [new() { bonus = bonus, cashOutBonus = 1200 }] },
                new() { status = status },
            ],
        };
        EventTrigger.TriggerMessage(
            (int)UIEventUsage.ResponseGetTransactionRecord, TradeTransactionTypeEnum.Settlemented, records, (HttpErrorResponse?)null);

        var row = List.Rows.First().Object;
        string Text(string name) => row.FindBelow(name)!.Get<Text>()!.Value;
        // At most one stamp may be active, or SingleOrDefault throws. With none the name is null,
        // which leaves the expected text ending in a space.
        var stamp = row.FindBelow("StateParent")!.Children.SingleOrDefault(static stamp => stamp.Active)?.Name;
        Assert.Equal(shown, $"{Text("resultTxt")} {Text("winAmount")} {stamp}");
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_answer_for_a_tab_or_a_game_that_was_left_shows_nowhere()
    {
        APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.Lotto, All, null);
        var page = (UIAllTransactionPage)UIPageManager.CurUIBaseChangePage!;
        page.TrySwitchTransactionGameType(TransactionGameType.Pick, All);
        page.TrySwitchTransactionGameType(TransactionGameType.Pick, TradeTransactionTypeEnum.Settlemented);

        // The first answer belongs to the game that was left, the second to the right game but the
        // tab that was left. Both must be dropped; only the answer matching game and tab fills the
        // list.
        Answer(TransactionGameType.Lotto, All, [Order("")]);
        Answer(TransactionGameType.Pick, All, [Order("")]);
        Assert.Equal(0, List.RowCount);

        Answer(TransactionGameType.Pick, TradeTransactionTypeEnum.Settlemented, [Order(""), Order("")]);
        Assert.Equal(2, List.RowCount);
    }

    public override void Dispose()
    {
        mSilentServer.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// An empty openCode stands for an order not yet drawn and gives status 1, any other code
    /// status 2. A null line becomes a bet without a code.
    /// </summary>
    private static LotyProjectResponse Order(string openCode, params string?[] lines) =>
        new()
        {
            openCode = openCode,
            status = openCode.Length == 0 ? 1 : 2,
            lines = lines.Length,
            orders = [.. lines.Select(static code => new LotyProOrderViewModel { betCode = code })],
        };

    /// <summary>
    /// Super5Ball has its own event and response type. Lotto and Pick share a response type and
    /// differ only in the event, and any other game would go out as Pick.
    /// </summary>
    private static void Answer(TransactionGameType game, TradeTransactionTypeEnum tab, List<LotyProjectResponse> orders)
    {
        if (game == TransactionGameType.Super5Ball)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetBallProject, tab,
                new ResponseModelOfListOfLotyProjectResponse { data = orders }, (HttpErrorResponse?)null);
        else
            EventTrigger.TriggerMessage((int)(game == TransactionGameType.Lotto
                ? UIEventUsage.ResponseGetLottoProject
                : UIEventUsage.ResponsePickProjects),
                tab, new ResponseModelGetLottoProjects { data = orders }, (HttpErrorResponse?)null);
    }

    /// <summary>Scrolls, 1 being the top. The card of each row that shows must end where its row ends.</summary>
    private void ScrollTo(float share)
    {
        // The frame must run before measuring, so that the list can place its rows for the new
        // position. A row is 16 higher than its card: the row of 772 holds a card of 756.
        List.Object.Get<ScrollView>()!.Position = new(0, share);
        Frames(1);
        Assert.All(List.Rows, static row => Assert.Equal(row.Rect.Size.Y, 16 + row.Object.Find("Card")!.Rect.Size.Y, 0.1));
    }
}
