namespace Qel.Protocol;

/// <summary>The reward for binding a payout account.</summary>
public class BindPaypalResponse
{
    public ItemNumModel? bindPaypalItem { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
