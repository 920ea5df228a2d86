namespace Qel.Brenlo;

/// <summary>The adverts that the server sends, place by place.</summary>
public sealed partial class AdvertDataMgr : Single<AdvertDataMgr>
{
    private const int mMaxRetryGetAdTimes = 5;
    private const float S_ListRetrySeconds = 2;

    /// <summary>How often a day a guest is asked to sign up, unless the server says otherwise.</summary>
    private const int S_GuestOffers = 10;

    /// <summary>The preference that holds when a start-up advert was last shown.</summary>
    private const string S_LastStartUpKey = "LastStartupAdvertTime";

    private readonly Dictionary<AdvertLocation, List<AdvertResponseModel>> mAllNormalAvertResponseModel = [];
    private readonly List<AdvertResponseModel> mNetworks = [];

    /// <summary>Which attempt to get the list of networks comes next.</summary>
    private int mCurGetAdTime = 1;

    public AdvertDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The networks whose videos the app may play, the best first.</summary>
    public static List<AdvertResponseModel> mHomeTriggerAdModeles => S_Instance.mNetworks;

    /// <summary>Whether an advert has no slot, and pops up over any page.</summary>
    public static bool IsAnyWhere(AdvertResponseModel advert) =>
        advert is { position: 0, location: not (AdvertLocation.StartUp or AdvertLocation.HomeTrigger) };

    /// <summary>Keeps the adverts of a place and announces them, without those that pop up anywhere.</summary>
    public void SaveAdvertResponse(AdvertLocation location, ResponseModelOfListOfAdvertResponseModel? reply, HttpErrorResponse? error)
    {
        reply?.data?.RemoveAll(IsAnyWhere);
        var adverts = reply?.data ?? [];
        switch (location)
        {
            case AdvertLocation.StartUp:
                if (error is null)
                    AppNetResponseCacheManager.Update_StartupAdert([.. adverts]);
                adverts.ForEach(FetchAhead);
                break;
            case AdvertLocation.HomeTrigger:
                mHomeTriggerAdModeles.Clear();
                if (error is not null && mCurGetAdTime <= mMaxRetryGetAdTimes)
                {
                    mCurGetAdTime++;
                    AsyncManager.Invoke(S_ListRetrySeconds,
                        static () => WatchAdvertModuleManager.RequestGetAdvert(AdvertLocation.HomeTrigger, false));
                    return;
                }
                mHomeTriggerAdModeles.AddRange(adverts);
                WatchAdvertDataMgr.S_Instance.OnNetworksListed(error);
                break;
            case AdvertLocation.HomeAlert:
                adverts.FindAll(IsPicture).ForEach(FetchAhead);
                break;
            case AdvertLocation.GuestAdvert when adverts.Count > 0:
                OfferSignUp(adverts[0]);
                return;
        }
        RecordNormalAd(location, adverts);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAdvertConfigure, location, reply, error);
    }

    /// <summary>Adds adverts behind those that a place has already.</summary>
    public void RecordNormalAd(AdvertLocation location, List<AdvertResponseModel>? adverts)
    {
        if (adverts is { Count: > 0 })
            mAllNormalAvertResponseModel[location] = [.. Kept(location).Union(adverts)];
    }

    /// <summary>Forgets the adverts of a page that ends.</summary>
    public void RemoveNormalAd(AdvertLocation location) => mAllNormalAvertResponseModel.Remove(location);

    /// <summary>Takes the next picture of a place out of the store; of the home page's pop-ups the next one of any kind.</summary>
    public AdvertResponseModel? GetNextAdvertConfigureModel(AdvertLocation location) =>
        Take(location, advert => location == AdvertLocation.HomeAlert || IsPicture(advert));

    public AdvertResponseModel? GetNextAdvertConfigureModel(AdvertLocation location, AdvertType advertType) =>
        Take(location, advert => advert.location == location && advert.type == advertType);

    /// <summary>The advert of one slot; it stays in the store.</summary>
    public AdvertResponseModel? GetLocaltion_PositionAd(AdvertLocation location, int position) =>
        Kept(location).Find(advert => advert.position == position);

    public AdvertResponseModel? GetLocaltion_PositionAd_NotAnyWhere(AdvertLocation location) =>
        Kept(location).Find(static advert => advert.position != 0);

    /// <summary>Whether the server lists this network.</summary>
    public bool IsContainHomeAdvert(AdvertType type) => mHomeTriggerAdModeles.Exists(network => network.type == type);

    /// <summary>Has a picture advert pop up on the home page, if this is its time.</summary>
    public void AddAdvertPopWindowByConfigure(AdvertResponseModel? advert)
    {
        var now = DateTime_Ex.UtcNowToTimestamp_Second();
        if (advert is { type: AdvertType.Picture, location: not AdvertLocation.StartUp }
            && advert.startTime <= now && now <= advert.endTime)
            UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.Advert,
                NameDefine.UIAdvertNormalTexturePopWindowName, PathDefine.UIAdvertNormalTexturePopWindowPath, 0, advert, true);
    }

    /// <summary>
    /// The start-up advert whose turn it is, if its interval has passed since the last one and its picture or video is on the disk.
    /// </summary>
    public AdvertResponseModel? GetNextStartupAdvertConfigure(out int nextIndex)
    {
        nextIndex = AppNetResponseCacheManager.GetNextShowStartUpIndex();
        var sinceLast = DateTime_Ex.UtcNowToTimestamp_Second() - PlayerPrefsManager.GetLong(S_LastStartUpKey, 0);
        return AppNetResponseCacheManager.GetCache_StartupAdvert(out _).ElementAtOrDefault(nextIndex) switch
        {
            { } early when sinceLast < early.interval => null,
            { type: AdvertType.CustomerVideo } video when UICustomerRewardAdPage.CheckIfCustomerAdIsReady(video) => video,
            { type: AdvertType.Picture } picture when RealtimeImageDownloadHelper.IsAlreadyDownload(picture.adUrl) => picture,
            _ => null,
        };
    }

    /// <summary>A start-up advert shows once a run.</summary>
    public void RemoveLocationAdvert_StartUp(AdvertResponseModel advert)
    {
        AppNetResponseCacheManager.RemoveLocationAdvert_StartUp(advert);
        PlayerPrefsManager.SetLong(S_LastStartUpKey, DateTime_Ex.UtcNowToTimestamp_Second());
    }

    protected override void InitialSingleton()
    {
        EventTrigger.RegisterMessageHandler<bool>((int)UIEventUsage.NotifyAppFocusChange, OnNotifyAppFocusChange);
        AppModuleTickManager.AddUpdateCallback(OnUpdateTick);
    }

    private static bool IsPicture(AdvertResponseModel advert) => advert.type == AdvertType.Picture;

    private List<AdvertResponseModel> Kept(AdvertLocation location) => mAllNormalAvertResponseModel.GetValueOrDefault(location) ?? [];

    private AdvertResponseModel? Take(AdvertLocation location, Predicate<AdvertResponseModel> isWanted)
    {
        var advert = Kept(location).Find(isWanted);
        if (advert is not null)
            Kept(location).Remove(advert);
        return advert;
    }

    private static void FetchAhead(AdvertResponseModel advert)
    {
        if (IsPicture(advert))
            RealtimeImageDownloadHelper.PreDownloadTexturePro(advert.adUrl, null);
        else if (advert.type == AdvertType.CustomerVideo)
        {
            ApplicationManager.LogDebug("DownloadVideo_TempCache");
            TempVideoDownloadManager.DownloadVideo_TempCache(advert.adUrl, null);
        }
    }

    /// <summary>Queues the offer to sign up once its picture is there; each day brings a new count of how often it may show.</summary>
    private static void OfferSignUp(AdvertResponseModel advert)
    {
        if (PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.IsNewDay, -1) != DateTime_Ex.Now.Day)
        {
            var offers = CommonDataMgr.loginTipsResponseInfo?.guestRegisterShowCount ?? S_GuestOffers;
            PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.IsNewDay, DateTime_Ex.Now.Day);
            PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.guestMaxCount, offers);
        }
        RealtimeImageDownloadHelper.PreDownloadTexturePro(advert.adUrl, _ =>
            UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.RegisterReward,
                NameDefine.UINewUserRegisterRecordPopupName, PathDefine.UINewUserRegisterRecordPopupPath, 0, advert, true));
    }
}
