namespace Qel.Protocol;

/// <summary>The detail page of a product.</summary>
public class TreasureGoodsResponse
{
    public ClickType clickType { get; set; } // the link inside its texts
    public string? clickValue { get; set; }
    public List<TreasureGoodsContent>? contents { get; set; } // from top to bottom
}
