namespace Qel.Protocol;

/// <summary>A voucher already paid out.</summary>
public class WithdrawVoucherDetailResponse : ShopVoucher
{
    public int amount { get; set; } // cents
}
