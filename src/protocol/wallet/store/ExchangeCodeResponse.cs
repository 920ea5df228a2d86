namespace Qel.Protocol;

/// <summary>What a redemption code gave.</summary>
public class ExchangeCodeResponse
{
    public int status { get; set; } // 1 = malformed, 2 = invalid, else done
    public AccountMemberInfo? memberInfo { get; set; }
}
