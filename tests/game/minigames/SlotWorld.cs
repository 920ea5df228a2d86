using Game.Tests.Account;
using Server;
using static Qel.Brenlo.UISlotMachineBasePage;

namespace Game.Tests.MiniGames;

/// <summary>The slot machine in the whole app, against the real server.</summary>
public abstract class SlotWorld : LoginWorld
{
    protected const string NoWin = "123 456 781";
    protected const string SmallWin = "123 444 567"; // two and a half times the stake
    protected const string BigWin = "888 123 456"; // fifteen times
    protected const double Frame = 1 / 30.0;

    private bool mIsServerSlow;
    private Services mServices = null!;

    protected SlotWorld() => Features =
    [
        services =>
        {
            mServices = services;
            return new Failures(() => Failure);
        },
    ];

    /// <summary>Stakes so high that a few spins reach the end of the coins.</summary>
    protected override Dictionary<string, string> Settings => new() { ["slots:stakes"] = "[100, 500, 1000, 2000, 5000]" };

    /// <summary>"empty" while spins are not made and answered with nothing, "lost" while they are made and answered with nothing.</summary>
    protected string Failure { get; set; } = "";

    protected override bool IsHeldUp => mIsServerSlow && Server.WaitUntilDone(TimeSpan.FromSeconds(10));

    protected static UISlotMachineBasePage Machine => (UISlotMachineBasePage)UIPageManager.CurUIBaseChangePage!;

    protected static string ShownBalance => TextOf("UIHeadContentItem");

    protected static bool CanChangeStake => CanPress("OnMinus") || CanPress("OnPlus");

    /// <summary>The names of all that is heard.</summary>
    protected static string[] Sounds =>
        [.. AudioManager.S_Instance.Object.Below<AudioSource>().Where(static source => source.IsPlaying)
            .Select(static source => source.Clip!.Name)];

    /// <summary>What the reels show, row by row.</summary>
    protected static string Window => Cells(static cell => $"{cell.mItemIndex}");

    protected int ServerBalance => (int)mServices.Accounts.Get(OauthDataMgr.Uid).Coins;

    public override void Dispose()
    {
        UIHeadInforPopup.UnLockReflushAccountInfor(false); // a test may end in mid-spin
        base.Dispose();
    }

    protected static bool CanPress(string button) => Scene.Find(button)!.Get<Button>()!.Interactable;

    protected static string Cells(Func<UISlotMachineWheelItem, string> describe) =>
        string.Join(' ', Enumerable.Range(1, 3).Select(row => string.Concat(Enumerable.Range(1, 3).Select(reel =>
        describe(Scene.Find($"Reel{reel}")!.Below<UISlotMachineWheelItem>()
            .Single(cell => SlotMachineDataMgr.GetStripPosition(cell.mTargetCircleItem.DataIndex) == row))))));

    /// <summary>The machine takes the next spin, and the server, the app and the top bar agree on the balance.</summary>
    protected void AssertAtRest(int balance)
    {
        Assert.Equal((SlotchPlayButtonState.None, SlotMachineState.Stop, ReelState.None),
            (Machine.mSlotchPlayButtonState, Machine.mSlotMachineState, Machine.mReelStateInfor));
        Assert.True(CanChangeStake);
        AssertBalance(balance);
    }

    protected void AssertBalance(int balance)
    {
        Assert.Equal((balance, balance, $"{balance:N0}"), (ServerBalance, OauthDataMgr.UserConin, ShownBalance));
        Assert.False(UIHeadInforPopup.m_IsDlayRefreshView);
    }

    protected void Start()
    {
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        Pass(1);
        SlotMachineDataMgr.ClearData();
    }

    protected void OpenList()
    {
        APPFunctionJumpManager.S_Instance.EntrySloatMachinePage();
        Pass(1);
    }

    /// <summary>Signs in and opens the first machine.</summary>
    protected void Open(int stake = 0)
    {
        Start();
        if (stake > 0)
            SlotMachineDataMgr.SetLocalStoreSlotBettingAccount(SlotMachineType.YingChao, stake);
        OpenList();
        Tap("ItemButton");
        Pass(1);
    }

    /// <summary>Spins are answered so many seconds late from now on.</summary>
    protected void Slow(double seconds)
    {
        mIsServerSlow = seconds > 0;
        Server.Controls.Delay("/Slots/Go", TimeSpan.FromSeconds(seconds));
    }

    /// <summary>What the server draws next.</summary>
    protected void Order(string window) => Server.Controls.Run(["spin", .. window.Split(' ')]);

    protected void Spin(string window)
    {
        Order(window);
        Tap("OnPlay");
    }

    protected double SecondsUntil(string window) => SecondsUntil(() => IsShown(window));

    protected double SecondsUntil(Func<bool> condition)
    {
        var start = Time.GetUtcNow();
        while (!condition())
        {
            Assert.True(Time.GetUtcNow() - start < TimeSpan.FromMinutes(1), "It never came.");
            Pass(Frame);
        }
        return (Time.GetUtcNow() - start).TotalSeconds;
    }

    /// <summary>The app is in the background for so many seconds.</summary>
    protected void Away(double seconds)
    {
        Loop.SetFocus(false);
        Settle();
        Time.Advance(TimeSpan.FromSeconds(seconds));
        Loop.SetFocus(true);
    }

    protected void Hold(double seconds)
    {
        Press("OnPlay");
        Pass(seconds);
        Input.Release();
        Pass(0.1);
    }

    protected static void Press(string name)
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
