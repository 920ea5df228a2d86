namespace Qel.Protocol;

/// <summary>The resource package that the app must fetch.</summary>
public class CommonDataCheck
{
    public string? url { get; set; } // empty when none is due
    public string? fileName { get; set; }
    public string? version { get; set; }
    public string? md5 { get; set; }
    public int timeout { get; set; }
    public int clear { get; set; }
}
