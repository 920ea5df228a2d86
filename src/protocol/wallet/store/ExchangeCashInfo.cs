namespace Qel.Protocol;

/// <summary>Cash and coins were exchanged.</summary>
public class ExchangeCashInfo
{
    public AccountMemberInfo? memberInfo { get; set; }
    public string? tips { get; set; }
}
