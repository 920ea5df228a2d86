namespace Qel.Protocol;

/// <summary>Why a game is locked and how it unlocks.</summary>
public class GameLockInfoResponse
{
    public GameLockType lockType { get; set; }
    public int isLock { get; set; }
    public int prevGameIsLock { get; set; } // the game to play first is locked itself
    public int unlock { get; set; } // 1 = may be unlocked now
    public int unlockPlayGameId { get; set; } // a GameId: the game to play first
    public string? unlockPlayGameName { get; set; }
    public int unlockGamePlayCount { get; set; } // times to play it
    public List<GameLockPrizeItem>? prizes { get; set; }
    public long unLockTime { get; set; } // for locks of type Time
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public GameType type { get; set; }
    public string? launchUrl { get; set; } // of the game to play first
    public int fullScreen { get; set; }
    public int landscape { get; set; }
}
