namespace Server.Football;

/// <summary>
/// Something that happens in a match, so many seconds after its kick-off. The kind of a team's event is the home team's code for it.
/// </summary>
internal sealed record Moment(int At, MatchStage Stage, int Minute, MatchCase Kind, Side Side = Side.Home)
{
    /// <summary>What the away team's codes lie above those of the home team.</summary>
    private const int AwayCodes = MatchCase.AT2 - MatchCase.AT1;

    public MatchCase Code => Side == Side.Away ? Kind + AwayCodes : Kind;

    public Footballer? Player { get; init; }

    /// <summary>Who made the goal, or left the pitch.</summary>
    public Footballer? Other { get; init; }

    public FootballBallPositionZoneType? Zone { get; init; }

    /// <summary>When a goal is taken back.</summary>
    public int? DisallowedAt { get; init; }
}
