namespace Qel.Brenlo;

/// <summary>The adapter of one advert network. As it stands here, the device layer does the work.</summary>
public abstract class BaseRewardAdParser(AdvertType type)
{
    /// <summary>What a network has said about its start.</summary>
    public enum AdInitialStateEnum
    {
        NotInitialed = 0,
        Initial = 1,
        InitialedFail = 2,
        InitialedSuccess = 3,
    }

    public AdvertType mCurAdTypeEnum => type;

    public AdInitialStateEnum mAdInitialStateEnum { get; protected set; }

    /// <summary>Whether the last load failed.</summary>
    public bool mIsRewardAdError { get; private set; }

    /// <summary>Whether a loaded video waits to be shown.</summary>
    public bool mIsRewardAdLoadComplete { get; private set; }

    public bool mIsLoadingAd { get; private set; }

    /// <summary>The server's record of the last load.</summary>
    public AdvertResponseModel? mAdvertResponseModel { get; private set; }

    public int AdId => mAdvertResponseModel?.id ?? 0;

    /// <summary>The network as <see cref="AdCallbackCenter"/> is told it.</summary>
    public string CurAdTypeValStr => $"{(int)type}";

    /// <summary>Whether the network is switched on.</summary>
    public virtual bool TrySetAdTypeEnum() => Ask("IsOpenRewardAd");

    public virtual bool IsInitialed() => mAdInitialStateEnum == AdInitialStateEnum.InitialedSuccess || Ask("IsInitialedRewardAd");

    /// <summary>Starts the network for one of its placements.</summary>
    public virtual void InitialedParser(string adId) => UnityActivity.current.Call("InitialedRewardAd", (int)type, adId);

    public void OnInitialedliziComplete(bool isSuccess) =>
        mAdInitialStateEnum = isSuccess ? AdInitialStateEnum.InitialedSuccess : AdInitialStateEnum.InitialedFail;

    /// <summary>Loads a video; while one is loading it only takes the record.</summary>
    public void LoadNextAds(AdvertResponseModel advertResponse)
    {
        mAdvertResponseModel = advertResponse;
        if (!mIsCanLoadNext())
            return;
        OnBegingLoadNextAd();
        DoLoadNextAds(advertResponse);
    }

    public bool IsCompleteLoadAds() => mIsRewardAdLoadComplete;

    /// <summary>Whether the network still has a video; a loaded one may run out.</summary>
    public virtual bool GetIsAdAvaliable() => !Ask("IsRewardAdInValidate");

    public bool GetIsAdReadyForShow() => !mIsRewardAdError && GetIsAdAvaliable() && IsCompleteLoadAds();

    public virtual void OpenAndShowAd() => UnityActivity.current.Call("ShowRewardAd", (int)type);

    public void OnRewardAdLoadFailCallback()
    {
        mIsLoadingAd = false;
        mIsRewardAdError = true;
        mIsRewardAdLoadComplete = false;
    }

    public void OnRewardAdLoadSuccessCallback()
    {
        mIsLoadingAd = false;
        mIsRewardAdError = false;
        mIsRewardAdLoadComplete = true;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseLoadRewardAdSuccss, type);
    }

    public void OnOpenRewardAdCallback() => ApplicationManager.LogDebug("OnOpenRewardAdCallback {0}", type);

    public void OnRewardADCompleteCallback() => RewardADReset();

    public void OnRewardADCloseCallback()
    {
        RewardADReset();
        if (AdvertDataMgr.mHomeTriggerAdModeles.Count > 0)
            WatchAdvertDataMgr.S_Instance.LoopPreLoadRewardAd();
    }

    protected virtual void DoLoadNextAds(AdvertResponseModel advertResponse) =>
        UnityActivity.current.Call("LoadRewardAd", (int)type, advertResponse.adIdentifier ?? "");

    private bool mIsCanLoadNext() => !mIsLoadingAd;

    private void OnBegingLoadNextAd() => mIsLoadingAd = true;

    private void RewardADReset() => mIsLoadingAd = mIsRewardAdError = mIsRewardAdLoadComplete = false;

    private bool Ask(string question) => UnityActivity.current.Call<bool>(question, (int)type);
}
