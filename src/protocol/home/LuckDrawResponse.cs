namespace Qel.Protocol;

/// <summary>What a chest on the home page held.</summary>
public class LuckDrawResponse
{
    public string? recordNo { get; set; } // doubling the reward names it
    public double dollar { get; set; } // dollars
    public double coin { get; set; }
    public int exper { get; set; }
    public int vipExpire { get; set; }
    public bool isVip { get; set; }
    public long hasKeyCount { get; set; } // keys the user holds
    public bool coinMaxed { get; set; } // no more openings for coins today
    public long nextLuckDrawTime { get; set; } // next opening for a video, Unix seconds
    public List<BoxItemModel> itemModelInfo { get; set; } = [];
}
