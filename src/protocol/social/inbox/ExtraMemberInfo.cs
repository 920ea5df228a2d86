namespace Qel.Protocol;

/// <summary>The balances after the prize of a message.</summary>
public class ExtraMemberInfo
{
    public AccountMemberInfo? memberInfo { get; set; }
}
