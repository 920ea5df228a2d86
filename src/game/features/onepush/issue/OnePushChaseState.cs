namespace Qel.Brenlo;

/// <summary>How an issue stands for the player.</summary>
public enum OnePushChaseState
{
    None = 0,
    PreSell = 1,
    Opening = 2, // sold out, waits for its draw
    NotJoin = 3, // on sale
    Join = 4, // on sale, and the player has bought
    Win = 5,
    NotWin = 6,
    CancelIssuse = 7,
}
