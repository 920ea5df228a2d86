namespace Qel.Brenlo;

/// <summary>Which records are shown.</summary>
public enum TradeTransactionTypeEnum
{
    All = -1,
    None = 0,
    UnSettlemented = 1,
    Settlemented = 2,
    AutoSubscription = 3,
}
