namespace Qel.Brenlo;

/// <summary>The app's own videos as a network: to load one is to download it, and a window plays it.</summary>
public sealed class CustomerVideoAdParser() : RewardAdParser<CustomerVideoAdParser>(AdvertType.CustomerVideo)
{
    /// <summary>Whether each address that was asked for has arrived.</summary>
    private readonly OrderedDictionary<string, bool> mAllDownloadCustomerAd = [];

    public bool HasAvaliableVideo => GetAvaliableVideo() != "";

    public override bool TrySetAdTypeEnum() => true;

    public override bool IsInitialed() => true;

    public override void InitialedParser(string adId) => TryAddCustomerAd(adId);

    public override bool GetIsAdAvaliable() => HasAvaliableVideo;

    public override void OpenAndShowAd()
    {
        if (HasAvaliableVideo && mAdvertResponseModel is { } advert)
            UICustomerRewardAdPage.GetCustomerVideo(advert);
        else
            Debug.LogError("No video of our own has been downloaded");
    }

    protected override void DoLoadNextAds(AdvertResponseModel advertResponse) => TryAddCustomerAd(advertResponse.adUrl ?? "");

    private string GetAvaliableVideo() => mAllDownloadCustomerAd.FirstOrDefault(static video => video.Value).Key ?? "";

    /// <summary>An empty address fails like any other that can't be fetched.</summary>
    private void TryAddCustomerAd(string url)
    {
        if (mAllDownloadCustomerAd.GetValueOrDefault(url))
            OnDownloadVideoCallback(true, url);
        else
            TempVideoDownloadManager.DownloadVideo_TempCache(url, OnDownloadVideoCallback);
    }

    private void OnDownloadVideoCallback(bool isSuccess, string url)
    {
        UpdateCustomerAdState(url, isSuccess);
        if (isSuccess)
            AdCallbackCenter.Instance.OnRewardADLoadSuccess(CurAdTypeValStr);
        else
            AdCallbackCenter.Instance.OnRewardADLoadError(CurAdTypeValStr);
    }

    private void UpdateCustomerAdState(string url, bool isSuccess) => mAllDownloadCustomerAd[url] = isSuccess;
}
