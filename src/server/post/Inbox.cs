namespace Server;

/// <summary>Short messages from players' phones.</summary>
internal sealed class Inbox
{
    /// <summary>The text that came last; nothing at first.</summary>
    public string? Newest { get; set; }
}
