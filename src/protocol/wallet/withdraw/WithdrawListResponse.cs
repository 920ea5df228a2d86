namespace Qel.Protocol;

/// <summary>What the withdrawal page offers. Amounts are dollars.</summary>
public class WithdrawListResponse
{
    public double withdrawRate { get; set; } // fee
    public double firstWithdrawMoney { get; set; }
    public int todayHaveCount { get; set; } // withdrawals left
    public List<double>? withdrawMoney { get; set; }
    public List<int>? withdrawMoneyTips { get; set; } // friends to invite first, for each amount
    public List<double>? voucherMoney { get; set; }
    public int voucherRatio { get; set; } // percent; -1 = no vouchers
    public string? voucherPartner { get; set; }
    public ClickType voucherClickType { get; set; }
    public string? voucherClickValue { get; set; }
    public int voucherMaxTimes { get; set; }
    public int voucherInit { get; set; } // 1 = ask before showing the raised value
    public WithdrawAccountResponse? withdrawAccount { get; set; }
    public double money { get; set; }
    public string? rules { get; set; }
    public int withdrawAdSwitch { get; set; } // 1 = play a video first
    public string? FAQUrl { get; set; }
    public int IsVipDay { get; set; } // 1 = yes
    public int VipDay { get; set; } // day of the month
    public double VipDayAmount { get; set; }
    public int VipShowLimit { get; set; }
    public int vipWithdrawCount { get; set; } // member-day withdrawals left
}
