namespace Qel.Protocol;

/// <summary>The value of a voucher.</summary>
public class WithdrawVoucherInitResponse
{
    public int ratio { get; set; } // percent
}
