using System.Text;

namespace Server;

/// <summary>A mail or a short message that the server would have sent.</summary>
/// <param name="To">An address or a phone number.</param>
public sealed record OutgoingMessage(long At, string To, string Text);

/// <summary>Keeps mails and short messages in a list and in outbox.txt of the data folder, since nothing leaves this machine.</summary>
internal sealed class Outbox(string folder, Clock clock)
{
    readonly Lock gate = new();
    readonly List<OutgoingMessage> messages = [];

    /// <summary>What has gone out since the start, oldest first.</summary>
    public IReadOnlyList<OutgoingMessage> Messages
    {
        get
        {
            lock (gate)
                return [.. messages];
        }
    }

    public void Send(string to, string text)
    {
        lock (gate)
        {
            messages.Add(new(clock.Now, to, text));
            File.AppendAllText(Path.Combine(folder, "outbox.txt"), $"{DateTimeOffset.FromUnixTimeSeconds(clock.Now):yyyy-MM-dd HH:mm:ss} to {to}\n{text}\n\n", Encoding.UTF8);
        }
    }
}
