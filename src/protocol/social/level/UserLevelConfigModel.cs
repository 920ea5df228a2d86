/*
 * Holds one level's threshold, limits and rewards as plain settable values; nothing here checks
 * them, and channel and country may be null.
 */
namespace Qel.Protocol;

/// <summary>One row of the level table.</summary>
public class UserLevelConfigModel
{
    public int id { get; set; }
    public int level { get; set; }
    public int experValue { get; set; } // needed to reach it
    public int withdrawalChargeRate { get; set; } // percent
    public int taskExperienceUpperLimit { get; set; }
    public float cashReward { get; set; } // dollars
    public int goldReward { get; set; }
    public string? channel { get; set; }
    public Platform platform { get; set; }
    public string? country { get; set; }
    public LevelStatus status { get; set; }
    public long createdAt { get; set; }
    public long updatedAt { get; set; }
    /// <summary>
    /// Reads NoLucky, the member with value 0, until something assigns it.
    /// </summary>
    public LuckyType luckyManType { get; set; }
}
