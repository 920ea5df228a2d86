/*
 * Holds one withdrawal as plain data, with its destination and state typed as enums.
 */
namespace Qel.Protocol;

/// <summary>A past withdrawal.</summary>
public class WithdrawRecordModel
{
    public int id { get; set; }
    public long uid { get; set; }
    public WithdrawAccountType type { get; set; }
    public string? account { get; set; }
    /// <summary>
    /// WithdrawVoucherDetailResponse counts its amount in whole cents instead: 5 dollars are 5 here
    /// and 500 there.
    /// </summary>
    public double amount { get; set; } // dollars
    public string? remark { get; set; }
    public string? transactionNo { get; set; }
    public string? realName { get; set; }
    /// <summary>
    /// Left unset, it reads as Init.
    /// </summary>
    public WithdrawStatus status { get; set; }
    public int channel { get; set; }
    public Platform platform { get; set; }
    public string? gotag { get; set; }
    public long createdAt { get; set; }
    public long updatedAt { get; set; }
    public long queueNumber { get; set; } // 0 = none
}
