/*
 * Pairs a host with a port and compares two such addresses by value.
 */
namespace Qel.Protocol;

/// <summary>The address of a socket server.</summary>
public class SocketHost
{
    public SocketHost()
    {
    }

    public SocketHost(string? host, int port)
    {
        this.host = host;
        this.port = port;
    }

    public string? host { get; set; }
    public int port { get; set; }

    /// <summary>
    /// Case counts, so "A" and "a" differ; two null hosts with equal ports match.
    /// </summary>
    public bool IsEqual(SocketHost? other) => other is not null && host == other.host && port == other.port;
}
