namespace Qel.Protocol;

/// <summary>A bound payout account and its amounts in dollars.</summary>
public class WithdrawAccountModel
{
    public int id { get; set; }
    public long uid { get; set; }
    public WithdrawAccountType type { get; set; }
    public string? account { get; set; }
    public string? realName { get; set; }
    public string? bankName { get; set; }
    public double withdrawRate { get; set; } // fee
    public double firstWithdrawMoney { get; set; }
    public List<double>? withdrawMoney { get; set; }
}
