namespace Qel.Protocol;

/// <summary>Cash was exchanged for coins by a player who ran out of them.</summary>
public class ExchangeOrderResponse
{
    public string? tips { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
