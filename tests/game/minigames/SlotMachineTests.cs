using Corvane;
using Corvane.UI;
using Engine;
using Game.Tests.Account;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Http;
using Server;

namespace Game.Tests.MiniGames;

/// <summary>The slot machine in the whole app, against the real server.</summary>
public sealed class SlotMachineTests : LoginWorld
{
    private const string NoWin = "123 456 781";
    private const string SmallWin = "123 444 567"; // two and a half times the stake
    private const string BigWin = "888 123 456"; // fifteen times

    private string mFailure = "";
    private bool mIsServerSlow;
    private Services mServices = null!;

    public SlotMachineTests() => Features =
    [
        services =>
        {
            mServices = services;
            return new Failures(() => mFailure);
        },
    ];

    protected override bool IsHeldUp => mIsServerSlow && Server.WaitUntilDone(TimeSpan.FromSeconds(10));

    private static UISlotMachineBasePage Machine => (UISlotMachineBasePage)UIPageManager.CurUIBaseChangePage!;

    private static string ShownBalance => TextOf("UIHeadContentItem");

    /// <summary>What the reels show, row by row.</summary>
    private static string Window => string.Join(' ', Enumerable.Range(1, 3).Select(static row => string.Concat(Enumerable.Range(1, 3).Select(reel =>
        Scene.Find($"Reel{reel}")!.Below<UISlotMachineWheelItem>()
            .Single(cell => SlotMachineDataMgr.GetStripPosition(cell.mTargetCircleItem.DataIndex) == row).mItemIndex))));

    [Fact]
    public void A_spin_takes_the_stake_at_once_and_shows_the_win_when_the_reels_stand()
    {
        Open(stake: 1000);

        foreach (var (window, bonus) in new[] { (NoWin, 0), (SmallWin, 2500), (BigWin, 15000), ("222 333 444", 1500 + 2000 + 2500) })
        {
            var before = OauthDataMgr.UserConin;
            Order(window);
            Press("OnPlay");
            Pass(0.1);
            Input.Release();
            Pass(1 / 30.0);
            Assert.Equal((UISlotMachineBasePage.SlotchPlayButtonState.Stop, "Stop"), (Machine.mSlotchPlayButtonState, TextOf("PlayText1")));
            Pass(1.5);
            Assert.Equal($"{before - 1000:N0}", ShownBalance);
            Assert.NotEqual(UISlotMachineBasePage.ReelState.None, Machine.mReelStateInfor);

            Pass(3);
            Assert.Equal(window, Window);
            Assert.Equal($"{before - 1000 + bonus:N0}", ShownBalance);
            Pass(12);
            Assert.Equal(UISlotMachineBasePage.SlotchPlayButtonState.None, Machine.mSlotchPlayButtonState);
        }
        Assert.Equal(2500 + 15000 + 6000, Machine.mTotalWinAccount);
        Assert.Equal(ServerBalance, OauthDataMgr.UserConin);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_long_press_spins_until_the_next_tap()
    {
        Open(stake: 100);
        Order(NoWin);
        Order(NoWin);

        Hold(0.6);
        Pass(4);
        Assert.Equal(9900, OauthDataMgr.UserConin);
        Pass(4);
        Assert.Equal(9800, OauthDataMgr.UserConin);
        Tap("OnPlay");
        Pass(10);

        Assert.Equal((9800, 9800), (OauthDataMgr.UserConin, ServerBalance));
        Assert.Equal(UISlotMachineBasePage.SlotMachineState.Stop, Machine.mSlotMachineState);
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
        while (Machine.mReelStateInfor != UISlotMachineBasePage.ReelState.None)
            Pass(0.1);
        Slow(2);
        Press("OnPlay");
        Pass(1.5);
        Input.Release();
        Pass(15);

        Assert.Equal((SmallWin, 10050, 10050), (Window, OauthDataMgr.UserConin, ServerBalance));
        Assert.Equal((UISlotMachineBasePage.SlotchPlayButtonState.None, UISlotMachineBasePage.SlotMachineState.Stop), (Machine.mSlotchPlayButtonState, Machine.mSlotMachineState));
        Assert.Equal("10,050", ShownBalance);
    }

    /// <summary>Who gives up waiting loses nothing, and can't pay for a second spin meanwhile.</summary>
    [Fact]
    public void An_answer_that_comes_after_all_is_played()
    {
        Open(stake: 100);
        UnityNetworkManager.ResetGlobalTimeOut(60);
        Order(NoWin);
        Order(SmallWin);
        Hold(0.6);
        Pass(3);
        Slow(20);
        Assert.InRange(SecondsUntil(NameDefine.UIGeneratePopupPageName), 15, 18);
        Tap("onConfirm");
        Tap("OnPlay");
        Assert.Equal(UISlotMachineBasePage.SlotchPlayButtonState.None, Machine.mSlotchPlayButtonState);

        Pass(15);
        Assert.Equal((SmallWin, 10050, 10050), (Window, OauthDataMgr.UserConin, ServerBalance));
        Assert.Equal((UISlotMachineBasePage.ReelState.None, UISlotMachineBasePage.SlotMachineState.Stop), (Machine.mReelStateInfor, Machine.mSlotMachineState));
        UnityNetworkManager.ResetGlobalTimeOut(10);
    }

    [Theory]
    [InlineData("refused", 10000)]
    [InlineData("empty", 10000)]
    [InlineData("lost", 11500)] // the server has paid, only nobody has heard of it
    [InlineData("too late", 10000)]
    public void A_spin_without_an_answer_is_told_and_the_balance_is_the_servers(string failure, int balance)
    {
        Open(stake: 1000);
        mFailure = failure;
        if (failure == "refused")
            Server.Controls.Fail("/Slots/Go");
        if (failure == "too late")
            Slow(11);
        Spin(SmallWin);
        SecondsUntil(NameDefine.UIGenerateTextPopWindowName);

        Assert.Equal((UISlotMachineBasePage.SlotchPlayButtonState.None, UISlotMachineBasePage.SlotMachineState.Stop), (Machine.mSlotchPlayButtonState, Machine.mSlotMachineState));
        Assert.Equal((balance, balance), (OauthDataMgr.UserConin, ServerBalance));

        // The machine is ready, and the next spin is right again.
        mFailure = "";
        Pass(3);
        Slow(0);
        Spin(SmallWin);
        Pass(10);
        Assert.Equal((balance + 1500, balance + 1500), (OauthDataMgr.UserConin, ServerBalance));
    }

    [Fact]
    public void Whoever_leaves_in_mid_spin_or_ends_the_game_has_the_servers_balance()
    {
        Open(stake: 1000);
        Spin(SmallWin);
        Pass(1);
        Tap("BackButton");
        Pass(1);
        Assert.Equal((NameDefine.UISlotMachineListPageName, "11,500"), (Page, ShownBalance));

        Tap("ItemButton");
        Assert.Equal((1000, 0), (Machine.mCurBettingCount, Machine.mTotalWinAccount));
        Spin(BigWin);
        Pass(0.5);
        BeginAgain();
        Assert.Equal((NameDefine.UIHomePageName, 25500), (Page, OauthDataMgr.UserConin));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Coming_back_to_a_machine_shows_it_again()
    {
        Open(stake: 500);
        Spin(SmallWin);
        Pass(10);
        UIPageManager.OpenChangePage<UISlotMachineListPage>("Elsewhere", PathDefine.UISlotMachineListPagePath);
        Pass(1);
        Assert.Null(SlotMachineDataMgr.mSlotResponse);
        UIPageManager.BackPage();
        Pass(1);

        Assert.Equal((NameDefine.UISlotYingChaoPageName, 500, 0), (Page, Machine.mCurBettingCount, Machine.mTotalWinAccount));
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
        foreach (var (button, stake) in new[] { ("OnPlus", 5000), ("OnMinus", 2000), ("OnMinus", 1000), ("OnMinus", 500), ("OnMinus", 100), ("OnMinus", 100), ("OnPlus", 500), ("OnMax", 5000) })
        {
            Tap(button);
            Assert.Equal($"{stake}", TextOf("BetAmount"));
        }

        // A balance that only just covers a stake takes the one below it.
        OauthDataMgr.UpdateCoinAmount(2000, true, true);
        Tap("OnMax");
        Assert.Equal(1000, SlotMachineDataMgr.GetLocalStoreSlotBettingAccount(SlotMachineType.YingChao));

        // One that doesn't cover it leads to more coins and not to the server.
        OauthDataMgr.UpdateCoinAmount(999, true, true);
        Tap("OnPlay");
        Assert.Equal(UISlotMachineBasePage.SlotchPlayButtonState.None, Machine.mSlotchPlayButtonState);
        Assert.Equal(10000, ServerBalance);
    }

    [Fact]
    public void Without_a_description_no_machine_opens_until_the_list_is_opened_again()
    {
        Start();
        Server.Controls.Fail("/Slots");
        OpenList();
        Assert.True(IsShown(NameDefine.UIGenerateTextPopWindowName));
        Pass(3);
        Tap("ItemButton");
        Assert.Equal(NameDefine.UISlotMachineListPageName, Page);
        Assert.True(IsShown(NameDefine.UIGenerateTextPopWindowName));

        UIPageManager.BackPage();
        Pass(3);
        OpenList();
        Tap("ItemButton");
        Assert.Equal(NameDefine.UISlotYingChaoPageName, Page);
    }

    private int ServerBalance => (int)mServices.Accounts.Get(OauthDataMgr.Uid).Coins;

    private void Start()
    {
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        Pass(1);
        SlotMachineDataMgr.ClearData();
    }

    private void OpenList()
    {
        APPFunctionJumpManager.S_Instance.EntrySloatMachinePage();
        Pass(1);
    }

    /// <summary>Signs in and opens the first machine.</summary>
    private void Open(int stake = 0)
    {
        Start();
        if (stake > 0)
            SlotMachineDataMgr.SetLocalStoreSlotBettingAccount(SlotMachineType.YingChao, stake);
        OpenList();
        Tap("ItemButton");
        Pass(1);
    }

    /// <summary>Spins are answered so many seconds late from now on.</summary>
    private void Slow(double seconds)
    {
        mIsServerSlow = seconds > 0;
        Server.Controls.Delay("/Slots/Go", TimeSpan.FromSeconds(seconds));
    }

    /// <summary>What the server draws next.</summary>
    private void Order(string window) => Server.Controls.Run(["spin", .. window.Split(' ')]);

    private void Spin(string window)
    {
        Order(window);
        Tap("OnPlay");
    }

    private double SecondsUntil(string window)
    {
        var start = Time.GetUtcNow();
        while (!IsShown(window))
        {
            Assert.True(Time.GetUtcNow() - start < TimeSpan.FromMinutes(1), $"{window} never came.");
            Pass(0.1);
        }
        return (Time.GetUtcNow() - start).TotalSeconds;
    }

    private void Hold(double seconds)
    {
        Press("OnPlay");
        Pass(seconds);
        Input.Release();
        Pass(0.1);
    }

    private static void Press(string name)
    {
        var node = Scene.Find(name)!;
        Input.Press(Camera.Main!.ToScreen(node.Rect.ToWorld(node.Rect.Own.Center)));
    }

    /// <summary>A server that answers with nothing: before it has spun, or after that.</summary>
    private sealed class Failures(Func<string> failure) : Feature
    {
        public override void Open(Api api)
        {
            var spin = api.Find(RequestPaths.GetSlotMachineAwardUrl, HttpMethod.Post)!;
            api.Post(RequestPaths.GetSlotMachineAwardUrl, request =>
            {
                var answer = failure() == "empty" ? null : (SlotsRequestResponse?)spin(request);
                return failure() == "lost" ? null! : answer!;
            });
        }
    }
}
