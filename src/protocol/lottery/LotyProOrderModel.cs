namespace Qel.Protocol;

/// <summary>A won line to be announced.</summary>
public class LotyProOrderModel
{
    public string? openCode { get; set; }
    public int orderId { get; set; }
    public double bonus { get; set; } // coins
}
