namespace Qel.Brenlo;

/// <summary>What the next rewarded video is for, and which videos are ready.</summary>
public sealed partial class WatchAdvertDataMgr : Single<WatchAdvertDataMgr>
{
    // The places that videos are asked for from; a network can be kept from some of them.
    public const long TreasureFree = 1L << 0;
    public const long HomeFixed = 1L << 1;
    public const long OnlineTurn = 1L << 2;
    public const long SurpriseTurn = 1L << 3;
    public const long MissionReserve = 1L << 4;
    public const long TreasureBox = 1L << 5;
    public const long SlotsGiftDouble = 1L << 6;
    public const long AdvertMission = 1L << 7;
    public const long MissionDouble = 1L << 8;
    public const long SignRepair = 1L << 9;
    public const long NoCoinAndGet = 1L << 10;
    public const long PirzeOrderProcess = 1L << 11;
    public const long Withdraw = 1L << 12;
    public const long MatchAwardAdd = 1L << 13;
    public const long SlotFreeBet = 1L << 14;
    public const long Ball5AwardAdd = 1L << 15;
    public const long PickAwardAdd = 1L << 16;
    public const long LottoAwardAdd = 1L << 17;
    public const long CoinShopFree = 1L << 18;
    public const long WearAvatarFrame = 1L << 19;
    public const long ButtonClick = 1L << 20;
    public const long MissionUnlock = 1L << 21;
    public const long OperateParty = 1L << 22;
    public const long BasketballAwardAdd = 1L << 23;
    public const long SignDouble = 1L << 24;
    public const long CashPageAdvert = 1L << 25;
    public const long AmericanFootballAwardAdd = 1L << 26;

    static WatchAdvertDataMgr() => PlayerEnd.Runs(static () => S_Instance.EndWaiting());

    public WatchAdvertDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The last known counts of the video task, and when they came in UTC seconds.</summary>
    public WatchAdvertResponse? mWatchAdvertResponse { get; private set; }

    public long mGetWatchAdTime { get; private set; }

    /// <summary>What the next video is watched for.</summary>
    public WatchType mCurrentType { get; private set; }

    /// <summary>The bet whose win a video raises, and its game.</summary>
    public long mProjectId { get; private set; }

    public BetType mBetType { get; private set; }

    /// <summary>The product and the draw that a video buys a ticket of.</summary>
    public int mPubId { get; private set; }

    public int mIssueId { get; private set; }

    /// <summary>The prize that a video doubles, and its wheel.</summary>
    public int mRecordId { get; private set; }

    public TurntableType mTurntableType { get; private set; }

    /// <summary>The place whose button waits for a drawn video, the record that pays for it, and what the button does then.</summary>
    public AdvertHomeLocation mAdvertHomeLocation { get; private set; } = AdvertHomeLocation.None;

    public long mAdvertHomeRecordId { get; private set; }

    public Action? mHomeAdvertAction { get; private set; }

    /// <summary>The product that a video unlocks.</summary>
    public int mWatchPubId { get; set; }

    /// <summary>The frame that a video counts for.</summary>
    public int mWatchFarmeItemId { get; set; }

    public void SetWatchType(WatchType watchType)
    {
        mCurrentType = watchType;
        ApplicationManager.LogDebug("WatchType 当前类型:{0}", watchType);
    }

    public void SetBetAdvert(long projectId, BetType betType)
    {
        mProjectId = projectId;
        mBetType = betType;
    }

    public BetType GetBetType() => mBetType;

    public string GetProjectId() => $"{mProjectId}";

    public void SetOnePushchaseFree(int pubId, int issueId)
    {
        mPubId = pubId;
        mIssueId = issueId;
    }

    public int GetPubId() => mPubId;

    public int GetIssueId() => mIssueId;

    public void SetRecordId(int recordId, TurntableType turntableType)
    {
        mRecordId = recordId;
        mTurntableType = turntableType;
    }

    public int GetRecordId() => mRecordId;

    public TurntableType GetTurntableType() => mTurntableType;

    public void SetWatchPubId(int pubId) => mWatchPubId = pubId;

    public int GetWatchIssueId() => mWatchPubId;

    /// <summary>Keeps what a button does until its video has been watched.</summary>
    public void SetHomeAdvertLocation(AdvertHomeLocation location, long recordId, Action action)
    {
        ButtonAdvertWatchSetAppFlyer(location, ButtonWatchType.Watch);
        mAdvertHomeLocation = location;
        mAdvertHomeRecordId = recordId;
        mHomeAdvertAction = action;
    }

    public AdvertHomeLocation GetHomeAdvertLocation() => mAdvertHomeLocation;

    public long GetHomeAdvertRecordId() => mAdvertHomeRecordId;

    public Action? GetHomeAdvertCallBack() => mHomeAdvertAction;

    public void SaveWatchAdvertResponse(ResponseModelOfWatchAdvertResponse? reply, HttpErrorResponse? error)
    {
        mWatchAdvertResponse = error is null ? reply?.data : null;
        mGetWatchAdTime = DateTime_Ex.UtcNowToTimestamp_Second();
        if (AdvertDataMgr.mHomeTriggerAdModeles.Count > 0)
            LoopPreLoadRewardAd();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetWatchAdvertConfig, mWatchAdvertResponse, error);
    }

    public void ClearData() => mWatchAdvertResponse = null;
}
