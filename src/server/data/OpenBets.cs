namespace Server;

/// <summary>The coins of a player that lie in bets. Each game adds its own: <c>api.Fill&lt;OpenBets&gt;</c>.</summary>
internal sealed class OpenBets
{
    public long Coins { get; set; }
}
