namespace Qel.Protocol;

/// <summary>A voucher of the partner store: its code, where it is spent, and how long it counts.</summary>
public abstract class ShopVoucher
{
    public string? voucherNo { get; set; }
    public string? icon { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
}
