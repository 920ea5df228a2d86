namespace Qel.Protocol;

/// <summary>The new picture of the user.</summary>
public class AvatarInfo
{
    public string? url { get; set; }
}
