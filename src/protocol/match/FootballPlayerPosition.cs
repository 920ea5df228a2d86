namespace Qel.Protocol;

/// <summary>What a player of a line-up plays.</summary>
public enum FootballPlayerPosition
{
    Unknown = 0,
    Goalkeeper = 1,
    Defender = 2,
    Midfielder = 3,
    Attacker = 4,
    Substituter = 5,
    Player = 6,
}
