namespace Qel.Brenlo;

/// <summary>The games of the records page.</summary>
public enum TransactionGameType
{
    None = -1,
    ScoreGame = 0,
    Super5Ball = 1,
    Lotto = 2,
    Pick = 3,
    Treasure = 4,
}
