/*
 * Gives each game a fixed number, because models such as GameLockInfoResponse.unlockPlayGameId
 * carry it as a bare int.
 */
namespace Qel.Protocol;

/// <summary>The games of the home page.</summary>
public enum GameId
{
    None = 0,
    Football = 1,
    SuperCup = 2,
    H5Game = 3,
    SicBo = 4,
    Slot = 5,
    Lotto = 6,
    Pick = 7,
    Ball5 = 8,
    Horse = 9,
    Treasure = 10,
    VirtualInplay = 11,
    Dice = 12,
    AmericanFootballCup = 19,
    BaseballCup = 20,
    BasketballCup = 21,
}
