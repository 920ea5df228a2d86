namespace Qel.Protocol;

/// <summary>A withdrawal paid out as a voucher.</summary>
public class WithdrawVoucherResponse : ShopVoucher
{
    public AccountMemberInfo? memberInfo { get; set; }
}
