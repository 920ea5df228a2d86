namespace Qel.Protocol;

/// <summary>Where a corner or a free kick is taken.</summary>
public class MatchCaseBallPositon
{
    public FootballBallPositionZoneType zoneType { get; set; }
}
