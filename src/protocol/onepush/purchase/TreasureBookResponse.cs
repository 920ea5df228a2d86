namespace Qel.Protocol;

/// <summary>The answer to booking or cancelling a reminder.</summary>
public class TreasureBookResponse
{
    public int issueId { get; set; }
    public int bookNum { get; set; } // users with a reminder
}
