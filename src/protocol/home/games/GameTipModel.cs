namespace Qel.Protocol;

/// <summary>One game on the home page.</summary>
public class GameTipModel
{
    public GameId gameId { get; set; }
    public string? name { get; set; }
    public string? tips { get; set; }
    public string? icon { get; set; } // empty = the built-in picture of the game
    public string? launchUrl { get; set; } // of a web game
    public int fullScreen { get; set; } // 1 = yes
    public int landscape { get; set; } // 1 = yes
    public GameType type { get; set; }
    public int top { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public int badge { get; set; }
    public int advertId { get; set; }
    public GameLockType lockType { get; set; }
    public int isLock { get; set; } // 1 = yes
    public long unLockTime { get; set; }
    public int unlock { get; set; } // 1 = the prizes wait to be taken
    public List<GameLockPrizeItem> unlockPrizes { get; set; } = [];
    public string? nameColor { get; set; } // "#rrggbb"
}
