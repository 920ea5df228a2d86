namespace Qel.Protocol;

/// <summary>The lucky status that a level grants.</summary>
public enum LuckyType
{
    NoLucky = 0,
    TempLucky = 1,
    PermanentLucky = 2,
}
