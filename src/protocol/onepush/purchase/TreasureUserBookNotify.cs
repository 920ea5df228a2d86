namespace Qel.Protocol;

/// <summary>Push: the number of users with a reminder has changed.</summary>
public class TreasureUserBookNotify
{
    public int issueId { get; set; }
    public int bookNum { get; set; }
}
