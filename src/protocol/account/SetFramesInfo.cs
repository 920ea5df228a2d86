namespace Qel.Protocol;

/// <summary>The avatar frame now worn.</summary>
public class SetFramesInfo
{
    public int itemId { get; set; }
    public string? itemPic { get; set; }
}
