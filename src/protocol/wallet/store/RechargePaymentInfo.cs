namespace Qel.Protocol;

/// <summary>The gift text of a coin pack for one way to pay.</summary>
public class RechargePaymentInfo
{
    public int paymentId { get; set; } // a PayType
    public string? giftTip { get; set; }
}
