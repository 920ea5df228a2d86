using System.Collections;
using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Counts the seconds that the player spends in the app on this day, reports them, and tells when the next reward is due.
/// </summary>
public sealed class AppOnlineStateController : Single<AppOnlineStateController>, IUpdateCountTick
{
    /// <summary>Seconds from one report to the next.</summary>
    private const float S_UploadInterval = 60;

    /// <summary>So many seconds before a reward is due, the time is reported a little early.</summary>
    private const float S_PreUploadTime = 1.5f;
    private const int S_PreUploadSeconds = 5;

    private const long S_Nobody = -1;

    private bool mIsBindUser;
    private int mCurRecodingDayOfYear = -1;
    [OfDevice]
    private int mLastRecordDay = -1;
    private long mCurRecordingUid = S_Nobody;
    private bool UpdataTickToggle;
    private bool mIsPreUploadTime;

    public AppOnlineStateController() => PlayerEnd.Resets(this);

    /// <summary>Reports seconds to the server, and calls back with its answer.</summary>
    [field: OfDevice]
    public Action<int, Action<ResponseEmpty?, HttpErrorResponse?>> RequestAccessLog { get; set; } = CommonMuduleManager.RequestAccessLog;

    /// <summary>Seconds until the next reward.</summary>
    public float mOnLineTimeTicked { get; private set; }

    /// <summary>Whether the server has told how much it has counted today.</summary>
    public bool mIsInitialedLastOnlineTime { get; private set; }

    /// <summary>The seconds of today, as the server counted them and since.</summary>
    public float mTotalOnlineTime { get; private set; }

    /// <summary>What of it the server knows.</summary>
    public float mLastUploadTime { get; private set; }

    public UploadState mUploadState { get; private set; } = UploadState.None;

    public uint TickPerUpdateCount => 1;

    private static int Today => DateTime_Ex.Now.DayOfYear;

    /// <summary>Counts for the user who has just signed in. One who signs in again goes on where he was.</summary>
    public void BindUserOnlineInfor()
    {
        mIsBindUser = true;
        if (mCurRecordingUid != S_Nobody && mCurRecordingUid != OauthDataMgr.Uid)
            Reset();
        mCurRecordingUid = OauthDataMgr.Uid;
        mCurRecodingDayOfYear = Today;
    }

    /// <summary>Takes over what the server has counted.</summary>
    public void SetOnlineTimeInfor(CommonIndexModel commonIndex)
    {
        if (!mIsInitialedLastOnlineTime)
        {
            mIsInitialedLastOnlineTime = true;
            mTotalOnlineTime = mLastUploadTime = commonIndex.onlineTime;
            mCurRecodingDayOfYear = Today; // After midnight the counting goes on from here.
        }
        // It may have heard a report whose answer is still on its way, or got lost.
        mLastUploadTime = Math.Max(mLastUploadTime, commonIndex.onlineTime);
        mTotalOnlineTime = Math.Max(mTotalOnlineTime, mLastUploadTime);
        mOnLineTimeTicked = mLastUploadTime - mTotalOnlineTime + commonIndex.OnlineReceiveTime;
    }

    public void UpdateTick(float currentTime)
    {
        CaculateOneDayPass();
        Tick();
    }

    /// <summary>Tells everybody once when a new day has begun.</summary>
    public void CaculateOneDayPass()
    {
        if (mLastRecordDay == -1)
            mLastRecordDay = Today;
        if (mLastRecordDay == Today)
            return;
        mLastRecordDay = Today;
        EventTrigger.TriggerMessage((int)UIEventUsage.Notify_OneDayPass);
    }

    /// <summary>Counts the last frame.</summary>
    public void Tick()
    {
        if (!mIsBindUser)
            return;
        if (mCurRecodingDayOfYear != Today)
        {
            mTotalOnlineTime = 0;
            TryUpLoadOnLineState();
            return;
        }
        // Not within the last moments, or each of their frames would send an early report of its own.
        if (CommonDataMgr.mCommonIndexModel is { onlineReward: >= 1 } && mOnLineTimeTicked > S_PreUploadTime)
            UpdataTickToggle = false;
        if (!mIsInitialedLastOnlineTime)
            return;

        var before = mOnLineTimeTicked;
        mTotalOnlineTime += Clock.Delta;
        mOnLineTimeTicked -= Clock.Delta;
        if (mOnLineTimeTicked is >= 0 and <= S_PreUploadTime && !UpdataTickToggle)
        {
            UpdataTickToggle = mIsPreUploadTime = true;
            TryUpLoadOnLineState();
        }
        if (mOnLineTimeTicked == 0 || (mOnLineTimeTicked < 0 && before > 0))
        {
            UpdataTickToggle = false;
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyCanReceiveOnlineReward);
        }
        if (mTotalOnlineTime - mLastUploadTime >= S_UploadInterval)
            TryUpLoadOnLineState();
    }

    /// <summary>Steps that report the time whenever it is due, for ever.</summary>
    public IEnumerator DoUpLoadOnLineTime()
    {
        while (true)
        {
            if (mIsBindUser && mUploadState == UploadState.Ready)
                UpLoad();
            else if (mIsBindUser && mUploadState == UploadState.FailUpLoad)
            {
                yield return AsyncManager.WaitFor_OneMinute;
                mUploadState = UploadState.Ready;
            }
            yield return AsyncManager.WaitFor_Null;
        }
    }

    /// <summary>Makes a report due, unless one is on its way or has failed.</summary>
    public void TryUpLoadOnLineState()
    {
        if (mUploadState is UploadState.Complete or UploadState.None)
            mUploadState = UploadState.Ready;
    }

    /// <summary>Ends the counting when the player signs out or leaves.</summary>
    public void StopTick()
    {
        TryUpLoadOnLineState();
        mIsBindUser = mIsInitialedLastOnlineTime = false;
    }

    /// <summary>Forgets what was counted today.</summary>
    public void Reset()
    {
        mTotalOnlineTime = mLastUploadTime = 0;
        mIsInitialedLastOnlineTime = mIsPreUploadTime = false;
        mCurRecordingUid = S_Nobody;
        mUploadState = UploadState.Complete;
    }

    protected override void InitialSingleton() =>
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.Notify_OneDayPass, OnNotifyOneDayPass);

    private void OnNotifyOneDayPass(int messageId) => Reset();

    private void UpLoad()
    {
        var total = mTotalOnlineTime;
        var second = (int)(total - mLastUploadTime) + (mIsPreUploadTime ? S_PreUploadSeconds : 0);
        if (second < 1)
            return;
        mUploadState = UploadState.Uploading;
        RequestAccessLog(second, (_, error) =>
        {
            if (error is null)
                OnUpLoaded(total);
            else if (mUploadState == UploadState.Uploading)
                mUploadState = UploadState.FailUpLoad;
        });
    }

    private void OnUpLoaded(float total)
    {
        mUploadState = UploadState.Complete;
        mLastUploadTime = total;
        mCurRecodingDayOfYear = Today;
        mIsPreUploadTime = false;
        EventTrigger.TriggerMessage((int)UIEventUsage.AppOnlineTimeline);
    }
}
