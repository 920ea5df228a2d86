namespace Qel.Protocol;

/// <summary>The gift text of a discounted pack for one way to pay.</summary>
public class RechargePaymentInfoModel : RechargePaymentInfo;
