/*
 * Sends every order the app knows to a server whose Shop takes ten coins for each, and disturbs
 * the way there or back. Server.Controls loses answers, fails or slows paths and cuts the
 * connection, while two static switches make Shop refuse. The balance then shows how often an
 * order was booked, mTold what the pages heard, and the count of shown windows what was told later
 * or after a new start. Each test calls Start first, and Pass moves the clock on which the app
 * asks again.
 */
using System.Reflection;
using Game.Tests.Social;
using Server;

namespace Game.Tests.Net;

/// <summary>Whatever costs or gives something, when its answer gets lost before or after the server has booked it.</summary>
public sealed class OrderTests : SocialWorld
{
    private const int Price = 10;
    /// <summary>
    /// The time allowed for each message when several are shown one after another; five orders
    /// would get 17 seconds.
    /// </summary>
    private const double SecondsOfMessage = 3.4;

    private static readonly List<(RequestPath Path, HttpMethod Method)> S_Orders = [.. RequestPaths.Orders];

    /// <summary>
    /// Static because Shop's handlers are static. The constructor resets both switches, as they
    /// outlive a single test.
    /// </summary>
    private static bool s_IsShopClosed;
    private static int s_TooSoon;

    private readonly List<string> mTold = [];
    private bool mIsServerSlow;

    public OrderTests()
    {
        s_IsShopClosed = false;
        s_TooSoon = 0;
        Features = [static _ => new Shop()];
    }

    /// <summary>
    /// A slow answer waits for the clock while Settle waits for the server, so neither would move.
    /// Once the server has nothing else to do, this lets the clock go on.
    /// </summary>
    protected override bool IsHeldUp => mIsServerSlow && Server.WaitUntilDone(TimeSpan.FromSeconds(10));

    /// <summary>
    /// The server books each order but its answer is lost. Each page must still hear its own path
    /// instead of an error, and the coins must be taken only once.
    /// </summary>
    [Fact]
    public void An_answer_that_was_cut_off_still_reaches_the_page()
    {
        Start();
        S_Orders.ForEach(order => Server.Controls.Run("lose", order.Path.Path));
        SendAll();
        Pass(1);

        AssertBooked(S_Orders.Count);
        Assert.Equal(S_Orders.Select(static order => order.Path.Path).Order(), mTold.Order());
    }

    [Fact]
    public void Until_it_is_known_that_an_order_never_arrived_nobody_reads_that_it_failed()
    {
        Start();
        Server.Controls.Run("offline", "on");
        SendAll();
        MissionMuduleManager.RequestMissionShare(isGetReward: false); // the app's own, which fails without a word
        // The open orders must be on the disk while their outcome is unknown, or a game that ends
        // now would forget them.
        Assert.Contains($"OpenOrders_{OauthDataMgr.Uid}", File.ReadAllText(Path.Combine(Host.DataFolder, "preferences.json")));
        Pass(1);
        Assert.Equal(S_Orders.Count, mTold.Count(static line => line.Contains("You'll hear soon")));
        var shown = UIPageManager.ShownWindows;
        Server.Controls.Run("offline", "off");
        Pass(S_Orders.Count * SecondsOfMessage);

        // One window for each order, so the failed mission request adds none. The balance stays
        // whole, also after a new start, which shows that orders that never arrived are not sent
        // anew.
        Assert.Equal(S_Orders.Count, UIPageManager.ShownWindows - shown);
        AssertBooked(0);
        BeginAgain();
        Pass(10);
        AssertBooked(0);
    }

    [Fact]
    public void A_press_that_an_earlier_order_holds_up_says_that_it_was_not_sent()
    {
        Start();
        S_Orders.ForEach(order => Server.Controls.Run("lose", order.Path.Path));
        // The questions about the outcome fail as well, so the first orders are still open when
        // the second presses come.
        Server.Controls.Run("fail", RequestPaths.GetOrderOutcomeUrl.Path, "500", $"{S_Orders.Count + 1}");
        SendAll();
        Pass(1);
        mTold.Clear();
        SendAll();
        Pass(1);

        Assert.Equal(S_Orders.Count, mTold.Count(static line => line.Contains("This one wasn't sent")));
        // Two rounds were pressed but only the first is booked.
        AssertBooked(S_Orders.Count);
    }

    [Fact]
    public void An_answer_that_comes_after_the_end_of_the_game_is_told_at_the_next_start()
    {
        Start();
        SendAll();
        // Settle lets the server book and answer, but no frame follows in which a page could hear
        // of it before the game ends.
        Settle();
        var first = WindowsOfNextStart(S_Orders.Count * SecondsOfMessage);
        AssertBooked(S_Orders.Count);
        Assert.Equal(OauthDataMgr.UserConin, Server.Controls.CoinsOf(OauthDataMgr.Uid));
        // The second start shows just the windows that come at any start. The difference is
        // therefore one message for each order, and it also proves that none is told twice.
        Assert.Equal(S_Orders.Count, first - WindowsOfNextStart());
    }

    /// <summary>
    /// The old text is either a path or the name of a socket client with a command number.
    /// "TreasureSocketClient 104" becomes the name "Treasure" and the number 104.
    /// </summary>
    [Fact]
    public void An_order_that_an_earlier_version_has_left_open_still_finds_its_way()
    {
        foreach (var (words, way) in new[] { ("/Slots/Go", new OrderWay("/Slots/Go")), ("TreasureSocketClient 104", new("Treasure", 104)) })
            Assert.Equal(way, SerializeManager.DeserializeObject<Order>($$"""{"To":"{{words}}"}""")!.Way);
    }

    /// <summary>
    /// A telling that was begun counts as open until EndTelling is called or the window given to
    /// TellBy is hidden. If the game ends earlier, the next start shows one window more than usual.
    /// </summary>
    [Fact]
    public void What_a_page_tells_after_its_show_is_told_at_the_next_start_if_the_game_ends_before()
    {
        Start();
        var usual = WindowsOfNextStart();

        Assert.Equal(usual + 1, WindowsAfter(static _ => { }));
        Assert.Equal(usual, WindowsAfter(Orders.EndTelling));
        Assert.Equal(usual + 1, WindowsAfter(static order => Orders.TellBy(UIPageManager.ShowPopWindow<UISettingPopWindow>(), order)));
        Assert.Equal(usual, WindowsAfter(static order =>
        {
            var window = UIPageManager.ShowPopWindow<UISettingPopWindow>();
            Orders.TellBy(window, order);
            UIPageManager.HidePopwindow(window);
        }));
    }

    [Fact]
    public void An_answer_that_leads_to_another_page_is_not_told_once_more()
    {
        Start();
        var known = Orders.SettledLate;
        var order = S_Orders.First(static order => order.Method == HttpMethod.Post).Path;
        ServerRequests.Post<ResponseModelOfObject>(order, static (_, _) => UIPageManager.OpenChangePage<UIMyLevelPage>());
        Pass(5);

        Assert.IsType<UIMyLevelPage>(UIPageManager.CurUIBaseChangePage);
        Assert.Equal(known, Orders.SettledLate);
    }

    /// <summary>
    /// The refusal comes with status 200, so only the content of the reply says that nothing was
    /// done. An order wrongly taken as done would add a window to the first of the two starts.
    /// </summary>
    [Fact]
    public void What_was_refused_by_an_ordinary_reply_is_not_told_as_done()
    {
        Start();
        s_IsShopClosed = true;
        SendAll();
        Settle();

        Assert.Equal(WindowsOfNextStart(), WindowsOfNextStart());
    }

    [Fact]
    public void What_a_video_has_earned_is_tried_again_without_flooding_a_broken_server()
    {
        Start();
        // The first four tries fail. Trying again in each frame would use them up in 4/30 of a
        // second and be paid long before the check at five seconds.
        Server.Controls.Run("fail", RequestPaths.GetAfterWatchUrl.Path, "500", "4");
        WatchVideo(OauthDataMgr.Uid);
        Pass(5);
        AssertBooked(0);

        Pass(10);
        AssertBooked(1);
    }

    [Fact]
    public void A_reward_that_comes_too_soon_after_the_last_is_paid_a_moment_later()
    {
        Start();
        // Two tries are refused with 429 and the third is paid; the exact balance shows that no
        // further one follows.
        s_TooSoon = 2;
        WatchVideo(OauthDataMgr.Uid);
        Pass(10);

        AssertBooked(1);
    }

    [Fact]
    public void An_old_question_whose_answer_comes_last_pays_no_video_twice()
    {
        Start();
        Server.Controls.Run("offline", "on");
        WatchVideo(OauthDataMgr.Uid);
        Pass(1);
        // Must be set before the path is slowed, or Settle would wait in vain for an answer that
        // needs the clock.
        mIsServerSlow = true;
        Server.Controls.Run("slow", RequestPaths.GetOrderOutcomeUrl.Path, "4");
        Server.Controls.Run("offline", "off");
        Pass(3);
        // Later questions are answered at once, so the one asked before is overtaken and its
        // answer comes last. Acting on that stale answer would pay a second time.
        Server.Controls.Run("slow", RequestPaths.GetOrderOutcomeUrl.Path, "0");
        AskForReward();
        Pass(15);

        AssertBooked(1);
    }

    /// <summary>
    /// The same course as for a reward, but with the purpose Withdraw: the connection is back for
    /// 15 seconds and still nothing may be booked.
    /// </summary>
    [Fact]
    public void What_takes_from_the_player_is_not_sent_anew_by_itself()
    {
        Start();
        Server.Controls.Run("offline", "on");
        WatchVideo(OauthDataMgr.Uid, WatchType.Withdraw);
        Pass(1);
        Server.Controls.Run("offline", "off");
        Pass(15);

        AssertBooked(0);
    }

    [Fact]
    public void A_video_of_the_player_before_is_not_paid_to_the_next_one()
    {
        Start();
        Server.Controls.Run("offline", "on");
        AskForReward();
        Pass(1);
        Server.Controls.Run("offline", "off");
        // The video belongs to another player than the one signed in, so its reward must not reach
        // this balance.
        WatchVideo(OauthDataMgr.Uid + 1);
        Pass(10);

        AssertBooked(0);
    }

    private static void WatchVideo(long uid, WatchType purpose = WatchType.HomeReward) =>
        Orders.Earn(new(purpose, uid, UIPageManager.Changes), AskForReward);

    private static void AskForReward() =>
        ServerRequests.Post<ResponseModelOfObject>(RequestPaths.GetAfterWatchUrl, null, isShowMask: true);

    /// <summary>Ends the game and starts it again, and counts the windows and messages that come by themselves.</summary>
    private int WindowsOfNextStart(double seconds = 10)
    {
        // The end comes before the count is taken, so windows that belong to the old run are left
        // out.
        PlayerEnd.Come();
        var shown = UIPageManager.ShownWindows;
        BeginAgain();
        Pass(seconds);
        return UIPageManager.ShownWindows - shown;
    }

    /// <summary>The same after an order whose page tells in this way what it has brought.</summary>
    private int WindowsAfter(Action<Order?> tell)
    {
        var order = S_Orders.First(static order => order.Method == HttpMethod.Post).Path;
        ServerRequests.Post<ResponseModelOfObject>(order, (_, _) => tell(Orders.BeginTelling()));
        Pass(1);
        return WindowsOfNextStart();
    }

    /// <summary>
    /// Relies on a new guest having 10,000 coins: three bookings leave 9,970, and one booked twice
    /// shows as ten too few.
    /// </summary>
    private void AssertBooked(int times) => Assert.Equal(10_000 - times * Price, Server.Controls.CoinsOf(OauthDataMgr.Uid));

    /// <summary>Each page tells what it has heard, by the name of its path or by the error.</summary>
    private void SendAll()
    {
        foreach (var (path, method) in S_Orders)
        {
            void Answer(ResponseModelOfObject? reply, HttpErrorResponse? error) => mTold.Add(error?.message ?? path.Path);

            if (method == HttpMethod.Get)
                ServerRequests.Get<ResponseModelOfObject>(path, Answer);
            else
                ServerRequests.Post<ResponseModelOfObject>(path, Answer);
        }
    }

    /// <summary>Takes ten coins for whatever is ordered.</summary>
    private sealed class Shop : Feature
    {
        public override void Open(Api api)
        {
            foreach (var (path, method) in S_Orders)
            {
                // The type of the reply's data is known only at run time, so the handler is found
                // and closed by reflection. Both Sell and SellFor must keep the parameters api,
                // path and method, which the compiler can't check here.
                var reply = path.Requests.First(request => request.Method == method).Reply;
                var data = reply == typeof(ResponseEmpty) ? null : reply.GetProperty("data")?.PropertyType;
                var open = GetType().GetMethod(data is null ? nameof(Sell) : nameof(SellFor), BindingFlags.NonPublic | BindingFlags.Static)!;
                (data is null ? open : open.MakeGenericMethod(data)).Invoke(null, [api, path, method]);
            }
        }

        private static void Sell(Api api, RequestPath path, HttpMethod method)
        {
            if (method == HttpMethod.Get)
                api.Get(path, Take);
            else
                api.Post(path, Take);
        }

        private static void SellFor<T>(Api api, RequestPath path, HttpMethod method)
        {
            if (method == HttpMethod.Get)
                api.Get(path, Answer);
            else
                api.Post(path, Answer);

            static T Answer(Request request)
            {
                Take(request);
                // The reply carries no real data, only the default of its type; the tests need no
                // more than a success.
                return default!;
            }
        }

        private static void Take(Request request)
        {
            if (s_IsShopClosed)
                throw new Refusal("@SystemBusy") { Status = 200 };
            // Counts down with each request: 2 refuses two and lets the third through. Below zero
            // it stays open.
            if (s_TooSoon-- > 0)
                throw new Refusal("@Server_VideoTooSoon") { Code = 429, Status = 429 };
            request.Player.Pay(Amount.Coins(Price), "@Server_Game_Slot");
        }
    }
}
