namespace Qel.Protocol;

/// <summary>One prize out of a chest.</summary>
public class BoxItemModel
{
    public int itemId { get; set; }
    public BusiType boxBackType { get; set; }
    public string? itemPic { get; set; }
    public string? itemName { get; set; }
    public double itemNum { get; set; } // cents for cash
    public string? itemDetail { get; set; }
    public ExperLimit isExperLimit { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public int jackpot { get; set; } // the most that one of these free lines can win
}
