namespace Qel.Protocol;

/// <summary>One step of a friend's task.</summary>
public class InviteMissionResponse
{
    public string? title { get; set; }
    public int targetValue { get; set; }
    public int currentValue { get; set; }
}
