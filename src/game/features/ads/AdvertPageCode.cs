/*
 * Fixes a number from 1 to 19 for each page; none is 0, so an unset value matches no page, and
 * reordering the names changes no number.
 */
namespace Qel.Brenlo;

/// <summary>The pages that videos are reported for.</summary>
public enum AdvertPageCode
{
    HomeCode = 1,
    TaskListCode = 2,
    CoinInsufficientCode = 3,
    OnePushchaseCode = 4,
    MyPrizeCode = 5,
    WithdrawCode = 6,
    OnlineTurntable = 7,
    SurpriseTurntable = 8,
    SocreGame = 9,
    Slot = 10,
    Super5Ball = 11,
    SuperPick = 12,
    SuperLotto = 13,
    Shop = 14,
    ButtonClick = 15,
    OperationalActivities = 16,
    BasketBall = 17,
    MyWallet = 18,
    Football = 19,
}
