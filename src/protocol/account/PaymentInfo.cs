namespace Qel.Protocol;

/// <summary>A way to pay.</summary>
public class PaymentInfo
{
    public PayType payType { get; set; }
    public string? name { get; set; }
    public string? icon { get; set; }
}
