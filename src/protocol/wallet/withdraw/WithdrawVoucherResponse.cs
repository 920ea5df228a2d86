namespace Qel.Protocol;

/// <summary>A withdrawal paid out as a voucher.</summary>
public class WithdrawVoucherResponse
{
    public string? voucherNo { get; set; }
    public string? icon { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
