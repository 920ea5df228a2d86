/*
 * Tells a reward's kind, which also sets its unit: ItemNumModel divides a Dollar amount by 100.
 */
namespace Qel.Protocol;

/// <summary>The kinds of items and balances.</summary>
public enum BusiType
{
    Coin = 1,
    Diamond = 2,
    Dollar = 3,
    Voucher = 4,
    Ticket = 10,
    Coupon = 11,
    Energy = 12,
    Exper = 13,
    VIP = 14,
    TreasureFree = 20,
    SlotsFree = 21,
    PickFree = 22,
    AvatarFrame = 203,
}
