namespace Qel.Protocol;

/// <summary>One way to gain experience.</summary>
public class LevelUpModel
{
    public string? title { get; set; }
    public string? content { get; set; }
    public ItemNumModel? item { get; set; }
    public double minItemNum { get; set; } // above 0 = the reward lies between this and the item's amount
    public int type { get; set; } // 1 store, 2 invite, 3 tasks, 4 level
}
