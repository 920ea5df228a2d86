/// <summary>The answer to an order.</summary>
public class LotyOrderResponse
{
    public string? tips { get; set; }
    public long coin { get; set; } // the user's balance afterwards
    public long openTime { get; set; } // the draw, Unix seconds
    public long projectId { get; set; }
    public int advertBounsMax { get; set; } // most coins that a video can add; 0 offers none
    public List<LotyOrderViewModel> orders { get; set; } = [];
}
