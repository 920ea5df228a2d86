namespace Qel.Protocol;

/// <summary>One page of invited friends.</summary>
public class InviteResponse
{
    public List<InviteRecordModel> list { get; set; } = [];
    public int count { get; set; }
    public double coin { get; set; }
    public double money { get; set; } // dollars
    public int showProgress { get; set; } // 0 = friends' tasks stay hidden
}
