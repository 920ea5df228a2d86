namespace Qel.Protocol;

/// <summary>A reply that may bring news. The server tells them again until the app says that it has shown them.</summary>
public abstract class NewsReply
{
    /// <summary>The kinds of news in here, each with the number of its newest. Having shown them, the app sends it back.</summary>
    public Dictionary<NewsKind, long> news { get; set; } = [];
}
