namespace Qel.Protocol;

/// <summary>The reward of a drawn video.</summary>
public class AdvertReceiveResponse
{
    public AccountMemberInfo? memberInfo { get; set; }
}
