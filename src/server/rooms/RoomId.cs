namespace Server;

/// <summary>The game rooms, each with a port of its own. No app asks the information room.</summary>
public enum RoomId
{
    Match,
    Information,
    VirtualCup,
    SicBo,
    Treasure,
    Nfl,
    Mlb,
    Nba,
}
