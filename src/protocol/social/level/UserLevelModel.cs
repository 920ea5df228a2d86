namespace Qel.Protocol;

/// <summary>The user's level.</summary>
public class UserLevelModel
{
    public long uid { get; set; }
    public int levelId { get; set; }
    public int level { get; set; }
    public long exper { get; set; }
    public int levelExper { get; set; } // where the level began
    public int nextLevelExpert { get; set; } // where the next one begins
    public int withdrawalChargeRate { get; set; } // percent
    public int taskExperienceUpperLimit { get; set; }
    public float cashReward { get; set; } // dollars
    public int goldReward { get; set; }
    public LuckyType luckyType { get; set; }
    public long luckyEndAt { get; set; }
}
