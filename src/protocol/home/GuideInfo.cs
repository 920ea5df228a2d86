namespace Qel.Protocol;

/// <summary>The balances after the beginner's guide.</summary>
public class GuideInfo
{
    public AccountMemberInfo? memberInfo { get; set; }
}
