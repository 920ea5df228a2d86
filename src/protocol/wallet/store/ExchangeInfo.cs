namespace Qel.Protocol;

/// <summary>An item was redeemed.</summary>
public class ExchangeInfo
{
    public string? tips { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
