/// <summary>A prize rule.</summary>
public class LotteryConfigModel
{
    public int id { get; set; }
    public string? numCount { get; set; } // Super Lotto: matches needed, "red|blue"
    public int itemId { get; set; }
    public int itemNum { get; set; } // the prize in coins
    public int platform { get; set; }
    public string? channel { get; set; }
    public string? country { get; set; }
    public int status { get; set; }
    public int createdAt { get; set; }
    public int updatedAt { get; set; }
    public int lotteryType { get; set; }
    public int rate { get; set; }
    public int level { get; set; } // Super Lotto: the prize level, which several rules can share
}
