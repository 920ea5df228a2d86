namespace Qel.Protocol;

/// <summary>Bets and cash-outs are taken only while a market is open.</summary>
public enum MarketStateEnum
{
    MarketState_New = 0,
    MarketState_Open = 1,
    MarketState_Suspended = 2,
    MarketState_Closed = 3,
    MarketState_Settled = 4,
    MarketState_Stopped = 7,
    MarketState_Forbidden = 9,
}
