namespace Qel.Protocol;

/// <summary>The home page: its games, counters and offers.</summary>
public class CommonIndexModel
{
    public List<UnityGameType> gameTypes { get; set; } = []; // the tabs
    public List<GameTipModel> topGames { get; set; } = [];
    public List<GameTipModel> secondGames { get; set; } = [];
    public List<GameTipModel> thirdGames { get; set; } = [];
    public List<GameTipModel> moreGames { get; set; } = [];
    public int OnlineReceiveTime { get; set; } // seconds of play until the next reward
    public int onlineReward { get; set; } // rewards ready to collect
    public int onlineTime { get; set; } // seconds
    public int enterCodeReward { get; set; }
    public int rechargeSwitch { get; set; }
    public int watchCount { get; set; } // videos left in the store
    public int watchNextSeconds { get; set; } // until the store's next video
    public int shareCount { get; set; } // share rewards left
    public HomeWatchAdvertState HomeWatchAdvertCount { get; set; } = HomeWatchAdvertState.Close; // or the number of videos left
    public long HomeWatchNextSeconds { get; set; } // until the next home video
    public int DiscountNum { get; set; }
    public int DiscounShowLimit { get; set; }
    public long refusePhoneLoginTime { get; set; } // phone numbers are refused from then on
    public string? onlineTurntablePic { get; set; }
    public int onlineTurntableCount { get; set; }
    public int onlineReceiveCount { get; set; } // wheel spins earned by playing
    public int showTreasureBox { get; set; } // 1 = yes
    public BankruptcyProtectionModel? bankruptcyProtection { get; set; }
    public int advertReceiveCount { get; set; } // wheel spins earned by videos
    public int freeReceiveCount { get; set; } // free wheel spins
}
