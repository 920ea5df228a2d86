using System.Text;

namespace Server;

/// <summary>A mail or a short message that the server would have sent.</summary>
/// <param name="To">An address or a phone number.</param>
/// <param name="Link">What a mail asks to open; empty for none.</param>
public sealed record OutgoingMessage(long At, string To, string Text, string Link);

/// <summary>
/// Keeps mails and short messages in a list and in outbox.txt of the data folder, since nothing leaves this machine. What a
/// request sends goes out when the request has succeeded.
/// </summary>
internal sealed class Outbox(string folder, Clock clock, Database database)
{
    private readonly Lock gate = new();
    private readonly List<OutgoingMessage> messages = [];

    /// <summary>What has gone out since the start, oldest first.</summary>
    public IReadOnlyList<OutgoingMessage> Messages
    {
        get
        {
            lock (gate)
                return [.. messages];
        }
    }

    /// <summary>Called with each message that goes out, on the server's threads.</summary>
    public Action<OutgoingMessage> Sent { get; set; } = static _ => { };

    public void Send(string to, string text, string link = "") => database.Afterwards(() =>
    {
        var message = new OutgoingMessage(clock.Now, to, text, link);
        var time = DateTimeOffset.FromUnixTimeSeconds(message.At);
        lock (gate)
        {
            messages.Add(message);
            File.AppendAllText(Path.Combine(folder, "outbox.txt"), $"{time:yyyy-MM-dd HH:mm:ss} to {to}\n{text}\n{link}\n", Encoding.UTF8);
        }
        Sent(message);
    });
}
