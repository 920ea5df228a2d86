using Microsoft.Extensions.Time.Testing;

namespace Server.Tests.Whole;

/// <summary>Carries out, inside a <see cref="Victim"/>, what the test tells it.</summary>
internal sealed class Puppet(DateTimeOffset start)
{
    public FakeTimeProvider Time { get; } = new(start);

    /// <summary>"rest", "clock TIME" or a control; each ends when the server has nothing more to do.</summary>
    public void Obey(GameServer server, string[] words)
    {
        Rest();
        if (words is ["clock", var time])
            Time.SetUtcNow(DateTimeOffset.Parse(time, null));
        else if (words is not ["rest"])
            server.Controls.Run(words);
        Rest();

        void Rest() => Assert.True(server.WaitUntilDone(TimeSpan.FromSeconds(30)), "The server never came to rest.");
    }
}
