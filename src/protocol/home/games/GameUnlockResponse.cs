namespace Qel.Protocol;

/// <summary>The balances after a game was unlocked.</summary>
public class GameUnlockResponse
{
    public int result { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
