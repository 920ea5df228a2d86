namespace Server;

/// <summary>How a server is started.</summary>
public sealed class ServerOptions
{
    /// <summary>The folder that it keeps everything in; made when missing.</summary>
    public required string Data { get; init; }

    /// <summary>The project's assets: it speaks the app's texts and gives out the files of assets/Web.</summary>
    public required string Assets { get; init; }

    /// <summary>The only clock that it knows.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>With a seed, every run has the same luck; without one the settings decide.</summary>
    public int? Seed { get; init; }

    /// <summary>
    /// Listens wherever there is room, so that many servers run side by side. <see cref="GameServer.Addresses"/> says where.
    /// </summary>
    public bool UseFreePorts { get; init; }

    /// <summary>Changes of single settings, as <c>["rooms:silenceSeconds"] = "5"</c>; values are JSON.</summary>
    public Dictionary<string, string> Settings { get; init; } = [];

    /// <summary>For measuring: so many simulated players toss coins in the information room, where each bets once a second.</summary>
    public int Tossers { get; init; }

    /// <summary>Takes lines about what went wrong.</summary>
    public Action<string> Log { get; init; } = _ => { };

    /// <summary>Makes further features; what they answer comes before what others do.</summary>
    internal IReadOnlyList<Func<Services, Feature>> Features { get; init; } = [];
}
