namespace Qel.Protocol;

/// <summary>All products on offer.</summary>
public class TreasureProductListResponse
{
    public List<TreasureProductListItemResponse>? Top { get; set; } // the featured ones
    public List<TreasureProductListItemResponse>? List { get; set; }
}
