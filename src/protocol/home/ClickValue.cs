namespace Qel.Protocol;

/// <summary>The details of a click, sent as JSON text beside its type.</summary>
public class ClickValue
{
    public string? url { get; set; }
    public int fullScreen { get; set; }
    public int landscape { get; set; } // 1 = yes
    public int gameId { get; set; }
    public string? jumpStr { get; set; } // the piece of the text to show as a link
    public string? boldStr { get; set; } // the piece of the text that a tap copies
}
