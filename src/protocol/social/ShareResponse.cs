namespace Qel.Protocol;

/// <summary>The reward of a share.</summary>
public class ShareResponse
{
    public int shareCount { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
