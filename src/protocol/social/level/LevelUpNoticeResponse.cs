/*
 * Adds the level's fields directly to NewsReply, so they sit at the top level of the JSON. No news
 * shows as zeros rather than null, so a reader has to test a value such as level first.
 */
namespace Qel.Protocol;

/// <summary>The news of a reached level; all 0 when there is none.</summary>
public class LevelUpNoticeResponse : NewsReply
{
    public int id { get; set; }
    public int level { get; set; }
    public int experValue { get; set; }
    /// <summary>
    /// Whole percent: 2 means 2 %, and a rate of 2.5 can't be carried.
    /// </summary>
    public int withdrawalChargeRate { get; set; } // percent
    public int taskExperienceUpperLimit { get; set; }
    public double cashReward { get; set; } // dollars
    public int goldReward { get; set; }
    public LuckyType luckyManType { get; set; }
    public string? channel { get; set; }
    public Platform platform { get; set; }
    public string? country { get; set; }
    public int status { get; set; }
    public long createdAt { get; set; }
    public long updatedAt { get; set; }
    public LuckyType currentLuckyManType { get; set; }
    public int luckyManEndAt { get; set; } // 0 = not lucky
}
