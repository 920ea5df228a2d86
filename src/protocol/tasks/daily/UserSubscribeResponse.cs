namespace Qel.Protocol;

/// <summary>The answer to subscribing.</summary>
public class UserSubscribeResponse
{
    public int result { get; set; } // 1 when it succeeded
    public long subscribeId { get; set; }
}
