namespace Qel.Protocol;

/// <summary>Where a corner or a free kick is taken.</summary>
public enum FootballBallPositionZoneType
{
    BallPosition_Zone_FK1 = 0,
    BallPosition_Zone_FK2 = 1,
    BallPosition_Zone_FK3L = 2,
    BallPosition_Zone_FK3R = 3,
    BallPosition_Zone_FK4 = 4,
    BallPosition_Zone_FK5 = 5,
    BallPosition_Zone_CR_L = 6,
    BallPosition_Zone_CR_R = 7,
}
