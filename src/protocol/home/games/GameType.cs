namespace Qel.Protocol;

/// <summary>How an entry of the home page opens.</summary>
public enum GameType
{
    Game = 0, // the game of its id, or its click type without one
    H5 = 1, // a web page
    Nor = 2, // its click type
}
