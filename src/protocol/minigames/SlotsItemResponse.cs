namespace Qel.Protocol;

/// <summary>A symbol of the slot machine.</summary>
public class SlotsItemResponse
{
    public int itemId { get; set; }
    public string? itemLogo { get; set; } // picture URL
    public int odds { get; set; }
}
