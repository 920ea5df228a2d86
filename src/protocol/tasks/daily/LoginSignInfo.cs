namespace Qel.Protocol;

/// <summary>The state of the daily sign-in.</summary>
public class LoginSignInfo
{
    public int todaySign { get; set; } // 1 once signed in today
    public int todayTurnDraw { get; set; } // 1 once today's wheel has been spun
    public int comboDays { get; set; }
    public int curComboDays { get; set; } // consecutive days up to now
    public string? SignTitle { get; set; }
    public long SignNoticeTime { get; set; } // Unix seconds
    public List<LoginSignMission> missionList { get; set; } = []; // rewards for consecutive days, in their order
    public int repairDays { get; set; } // missed days that can be made up
    public int repairComboDays { get; set; } // consecutive days after making one up
    public double repairCostCoin { get; set; } // coins
    public double SignMoney { get; set; } // dollars
    public int isWatchRepair { get; set; } // not 0 when a video can pay for it
    public string? ItemsPic { get; set; } // the wheel's picture and its number of cells
    public int ItemCount { get; set; }
}
