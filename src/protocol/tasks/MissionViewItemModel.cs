namespace Qel.Protocol;

/// <summary>A reward of a task.</summary>
public class MissionViewItemModel
{
    public BusiType ItemId { get; set; }
    public string? ItemPic { get; set; }
    public double ItemNum { get; set; } // cents for cash
    public double ItemMaxNum { get; set; } // upper end when the reward is a range, otherwise 0
}
