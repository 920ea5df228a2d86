namespace Qel.Protocol;

/// <summary>The amount shown with the share task.</summary>
public class ShareAddResponse
{
    public double money { get; set; } // dollars
}
