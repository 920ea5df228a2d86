/*
 * Tells apart the purposes of a rewarded video: WatchAdvertDataMgr keeps one as its current type,
 * and RequestGetAdvertDraw plays with ButtonTiggerAdvert when the server has drawn a video for a
 * button.
 */
namespace Qel.Brenlo;

/// <summary>What a rewarded video is watched for.</summary>
public enum WatchType
{
    /// <summary>
    /// The default of the enum, so mCurrentType holds it until SetWatchType is first called.
    /// </summary>
    None = 0,
    Task = 1,
    Betting = 2,
    ShopAddCoin = 4,
    TaskDouble = 5,
    HomeReward = 6,
    HomeSurpriseWatchAd = 10,
    TaskReCheckIn = 11,
    Withdraw = 101,
    Farme = 102,
    InKind_ChooseAddress = 110,
    ConfirmOrder = 111,
    ChangeAddress = 112,
    ConfirmFictitiousOrder = 113,
    TreasureBoxDouble = 114,
    TreasureGeneralBox = 115,
    TaskUnlock = 116,
    Subscribe = 117,
    TaskReceiveDouble = 118,
    BetWatchAddReward = 119,
    PushchaseFreeOrder = 120,
    ButtonTiggerAdvert = 121,
    BoxFreeDouble = 122,
    TreasureUnLock = 123,
    TreasureSpecialBox = 124,
    HomeTurntableWatch = 125,
    TreasureUnlockPub = 126,
}
