namespace Qel.Protocol;

/// <summary>Whether an issue can be entered.</summary>
public class TreasureEntranceIsOpenModel
{
    public int issueId { get; set; }
    public int statue { get; set; }
}
