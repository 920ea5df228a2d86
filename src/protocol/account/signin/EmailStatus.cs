namespace Qel.Protocol;

/// <summary>The state of an e-mail address and the reward for verifying it.</summary>
public class EmailStatus
{
    public AccountMemberInfo? memberInfo { get; set; }
    public string? awardMsg { get; set; }
    public string? email { get; set; }
    public int emailVfStatus { get; set; } // an EmailVfStatus
}
