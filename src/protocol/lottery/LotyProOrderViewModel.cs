/// <summary>A line of an order with its result.</summary>
public class LotyProOrderViewModel
{
    public string? betCode { get; set; }
    public float bonus { get; set; } // coins
}
