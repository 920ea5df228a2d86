namespace Qel.Protocol;

/// <summary>A won line to be announced.</summary>
public class LotyProOrderModel
{
    public string? openCode { get; set; }
    public int orderId { get; set; }
    public int issue { get; set; } // the draw that it has won in
    public double bonus { get; set; } // coins
}
