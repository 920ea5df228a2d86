namespace Qel.Protocol;

/// <summary>The server's word on a payment.</summary>
public class RechargeCallbackResponse
{
    public PayStatus payStatus { get; set; }
    public string? tips { get; set; }
    public double costMoney { get; set; } // dollars
    public AccountMemberInfo? memberInfo { get; set; }
}
