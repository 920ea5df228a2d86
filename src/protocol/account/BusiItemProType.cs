namespace Qel.Protocol;

/// <summary>What an item is worn as.</summary>
public enum BusiItemProType
{
    None = 0,
    AvatarFrame = 1,
}
