namespace Qel.Protocol;

/// <summary>The account that payouts go to; empty when none is bound.</summary>
public class WithdrawAccountResponse
{
    public int id { get; set; }
    public long uid { get; set; }
    public int type { get; set; } // a WithdrawAccountType
    public string? account { get; set; }
    public string? realName { get; set; }
    public string? bankName { get; set; }
}
