namespace Qel.Brenlo;

/// <summary>The two numbers that the keyboard of Super 5 Ball sets.</summary>
public enum KeyBoardType
{
    MultiDraw = 0,
    Stake = 1,
}
