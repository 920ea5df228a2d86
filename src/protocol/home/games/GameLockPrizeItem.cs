namespace Qel.Protocol;

/// <summary>One prize for unlocking a game.</summary>
public class GameLockPrizeItem
{
    public int itemId { get; set; } // a BusiType
    public double itemNum { get; set; } // cents for cash
    public string? itemPic { get; set; }
}
