namespace Qel.Brenlo;

/// <summary>
/// A request for a video plays one at once or waits for a load. However it ends, it gives back the loading mask that it took.
/// </summary>
public sealed partial class WatchAdvertDataMgr
{
    /// <summary>A request waits for a load: since when, and for how long at most.</summary>
    private bool mIsAutoPlay;
    private float mBegingWaitTime;
    private float mMaxWaitTime;
    private int mTimerCode;

    /// <summary>The place that the video is for, as networks can be kept from some.</summary>
    private long mAwaitedShieldBit;

    /// <summary>A player waits with it, and can do nothing else.</summary>
    private bool mIsHoldingMask;

    /// <summary>The first network that has a video ready which may play there.</summary>
    public AdvertResponseModel? GetLoadSuccessAdModel(long adShiedBit) => AdvertDataMgr.mHomeTriggerAdModeles.Find(network =>
        GetRewardAdStateInforByType(network.type) is { mState: LoadAdState.Success }
        && !CommonDataMgr.IsOnePurchasePlayAd(network.shieldBit, adShiedBit));

    /// <summary>Whether any network could play now; pages show their video buttons by it.</summary>
    public bool CheckCurAdReady()
    {
        foreach (var type in mAllLoadingAd.Keys.ToArray())
            // A loaded video counts at once, though its loop may notice it up to a second later.
            if (!IsNeedLoadAdByType(type, out var state)
                && (state == LoadAdState.Success || AdRewardManager.S_Instance.GetIsAdReadyForShow(type)))
            {
                ApplicationManager.LogDebug("包含可以播放的广告 {0}", type);
                return true;
            }
        return false;
    }

    /// <summary>
    /// Plays a video, or waits for one in place of an earlier request. A player who asked for it waits behind the loading mask.
    /// </summary>
    public void TryPlayRewardAd(float maxWaitTime, bool isUserOperate, long adShiedBit, float delayShotMask)
    {
        ApplicationManager.LogDebug("尝试看广告 {0}", maxWaitTime);
        EndWaiting();
        if (GetLoadSuccessAdModel(adShiedBit) is { } network)
        {
            ApplicationManager.LogDebug("TryPlayRewardAd 尝试看广告 {0}   adState={1}", network.type, LoadAdState.Success);
            AdRewardManager.S_Instance.OpenAndShowAd(network.type);
            return;
        }
        if (isUserOperate)
            UILoadingMaskPage.ShowMask(delayShotMask);
        mIsAutoPlay = true;
        mIsHoldingMask = isUserOperate;
        mAwaitedShieldBit = adShiedBit;
        mBegingWaitTime = Clock.RealTime;
        mMaxWaitTime = maxWaitTime;
        ApplicationManager.LogDebug("尝试看广告 {0}   失败等待 --- {1}    ", maxWaitTime, mBegingWaitTime);
        mTimerCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(1, maxWaitTime, OnTimeTickCallback);
        if (AdvertDataMgr.mHomeTriggerAdModeles.Count > 0 && !TryLoadAtOnce())
            GiveUp(UIEventUsage.UINotifyLoadReweardAdFail);
    }

    /// <summary>
    /// The list of networks has come. A video that was asked for before it plays at once, if an earlier player has left one ready.
    /// </summary>
    public void OnNetworksListed(HttpErrorResponse? error)
    {
        if (AdvertDataMgr.mHomeTriggerAdModeles.Count == 0)
        {
            GiveUp(UIEventUsage.UINotifyLoadReweardAdFail, error?.message);
            return;
        }
        LoopPreLoadRewardAd();
        if (!mIsAutoPlay || GetLoadSuccessAdModel(mAwaitedShieldBit) is not { } network)
            return;
        EndWaiting();
        AdRewardManager.S_Instance.OpenAndShowAd(network.type);
    }

    private void OnTimeTickCallback(float time, int timerCode)
    {
        ApplicationManager.LogDebug(">>> 超时回调  OnTimeTickCallback  time={0}   mIsAutoPlay={1}", time, mIsAutoPlay);
        if (time <= 0)
            GiveUp(UIEventUsage.UINotifyLoadRewardAdTimeOut);
    }

    private void OnVideoLoaded(AdvertType type)
    {
        ApplicationManager.LogDebug("预加载成功-- AdRewardManager --->显示广告 {0}", type);
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyLoadReweardAdSuccee, type);
        if (!mIsAutoPlay)
            return;
        if (Clock.RealTime - mBegingWaitTime >= mMaxWaitTime)
        {
            ApplicationManager.LogDebug("超时自动取消 计时");
            GiveUp(UIEventUsage.UINotifyLoadRewardAdTimeOut);
            return;
        }
        ApplicationManager.LogDebug("等待过程中 完成加载");
        EndWaiting();
        AdRewardManager.S_Instance.OpenAndShowAd(type);
    }

    private void OnAllLoadsFailed()
    {
        ApplicationManager.LogDebug("预加载广告 失败  isUserRequest=");
        GiveUp(UIEventUsage.UINotifyLoadReweardAdFail);
    }

    /// <summary>No video comes. A player who waits for one is told so, whatever page he is on.</summary>
    private void GiveUp(UIEventUsage news, string? reason = null)
    {
        var isAwaited = mIsHoldingMask;
        EndWaiting();
        EventTrigger.TriggerMessage((int)news);
        if (isAwaited)
            Tell(reason ?? "@Task_FailToLoadAd");
    }

    private void EndWaiting()
    {
        TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerCode);
        var isHoldingMask = mIsHoldingMask;
        mIsAutoPlay = false;
        mIsHoldingMask = false;
        mBegingWaitTime = 0;
        mMaxWaitTime = 0;
        mTimerCode = 0;
        if (isHoldingMask)
            UILoadingMaskPage.HideMask(false);
    }
}
