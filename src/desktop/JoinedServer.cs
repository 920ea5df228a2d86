namespace Desktop;

/// <summary>
/// The server of another game that this one has joined. When that game ends another one may take its ports, and would refuse the player's
/// login, so that he loses it by a new one. So it goes by its certificate, and is found on whatever ports it has when it is back.
/// </summary>
internal sealed class JoinedServer(Uri address, string certificate)
{
    /// <summary>Which of its ports each number is, or was before.</summary>
    private readonly Dictionary<int, int> places = [];

    /// <summary>The port to connect to in place of one that the game knows.</summary>
    /// <exception cref="IOException">The server isn't running.</exception>
    public int PortNow(int port)
    {
        lock (places)
        {
            // The game of another user leaves no note here, and is taken as it is.
            if (places.Count == 0 && ServerNote.At(address) is null)
                return port;
            var ports = ServerNote.With(certificate)?.Ports() ?? [];
            for (var place = 0; place < ports.Length; place++)
                places[ports[place]] = place;
            return places.TryGetValue(port, out var known) && known < ports.Length
                ? ports[known]
                : throw new IOException("The game that this one has joined isn't running.");
        }
    }
}
