namespace Qel.Protocol;

/// <summary>Where a withdrawal goes.</summary>
public enum WithdrawAccountType
{
    None = 0,
    Paypal = 1,
    Bankcard = 2,
    Voucher = 3,
}
