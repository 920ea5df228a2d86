namespace Qel.Protocol;

/// <summary>The running messages of the invite page and its rewards.</summary>
public class InviteTipResponse
{
    public List<InviteTipModel> tips { get; set; } = [];
    public double firstMoney { get; set; } // dollars more for the first friend
    public double money { get; set; } // dollars
    public string? condition { get; set; } // what a friend has to do for them
}
