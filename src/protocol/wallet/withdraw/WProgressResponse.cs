namespace Qel.Protocol;

/// <summary>The place of a withdrawal in the queue.</summary>
public class WProgressResponse
{
    public long queueNumber { get; set; }
    public long prevCount { get; set; } // requests before it
}
