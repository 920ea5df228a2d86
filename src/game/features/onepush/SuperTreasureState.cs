namespace Qel.Brenlo;

/// <summary>Which of the player's purchases the records show.</summary>
public enum SuperTreasureState
{
    All = 0,
    UnSettlemented = 1, // waiting for their draw
    Settlemented = 2,
}
