namespace Qel.Protocol;

/// <summary>The chest that opens for keys or for a video.</summary>
public class SpecialBox
{
    public string? boxDescribe { get; set; }
    public bool canLuckDraw { get; set; }
    public long hasKeyCount { get; set; }
    public long needKeyCount { get; set; }
    public long nextLuckDrawTime { get; set; } // next opening for a video; 2147483647 = never
}
