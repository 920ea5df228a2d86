namespace Qel.Protocol;

/// <summary>The answer to a spin.</summary>
public class SlotsRequestResponse
{
    public SlotsResultModel? result { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
