namespace Qel.Protocol;

/// <summary>A notice that somebody has won a big prize.</summary>
public class SuperprizeNotifyResponse
{
    public int playTimes { get; set; }
    public string? iconUrl { get; set; }
    public string? backgroundStyle { get; set; } // picture URL
    public string? describe { get; set; } // the text; it contains highlight and userName, which stand out in it
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public string? highlight { get; set; }
    public string? userName { get; set; }
}
