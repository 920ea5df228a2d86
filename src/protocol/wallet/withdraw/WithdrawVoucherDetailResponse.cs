namespace Qel.Protocol;

/// <summary>A voucher already paid out.</summary>
public class WithdrawVoucherDetailResponse
{
    public string? voucherNo { get; set; }
    public string? icon { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
    public int amount { get; set; } // cents
}
