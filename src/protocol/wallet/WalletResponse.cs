namespace Qel.Protocol;

/// <summary>The cash earned and held, in dollars.</summary>
public class WalletResponse
{
    public double money { get; set; }
    public double todayMoney { get; set; }
    public double totalMoney { get; set; }
}
