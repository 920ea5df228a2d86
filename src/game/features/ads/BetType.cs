namespace Qel.Brenlo;

/// <summary>The games in which a video raises the win of a bet.</summary>
public enum BetType
{
    None = 0,
    ScoreGame = 1,
    SuperBall = 2,
    SuperPick = 3,
    SuperLotto = 4,
}
