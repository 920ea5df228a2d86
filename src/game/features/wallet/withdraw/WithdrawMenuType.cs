namespace Qel.Brenlo;

/// <summary>The tabs of the withdraw page.</summary>
public enum WithdrawMenuType
{
    None = -1,
    Withdraw = 0,
    History = 1,
}
