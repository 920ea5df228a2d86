/*
 * Checks how AppOnlineStateController counts the seconds a player is online, reports them to the
 * server and announces rewards and new days. RequestAccessLog is replaced by a callback that notes
 * each report in mReports and answers at once, with an error while mIsServerDown is set. Messages
 * are noted by name in mMessages. A test signs in with SignIn and then lets time go by with Pass,
 * which moves the frames and the counter together.
 */
namespace Game.Tests.Core;

public class OnlineTimeTests : AppWorld
{
    private readonly List<int> mReports = [];
    private readonly List<string> mMessages = [];
    private readonly AppOnlineStateController mCounter;
    private bool mIsServerDown;

    public OnlineTimeTests()
    {
        // The old instance has to go before the clock is set, so that the new one starts counting
        // from this time.
        AppOnlineStateController.S_Instance.DisposeInstance();
        EventTrigger.UnRegisterAllMessageHandler((int)UIEventUsage.Notify_OneDayPass);
        Time.SetUtcNow(new(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));
        mCounter = AppOnlineStateController.S_Instance;
        mCounter.RequestAccessLog = (second, callback) =>
        {
            // The report is noted before the answer is chosen, so failed reports are in the list
            // too.
            mReports.Add(second);
            callback(mIsServerDown ? null : new ResponseEmpty(), mIsServerDown ? new HttpErrorResponse() : null);
        };
        foreach (var message in (UIEventUsage[])[UIEventUsage.Notify_OneDayPass, UIEventUsage.UINotifyCanReceiveOnlineReward,
            UIEventUsage.AppOnlineTimeline])
            EventTrigger.RegisterMessageHandler((int)message, Note);
        AsyncManager.StartCoroutineEx(mCounter.DoUpLoadOnLineTime());
    }

    [Fact]
    public void Every_minute_is_reported_and_a_failed_report_is_made_up_for()
    {
        SignIn(counted: 100, needed: 600);
        Pass(59);
        Assert.Empty(mReports);
        Pass(2);
        Assert.Equal([60], mReports);

        mIsServerDown = true;
        Pass(61);
        mIsServerDown = false;
        Pass(57);
        Assert.Equal([60, 60], mReports);
        Pass(4);
        Assert.Equal(3, mReports.Count);
        // The seconds of the failed report are carried over: 60 lost and 60 new make about 120.
        Assert.InRange(mReports[2], 119, 121);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_reward_is_reported_early_and_announced_once(int uncollected)
    {
        CommonDataMgr.mCommonIndexModel = new CommonIndexModel { onlineReward = uncollected };
        SignIn(counted: 0, needed: 30);
        // 32 seconds are less than the regular minute, so the one report here is due to the
        // reward.
        Pass(32);

        Assert.InRange(Assert.Single(mReports), 33, 34); // 28.5 seconds and 5 ahead
        Assert.Equal(["AppOnlineTimeline", "UINotifyCanReceiveOnlineReward"], mMessages);
    }

    [Fact]
    public void A_report_whose_answer_got_lost_counts_once()
    {
        SignIn(counted: 0, needed: 60);
        Pass(50);
        mIsServerDown = true;
        mCounter.TryUpLoadOnLineState();
        Pass(1);
        mIsServerDown = false;
        // The server did count the 50 seconds, though its answer was lost. Taking them off again
        // would leave the time needed below zero; about 9 remain, 10 less the second that has
        // passed since.
        mCounter.SetOnlineTimeInfor(new CommonIndexModel { onlineTime = 50, OnlineReceiveTime = 10 });

        Assert.InRange(mCounter.mOnLineTimeTicked, 8, 10);
        Pass(61);
        Assert.Equal(2, mReports.Count);
        Assert.InRange(mReports[1], 64, 67); // the minute since, and 5 ahead
        Assert.Contains("AppOnlineTimeline", mMessages);
    }

    [Fact]
    public void A_new_day_begins_once_and_counts_from_the_next_sign_in()
    {
        // Kolkata is five and a half hours ahead of UTC, so 18:29:50 is 23:59:50 there. The day
        // must change by local time.
        Time.SetLocalTimeZone(TimeZoneInfo.FindSystemTimeZoneById("Asia/Kolkata"));
        Time.SetUtcNow(new(2026, 3, 2, 18, 29, 50, TimeSpan.Zero)); // ten seconds before midnight there
        SignIn(counted: 500, needed: 600);
        // Long enough for a regular report, yet none may come after midnight until the next
        // sign-in.
        Pass(100);

        Assert.Equal(["Notify_OneDayPass"], mMessages);
        Assert.Equal((0, UploadState.Ready), (mCounter.mTotalOnlineTime, mCounter.mUploadState));
        Assert.Empty(mReports);

        SignIn(counted: 0, needed: 600);
        Pass(62);
        Assert.Equal([1, 60], mReports); // the report that was due since the change of the day, then the next minute
    }

    public override void Dispose()
    {
        AppOnlineStateController.S_Instance.DisposeInstance();
        Listeners.Forget();
        base.Dispose();
    }

    private void SignIn(int counted, int needed)
    {
        mCounter.BindUserOnlineInfor();
        mCounter.SetOnlineTimeInfor(new CommonIndexModel { onlineTime = counted, OnlineReceiveTime = needed });
    }

    private void Pass(int seconds)
    {
        // Thirty frames make a second, and the counter is ticked after each one with the time then
        // reached.
        for (var frame = 0; frame < seconds * 30; frame++)
        {
            Frames();
            mCounter.UpdateTick(Clock.RealTime);
        }
    }

    private void Note(int message) => mMessages.Add($"{(UIEventUsage)message}");
}
