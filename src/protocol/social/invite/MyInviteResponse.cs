namespace Qel.Protocol;

/// <summary>What inviting has earned.</summary>
public class MyInviteResponse
{
    public double totalMoney { get; set; } // dollars
    public double inwayMoney { get; set; } // dollars, not yet credited
    public int count { get; set; }
    public double invitedMoney { get; set; } // cents for each friend
    public List<MoneyReocrdModel> moneyRecords { get; set; } = [];
}
