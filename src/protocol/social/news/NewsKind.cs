namespace Qel.Protocol;

/// <summary>What the server tells until the app has shown it. The wins of a game have its number.</summary>
public enum NewsKind
{
    Football = GameId.Football,
    Lotto = GameId.Lotto,
    Pick = GameId.Pick,
    Ball5 = GameId.Ball5,
    Draws = GameId.Treasure,
    Level = 101,
    Lucky = 102,
    Dividend = 103,
    Reserved = 104,
    Name = 105, // a new member is asked for his name
    Welcome = 106,
}
