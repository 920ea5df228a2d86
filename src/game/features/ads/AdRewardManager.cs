namespace Qel.Brenlo;

/// <summary>Knows the adapter of each network, shows its videos, and sees to it that a video is rewarded once at most.</summary>
[OfDevice]
public sealed partial class AdRewardManager : Single<AdRewardManager>
{
    private readonly Dictionary<AdvertType, BaseRewardAdParser> mAllRewardAdParsers = [];

    /// <summary>Whether the reward of the last video has been asked for.</summary>
    private bool mIsRewarded;

    /// <summary>What the last video was begun for, by whom, and how often the page had changed.</summary>
    private EarnedBy mEarnedBy = new(WatchType.None, 0, 0);

    /// <summary>Asks for its reward.</summary>
    private Action? mRequest;

    /// <summary>The network of the last video.</summary>
    public AdvertType mCurPlayingAdType { get; private set; }

    /// <summary>The first adapter of a network stays.</summary>
    public static void RegisterAdParser(AdvertType type, BaseRewardAdParser parser) => S_Instance.mAllRewardAdParsers.TryAdd(type, parser);

    public static BaseRewardAdParser? GetBaseRewardAdParserByType(AdvertType type) =>
        S_Instance.mAllRewardAdParsers.GetValueOrDefault(type);

    /// <summary>Whether a network has an adapter and is switched on.</summary>
    public bool SetAdTypeEnum(AdvertType type)
    {
        if (GetBaseRewardAdParserByType(type)?.TrySetAdTypeEnum() == true)
            return true;
        ApplicationManager.LogDebug("The advert network {0} is switched off", type);
        return false;
    }

    public bool GetIsAdLoadError(AdvertType type) => Expect(type) is { mIsRewardAdError: true };

    public bool GetIsAdReadyForShow(AdvertType type) => Expect(type)?.GetIsAdReadyForShow() == true;

    public bool GetIsAdLoading(AdvertType type) => Expect(type) is { mIsLoadingAd: true };

    public void LoadNextAds(AdvertResponseModel? advertResponse, AdvertType type)
    {
        if (advertResponse is not null && type != AdvertType.None)
            Expect(type)?.LoadNextAds(advertResponse);
    }

    /// <summary>Shows the video that a network has loaded.</summary>
    public void OpenAndShowAd(AdvertType type)
    {
        if (Expect(type) is not { } parser)
            return;
        AdvertDataMgr.S_Instance.RecordAdvertInfor_Show(parser.AdId, false);
        mCurPlayingAdType = type;
        mIsRewarded = false;
        mEarnedBy = new(WatchAdvertDataMgr.S_Instance.mCurrentType, OauthDataMgr.Uid, UIPageManager.Changes);
        mRequest = RewardOf(mEarnedBy.Purpose, WatchAdvertDataMgr.S_Instance);
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyBeforePlayRewardAd, type);
        UILoadingMaskPage.HideMask(true);
        AppsFlyerManager.Trace_WatchAd((int)type, parser.mAdvertResponseModel?.adIdentifier);
        parser.OpenAndShowAd();
    }

    /// <summary>The video was watched to its end: asks for the reward of its purpose.</summary>
    public void GetWatchTypeReward()
    {
        if (mIsRewarded || EndVideo() is not { } parser)
            return;
        mIsRewarded = true;
        AdvertDataMgr.S_Instance.RecordAdvertInfor_Complete(parser.AdId, false);
        Track(parser, AdvertTrackActionType.TriggerAdvert, ButtonWatchType.Player);
        // If the login has ended meanwhile, coins and tickets wait for the player. All else was about a page that has gone.
        var isThere = mEarnedBy.Uid == OauthDataMgr.Uid;
        var isKept = mEarnedBy.Purpose is WatchType.Task or WatchType.Betting or WatchType.ShopAddCoin or WatchType.HomeReward
            or WatchType.PushchaseFreeOrder;
        if (mRequest is not null && (isThere || isKept))
            Orders.Earn(mEarnedBy, mRequest);
    }

    /// <summary>The video was closed; some networks say so after its end as well.</summary>
    public void OnRewardAdClose()
    {
        if (EndVideo() is not { } parser)
            return;
        AdvertDataMgr.S_Instance.RecordAdvertInfor_Click(parser.AdId);
        if (mIsRewarded)
            return;
        switch (WatchAdvertDataMgr.S_Instance.mCurrentType)
        {
            case WatchType.Withdraw:
                UIPageHelpUtility.PushSpecialPromptPage_SureButton(
                    true, "@Withdraw_History_Failed", "@WatchVideoAdsCloseTips", "@confirm", "@cancel", null, null, true);
                break;
            case WatchType.BetWatchAddReward or WatchType.HomeReward:
                Tell("@VideoAdCoinsFail");
                break;
        }
    }

    /// <summary>The advert was clicked, which pays nothing.</summary>
    public void OnClickAd()
    {
        if (EndVideo() is not { } parser)
            return;
        AdvertDataMgr.S_Instance.RecordAdvertInfor_Click(parser.AdId);
        if (WatchAdvertDataMgr.S_Instance.mCurrentType != WatchType.ConfirmOrder)
            Track(parser, AdvertTrackActionType.ClickAdvert, ButtonWatchType.Clicked);
    }

    private static BaseRewardAdParser? Expect(AdvertType type)
    {
        var parser = GetBaseRewardAdParserByType(type);
        if (parser is null)
            Debug.LogError("The advert network {0} has no adapter", type);
        return parser;
    }

    private static void Track(BaseRewardAdParser parser, AdvertTrackActionType action, ButtonWatchType stage)
    {
        var watch = WatchAdvertDataMgr.S_Instance;
        var advertType = AdvertDataMgr.TrackTypeOf(parser.mCurAdTypeEnum);
        if (TrackPlace(watch) is var (page, area, position))
            AdvertDataMgr.S_Instance.UploadAdverNewInfo((int)page, area, position, parser.AdId, action, advertType);
        if (watch.mCurrentType == WatchType.ButtonTiggerAdvert)
            watch.ButtonAdvertWatchSetAppFlyer(watch.GetHomeAdvertLocation(), stage);
    }

    /// <summary>Where the button of a purpose stands; some purposes are not reported.</summary>
    private static (AdvertPageCode Page, int Area, int Position)? TrackPlace(WatchAdvertDataMgr watch) => watch.mCurrentType switch
    {
        WatchType.TreasureGeneralBox or WatchType.TreasureSpecialBox => (AdvertPageCode.HomeCode, 1, 1),
        WatchType.HomeReward => (AdvertPageCode.HomeCode, 1, 2),
        WatchType.Task => (AdvertPageCode.TaskListCode, 1, 1),
        WatchType.TaskDouble => (AdvertPageCode.TaskListCode, 1, 2),
        WatchType.TaskUnlock => (AdvertPageCode.TaskListCode, 1, 3),
        WatchType.Subscribe => (AdvertPageCode.TaskListCode, 2, 1),
        WatchType.TaskReCheckIn => (AdvertPageCode.TaskListCode, 2, 2),
        WatchType.TaskReceiveDouble when watch.GetTurntableType() == TurntableType.TaskSignInTurntable =>
            (AdvertPageCode.TaskListCode, 2, 3),
        WatchType.ShopAddCoin => (AdvertPageCode.CoinInsufficientCode, 1, 1),
        WatchType.PushchaseFreeOrder => (AdvertPageCode.OnePushchaseCode, 1, 1),
        WatchType.TreasureUnLock => (AdvertPageCode.OnePushchaseCode, 1, 2),
        WatchType.ConfirmOrder or WatchType.ChangeAddress or WatchType.ConfirmFictitiousOrder => (AdvertPageCode.MyPrizeCode, 1, 1),
        WatchType.Withdraw => (AdvertPageCode.WithdrawCode, 1, 1),
        WatchType.HomeTurntableWatch => (AdvertPageCode.OnlineTurntable, 1, 1),
        WatchType.HomeSurpriseWatchAd => (AdvertPageCode.SurpriseTurntable, 1, 1),
        WatchType.Farme => (AdvertPageCode.Shop, 1, 2),
        WatchType.ButtonTiggerAdvert => (AdvertPageCode.ButtonClick, 1, 1),
        WatchType.BetWatchAddReward => watch.GetBetType() switch
        {
            BetType.ScoreGame => (AdvertPageCode.SocreGame, 1, 1),
            BetType.SuperBall => (AdvertPageCode.Super5Ball, 1, 1),
            BetType.SuperPick => (AdvertPageCode.SuperPick, 1, 1),
            BetType.SuperLotto => (AdvertPageCode.SuperLotto, 1, 1),
            _ => null,
        },
        _ => null,
    };

    /// <summary>Has the playing network load its next video, and gives its adapter.</summary>
    private BaseRewardAdParser? EndVideo()
    {
        WatchAdvertDataMgr.S_Instance.RemveAdtypeRecord(mCurPlayingAdType, true);
        return GetBaseRewardAdParserByType(mCurPlayingAdType);
    }
}
