namespace Qel.Protocol;

/// <summary>What a tap on the partner app's sign-in task needs.</summary>
public class DoubleSignTaskInfor
{
    public string? Url { get; set; } // the page to open in the partner app
    public string? DownUrl { get; set; } // where the partner app is to be had
    public string? AppName { get; set; }
    public double FirstMoney { get; set; } // dollars for the first sign-in there
    public string? GoUrl { get; set; } // the partner app's link scheme
}
