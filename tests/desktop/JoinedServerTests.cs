/*
 * Checks that a JoinedServer follows a server to new ports by the note it leaves, and accepts only
 * a note with the expected certificate. The steps share one joined server and build on each other,
 * as it behaves differently once it has known a note.
 */
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Desktop.Tests;

public sealed class JoinedServerTests
{
    [Fact]
    public void It_is_found_on_other_ports_and_never_mistaken_for_another_one()
    {
        var (first, elsewhere, stranger) = (NoteOf("friend", 11), NoteOf("friend", 21), NoteOf("stranger", 11));
        // With the note at 11 these are an HTTP port, 11 + 1, and the socket port, 11 + 4; with
        // the one at 21 they become 22 and 25.
        var (page, room) = (12, 15);
        var joined = new JoinedServer(first.Address, "friend");

        // One that leaves no note is taken as it is, until this one is known.
        Assert.Equal(page, joined.PortNow(page));
        first.Leave();
        Assert.Equal((page, room), (joined.PortNow(page), joined.PortNow(room)));
        first.Remove();
        Assert.Throws<IOException>(() => joined.PortNow(page));

        stranger.Leave();
        // The stranger's note has the same ports but another certificate.
        Assert.Throws<IOException>(() => joined.PortNow(page));
        Assert.Throws<IOException>(() => new JoinedServer(first.Address, "friend").PortNow(page));
        elsewhere.Leave();
        Assert.Equal((22, 25), (joined.PortNow(page), joined.PortNow(room)));
        stranger.Remove();

        // A game that was killed takes no note away.
        (elsewhere with { Process = int.MaxValue }).Leave();
        // No running process is expected to have this number, so the note counts for nothing.
        Assert.Throws<IOException>(() => joined.PortNow(page));
        elsewhere.Remove();
    }

    private static ServerNote NoteOf(string certificate, int port) => new(
        certificate, Enum.GetValues<HostRole>().ToDictionary(static role => role, role => $"http://127.0.0.1:{port + (int)role}/v1"),
        [new SocketHost("127.0.0.1", port + 4)], "", Environment.ProcessId);
}
