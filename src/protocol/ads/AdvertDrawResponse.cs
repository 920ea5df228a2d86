namespace Qel.Protocol;

/// <summary>Whether a video plays before an action.</summary>
public class AdvertDrawResponse
{
    public long recordId { get; set; } // 0 = none plays; else claims the reward
}
