namespace Qel.Protocol;

/// <summary>What unlocks a game.</summary>
public enum GameLockType
{
    Time = 1,
    PlayGame = 2, // another game, played some times
}
