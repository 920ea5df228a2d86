using System.Collections;

namespace Qel.Brenlo;

/// <summary>Each network has a loop that keeps one video ready for as long as the app runs.</summary>
public sealed partial class WatchAdvertDataMgr
{
    private const float S_CoolTime = 60;
    private const float S_RecheckTime = 120;
    private const float S_RetryStep = 30;
    private const float S_LongestRetry = 300;
    private const float S_InitialRetry = 10;

    [OfDevice]
    private readonly OrderedDictionary<AdvertType, RewardAdStateInfor> mAllLoadingAd = [];

    /// <summary>Loads under way.</summary>
    [OfDevice]
    private int mLoadingCount;

    /// <summary>Where a network stands with its next video.</summary>
    public enum LoadAdState
    {
        None = -2,
        Fail = -1,
        Loading = 0,
        Success = 1,
        NotAvaliable = 2,
    }

    /// <summary>Starts the loops of the listed networks that have none yet.</summary>
    public void LoopPreLoadRewardAd()
    {
        foreach (var network in AdvertDataMgr.mHomeTriggerAdModeles.Where(network => !mAllLoadingAd.ContainsKey(network.type)))
        {
            ApplicationManager.LogDebug("增加广告{0}", network.type);
            SetLoadAdState(network.type, LoadAdState.None, true, S_CoolTime).ID = network.id;
            LoadRewardAdByType(network);
        }
        foreach (var (type, record) in mAllLoadingAd)
            record.mIsAvaliable = AdvertDataMgr.S_Instance.IsContainHomeAdvert(type);
    }

    public void LoadRewardAdByType(AdvertResponseModel network) => AsyncManager.StartCoroutineEx(LoopLoadRewardAdByType(network));

    /// <summary>Moves a network to a state in which its loop rests for the cool time, or with the flag not at all.</summary>
    public RewardAdStateInfor SetLoadAdState(AdvertType type, LoadAdState state, bool isImmidiaty, float coolTime)
    {
        var record = GetRewardAdStateInforByType(type) ?? new();
        mAllLoadingAd[type] = record;
        record.mState = state;
        record.mCheckCoolTime = coolTime;
        record.mReloadOrCheckImmidiaty = isImmidiaty;
        record.mIsChecking = false;
        record.mIsAvaliable = true;
        return record;
    }

    public RewardAdStateInfor? GetRewardAdStateInforByType(AdvertType type) => mAllLoadingAd.GetValueOrDefault(type);

    /// <summary>The id of the advert that a network loaded last.</summary>
    public int GetRewardId(AdvertType type) => GetRewardAdStateInforByType(type)?.ID ?? 0;

    public void UpdateAdState(AdvertType type, AdvertResponseModel? network)
    {
        if (network is not null && GetRewardAdStateInforByType(type) is { } record)
            record.ID = network.id;
    }

    /// <summary>A network's video is used up, so that its loop loads the next one.</summary>
    public void RemveAdtypeRecord(AdvertType type, bool isAutoLoadNext)
    {
        if (GetRewardAdStateInforByType(type) is { mState: not LoadAdState.Loading })
            SetLoadAdState(type, LoadAdState.None, true, S_CoolTime);
        if (isAutoLoadNext)
            ApplicationManager.LogDebug("LoadRewardAdByType {0}", type);
    }

    /// <summary>Has the networks that rest after a failure try again now. False when no network is left that could bring a video.</summary>
    private bool TryLoadAtOnce()
    {
        var resting = mAllLoadingAd.Values.Where(static record => record.mState == LoadAdState.Fail).ToList();
        resting.ForEach(static record => record.mReloadOrCheckImmidiaty = true);
        return AdvertDataMgr.mHomeTriggerAdModeles.Exists(network => AdRewardManager.S_Instance.SetAdTypeEnum(network.type));
    }

    /// <summary>Whether a network needs a new video. Finding that the loaded one has run out wakes its loop.</summary>
    public bool IsNeedLoadAdByType(AdvertType type, out LoadAdState state)
    {
        state = GetRewardAdStateInforByType(type)?.mState ?? LoadAdState.None;
        if (state != LoadAdState.Success)
            return state != LoadAdState.Loading;
        if (AdRewardManager.GetBaseRewardAdParserByType(type) is not { } parser)
        {
            state = SetLoadAdState(type, LoadAdState.Fail, false, S_CoolTime).mState;
            ApplicationManager.LogDebugError("无法找到对应的解析器{0}", type);
            return false;
        }
        var isComplete = parser.IsCompleteLoadAds();
        var isAvaliable = parser.GetIsAdAvaliable();
        ApplicationManager.LogDebug(
            "广告IsNeedLoadAdByType   {0}  adParser={1}         {2}       {3}", type, parser, isComplete, isAvaliable);
        if (isComplete && isAvaliable)
            return false;
        SetLoadAdState(type, LoadAdState.NotAvaliable, true, S_CoolTime);
        return true;
    }

    /// <summary>A load has ended; a player who waits for a video hears of it.</summary>
    public void OnLoadRewardAdCallback(AdvertType type, bool isSuccess)
    {
        mLoadingCount--;
        if (isSuccess)
        {
            SetLoadAdState(type, LoadAdState.Success, false, S_RecheckTime);
            OnVideoLoaded(type);
            return;
        }
        var lastCoolTime = GetRewardAdStateInforByType(type)?.mCheckCoolTime ?? S_CoolTime - S_RetryStep;
        SetLoadAdState(type, LoadAdState.Fail, false, Math.Min(lastCoolTime + S_RetryStep, S_LongestRetry));
        ApplicationManager.LogDebug("预加失败 - AdRewardManager --->显示广告 {0}", type);
        if (mLoadingCount == 0)
            OnAllLoadsFailed();
    }

    private IEnumerator LoopLoadRewardAdByType(AdvertResponseModel network)
    {
        var type = network.type;
        if (!TrySwitchTo(network))
            yield break;
        if (GetRewardAdStateInforByType(type) is { mIsAvaliable: false })
        {
            ApplicationManager.LogDebugError("已经禁用的广告类型 {0}", type);
            yield break;
        }
        var parser = AdRewardManager.GetBaseRewardAdParserByType(type)!;
        var untilRetry = 0f;
        while (!parser.IsInitialed())
        {
            if (untilRetry <= 0)
            {
                parser.InitialedParser(network.adIdentifier ?? "");
                untilRetry = S_InitialRetry;
            }
            yield return AsyncManager.WaitFor_Null;
            untilRetry -= Clock.Delta;
        }
        while (true)
        {
            var isNeedReload = IsNeedLoadAdByType(type, out var state);
            ApplicationManager.LogDebug("广告状态  loadAdType={0}  isNeedReload={1}   recordState={2}", type, isNeedReload, state);
            if (isNeedReload && !TrySwitchTo(network))
                yield break;
            yield return DoLoopWaitProcess(type, isNeedReload ? LoadAdState.Fail : LoadAdState.Success);
            if (isNeedReload)
                yield return Load(network);
            yield return AsyncManager.WaitFor_Null;
            yield return AsyncManager.WaitFor_Second_1;
        }
    }

    /// <summary>A network that is switched off counts as one failed load.</summary>
    private bool TrySwitchTo(AdvertResponseModel network)
    {
        if (AdRewardManager.S_Instance.SetAdTypeEnum(network.type))
            return true;
        ApplicationManager.LogDebug("参数不合法或者 禁用的广告类型 {0}    {1} :{2}", network.type, network.id, network.adIdentifier);
        mLoadingCount++;
        OnLoadRewardAdCallback(network.type, false);
        return false;
    }

    private IEnumerator Load(AdvertResponseModel network)
    {
        var type = network.type;
        var videos = AdRewardManager.S_Instance;
        mLoadingCount++;
        SetLoadAdState(type, LoadAdState.Loading, false, 0);
        UpdateAdState(type, network);
        videos.LoadNextAds(network, type);
        while (videos.GetIsAdLoading(type))
            yield return AsyncManager.WaitFor_Second_1;
        var isReady = videos.GetIsAdReadyForShow(type);
        OnLoadRewardAdCallback(type, isReady);
        yield return isReady ? AsyncManager.WaitFor_Null : AsyncManager.WaitFor_Second_1;
    }

    /// <summary>Rests while a network is in this state, at most for its cool time.</summary>
    private IEnumerator DoLoopWaitProcess(AdvertType type, LoadAdState state)
    {
        while (GetRewardAdStateInforByType(type) is { } record && record.mState == state)
        {
            if (record.mReloadOrCheckImmidiaty)
            {
                ApplicationManager.LogDebug("广告要求立刻更新 {0}  ：： {1}", type, state);
                yield break;
            }
            if (!record.mIsChecking)
            {
                record.mIsChecking = true;
                record.mLastRecordCheckTime = Clock.RealTime;
            }
            else if (Clock.RealTime - record.mLastRecordCheckTime >= record.mCheckCoolTime)
            {
                ApplicationManager.LogDebug("广告超过冷却时间  {0}  ： {1}：：{2}", type, state, record.mCheckCoolTime);
                record.mIsChecking = false;
                yield break;
            }
            yield return AsyncManager.WaitFor_Null;
        }
    }

    /// <summary>What is known of one network's next video.</summary>
    public sealed class RewardAdStateInfor
    {
        /// <summary>The id of the advert that was loaded last.</summary>
        public int ID { get; set; }

        public LoadAdState mState { get; set; }

        /// <summary>Whether the loop goes on without its rest.</summary>
        public bool mReloadOrCheckImmidiaty { get; set; }

        /// <summary>Seconds that the loop rests in this state.</summary>
        public float mCheckCoolTime { get; set; }

        /// <summary>When the rest began, in seconds since the start.</summary>
        public float mLastRecordCheckTime { get; set; }

        /// <summary>Whether the loop rests.</summary>
        public bool mIsChecking { get; set; }

        /// <summary>Whether the server lists the network.</summary>
        public bool mIsAvaliable { get; set; }
    }
}
