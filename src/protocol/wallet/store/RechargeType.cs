namespace Qel.Protocol;

/// <summary>The lists of the store.</summary>
public enum RechargeType
{
    Normal = 1,
    Promotion = 2,
    VoucherPromotion = 3,
    All = 4, // everything in one list
}
