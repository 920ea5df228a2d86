namespace Qel.Protocol;

/// <summary>A withdrawal and its place in the queue.</summary>
public class WithdrawModel
{
    public string? tips { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
    public long queueNumber { get; set; }
    public long prevCount { get; set; } // requests before it
}
