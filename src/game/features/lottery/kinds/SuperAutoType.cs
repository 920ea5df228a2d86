namespace Qel.Brenlo;

/// <summary>The state of a lottery order, or of one of its draws.</summary>
public enum SuperAutoType
{
    UnSettlemented = 1,
    Settlemented = 2,
    SettlementedWinStop = 3,
    Cancel = 4,
}
