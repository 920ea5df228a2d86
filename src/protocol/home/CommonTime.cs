namespace Qel.Protocol;

/// <summary>The server's clock.</summary>
public class CommonTime
{
    public long time { get; set; } // seconds
}
