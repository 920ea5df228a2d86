using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>What the next rewarded video is for, and which videos are ready.</summary>
public sealed class WatchAdvertDataMgr : Single<WatchAdvertDataMgr>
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

    public WatchType mCurrentType { get; private set; }

    /// <summary>The place whose button waits for a video.</summary>
    public AdvertHomeLocation mAdvertHomeLocation { get; private set; } = AdvertHomeLocation.None;

    public void SetWatchType(WatchType watchType) => mCurrentType = watchType;

    /// <summary>Keeps what a button does until its video has been watched.</summary>
    public void SetHomeAdvertLocation(AdvertHomeLocation location, long recordId, Action action) => mAdvertHomeLocation = location;

    /// <summary>The first network that has a video ready which may play there.</summary>
    public AdvertResponseModel? GetLoadSuccessAdModel(long adShiedBit) => null;

    /// <summary>Plays a video, or waits for one.</summary>
    public void TryPlayRewardAd(float maxWaitTime, bool isUserOperate, long adShiedBit, float delayShotMask) { }
}
