namespace Qel.Protocol;

/// <summary>One running message and the amount in it.</summary>
public class InviteTipModel
{
    public string? tip { get; set; }
    public string? money { get; set; }
}
