namespace Qel.Brenlo;

/// <summary>The session that every command to a game room names. The rooms go by the token, so it stays empty.</summary>
[OfDevice]
public static class SocketLoginManager
{
    public static string SessionId { get; set; } = "";
}
