namespace Qel.Protocol;

/// <summary>An order that waits for its payment.</summary>
public class RechargeGoInfo
{
    public int id { get; set; }
    public int payment { get; set; } // a PayType
    public string? rechargeNo { get; set; }
    public string? identifier { get; set; } // product of the device's own payment
    public string? thirdPayUrl { get; set; }
    public string? callback { get; set; }
}
